import AxeBuilder from '@axe-core/playwright';
import { expect, type Locator, type Page } from '@playwright/test';

/** Checks the screen in front against WCAG 2.2 A and AA. Contrast is left out, because the brands fix the colours. */
export async function expectAccessible(page: Page): Promise<void> {
  async function violations() {
    const found = await new AxeBuilder({ page })
      // Covered screens are checked while they are in front, and would take most of the time.
      .exclude('[inert]')
      .options({
        resultTypes: ['violations'],
        rules: { 'aria-dialog-name': { enabled: true }, 'color-contrast': { enabled: false } },
      })
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
      .analyze();
    return found.violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  }
  // While a screen slides in, controls overlap that do not once it stands. One look takes seconds under load.
  await expect.poll(violations, { timeout: 60_000 }).toEqual([]);
}

/** Runs in the page. Tells how far the page that holds this element has still to slide. */
export function slideLeft(inner: Element): number {
  let largest = 0;
  // What moves inside a screen, as the sheet of the store list does, is no slide.
  for (let outer = inner.closest('[data-screen]') ?? inner.parentElement; outer; outer = outer.parentElement) {
    const { e: x, f: y } = new DOMMatrix(getComputedStyle(outer).transform);
    largest = Math.max(largest, Math.abs(x), Math.abs(y));
  }
  return largest;
}

/**
 * Waits until the page that holds this element has slid in. On a busy machine a slide can stand still for two frames,
 * which Playwright takes for its end: the page then moves on between the two halves of a click.
 */
export async function expectSlidIn(element: Locator): Promise<void> {
  await expect.poll(() => element.evaluate(slideLeft)).toBeLessThan(1);
}
