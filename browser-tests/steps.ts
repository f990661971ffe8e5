import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

export const tab = (page: Page, name: 'home' | 'menu' | 'deals' | 'rewards' | 'orders' | 'bag') =>
  page.getByRole('tab', { name: `${name} tab` });

export const consentAlert = (page: Page) => page.getByRole('alertdialog', { name: 'Your privacy' });

/** Starts the app, answers the first start's consent question, and ends on the first usable screen. */
export async function openApp(page: Page, address = '/'): Promise<void> {
  await page.goto(address);
  if (!(await page.evaluate(() => localStorage.getItem('consent'))))
    await consentAlert(page).getByRole('button', { name: 'Accept All' }).click();
  await expect(page.locator('[role=tablist] [role=tab]').first()).toBeAttached();
}

/** The arguments of each call that the stand-in of an outside service got since the page loaded. */
export const callsTo = (page: Page, service: string, operation: string) =>
  page.evaluate(
    ([service, operation]) =>
      (globalThis.serviceCalls ?? [])
        .filter((call) => call.service === service && call.operation === operation)
        .map(({ args }) => args),
    [service, operation],
  );

/** Checks the screen in front against WCAG 2.2 A and AA. Contrast is left out, because the brands fix the colours. */
export async function expectAccessible(page: Page): Promise<void> {
  async function violations() {
    const found = await new AxeBuilder({ page })
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
      .disableRules('color-contrast')
      .analyze();
    return found.violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  }
  // While a screen slides in, controls overlap that do not once it stands.
  await expect.poll(violations).toEqual([]);
}
