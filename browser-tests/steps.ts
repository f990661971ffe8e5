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
