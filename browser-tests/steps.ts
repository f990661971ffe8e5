import AxeBuilder from '@axe-core/playwright';
import { expect, type Locator, type Page, test } from '@playwright/test';

export const tab = (page: Page, name: 'home' | 'menu' | 'deals' | 'rewards' | 'orders' | 'bag') =>
  page.getByRole('tab', { name: `${name} tab` });

/** Home stays in the page under the other tabs, with product names and prices of its own. This leaves it out. */
export const textInFront = (page: Page, text: string | RegExp) =>
  page.getByText(text).and(page.locator(':not([aria-hidden=true] *)'));

export const consentAlert = (page: Page) => page.getByRole('alertdialog', { name: 'Your privacy' });

export const onboardingCloseButton = (page: Page) => page.getByTestId('HomeOnboarding - Close Button');

/** Nobix's onboarding opens by itself once the push prompt is answered. This closes it before the next step. */
export async function skipOnboarding(page: Page): Promise<void> {
  const closeButton = onboardingCloseButton(page);
  await page.removeLocatorHandler(closeButton);
  await page.addLocatorHandler(closeButton, () => closeButton.dispatchEvent('click'), { times: 1 });
}

/** Starts the app, gets past the first start's consent question and onboarding, and ends on the first usable screen. */
export async function openApp(page: Page, address = '/'): Promise<void> {
  await skipOnboarding(page);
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

/** The texts and spoken labels in the page that betray a missing text or value. */
export const brokenTexts = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('#root *')]
      .flatMap((element) => [element.ariaLabel, element.childElementCount ? '' : element.textContent])
      .filter((text) => /Translation missed|undefined|NaN|Invalid Date/.test(text ?? '')),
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

export const STORED_STATE = 'persist:release_v3.1.0';

/** Each brand's nearest restaurant, and a dish that needs no choices. */
const BURGERS = {
  Mervos: { storeId: '1001', productId: 'hearth-classic', name: 'Hearth Classic', price: 4.99 },
  ZAQ: { storeId: '2001', productId: 'rookie-burger', name: 'Rookie Burger', price: 10.99 },
  Nobix: { storeId: '3001', productId: 'cruiser-burger', name: 'Cruiser Burger', price: 5.29 },
};

export const burgerOf = (brand: string) => BURGERS[brand as keyof typeof BURGERS];

/** A guest comes back to a bag with one burger and one each of `others`, at the nearest restaurant, and opens it. */
export async function openFilledBag(page: Page, brand: string, others: { productId: string; price: number }[] = []) {
  const burger = burgerOf(brand);
  const items = [burger, ...others].map(({ productId, price }, position) => ({
    lineItemId: 101 + 100 * position,
    productId,
    price,
    quantity: 1,
  }));

  await openApp(page);
  await page.waitForFunction((key) => localStorage.getItem(key), STORED_STATE);
  await page.goto('about:blank');
  await page.addInitScript(
    ({ key, bag }) => {
      // The script also runs in the frames of a card form, which have no storage.
      if (window !== top) return;
      localStorage.setItem(key, JSON.stringify({ ...JSON.parse(localStorage.getItem(key) ?? '{}'), bag }));
    },
    { key: STORED_STATE, bag: JSON.stringify({ items }) },
  );
  await openApp(page, `/#link=https://order.example/?$locationId=${burger.storeId}`);
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'bag').click();
}

export const openAppMenu = (page: Page) => page.getByRole('button', { name: 'More Options Button' }).click();

/** Signs in from the app menu, on the identity provider's page, and closes the menu again. */
export async function signIn(page: Page, email = 'alex@example.com'): Promise<void> {
  await openAppMenu(page);
  const opening = page.waitForEvent('popup');
  await page.getByTestId('Sign In CTA').getByText('Sign in').click();
  const form = await opening;
  await form.getByLabel('Email').fill(email);
  await form.getByLabel('Password').fill('sandbox');
  await form.getByRole('button', { name: 'Sign in' }).click();
  // Nobix closes the menu by itself, and asks about notifications.
  if (test.info().project.name === 'Nobix') return page.getByTestId('notNowButton').click();
  await expect(page.getByText('My Account')).toBeVisible();
  await page.getByTestId('Account Menu - modalCloseButton').click();
}

/**
 * Waits until the page that holds this element has slid in. On a busy machine a slide can stand still for two frames,
 * which Playwright takes for its end: the page then moves on between the two halves of a click.
 */
export async function expectSlidIn(element: Locator): Promise<void> {
  const largestOffset = (inner: Element) => {
    let largest = 0;
    for (let outer = inner.parentElement; outer; outer = outer.parentElement) {
      const { e: x, f: y } = new DOMMatrix(getComputedStyle(outer).transform);
      largest = Math.max(largest, Math.abs(x), Math.abs(y));
    }
    return largest;
  };
  await expect.poll(() => element.evaluate(largestOffset)).toBeLessThan(1);
}
