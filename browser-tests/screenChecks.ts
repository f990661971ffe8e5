import AxeBuilder from '@axe-core/playwright';
import { expect, type Locator, type Page } from '@playwright/test';

/** Checks WCAG 2.2 A and AA, but not the contrast, because the brands decide the colors. */
export async function expectAccessible(page: Page): Promise<void> {
  async function violations() {
    const found = await new AxeBuilder({ page })
      // Checking the covered screens, too, would take long.
      .exclude('[inert]')
      .options({
        resultTypes: ['violations'],
        rules: { 'aria-dialog-name': { enabled: true }, 'color-contrast': { enabled: false } },
      })
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
      .analyze();
    return found.violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  }
  // Controls can overlap while a screen slides in, so repeat the check. Each check can take seconds.
  await expect.poll(violations, { timeout: 60_000 }).toEqual([]);
}

/** Runs in the page. Returns how many pixels the element's screen still has to slide. */
export function remainingSlide(inner: Element): number {
  let largest = 0;
  // Start at the screen itself, to ignore movements inside the screen, such as those of the store list's drawer.
  for (let outer = inner.closest('[data-screen]') ?? inner.parentElement; outer; outer = outer.parentElement) {
    const { e: x, f: y } = new DOMMatrix(getComputedStyle(outer).transform);
    largest = Math.max(largest, Math.abs(x), Math.abs(y));
  }
  return largest;
}

/** On a busy machine, Playwright can click too early, while the screen still slides in. */
export async function expectSlidIn(element: Locator): Promise<void> {
  await expect.poll(() => element.evaluate(remainingSlide)).toBeLessThan(1);
}
