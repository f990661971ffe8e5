import { expect, type Locator, type Page, test } from '@playwright/test';
import { press, pressOnceSeen, type } from './pressing';

export const tab = (page: Page, name: 'home' | 'menu' | 'deals' | 'rewards' | 'orders' | 'bag') =>
  page.getByRole('tab').and(page.getByTestId(new RegExp(`^${name} tab$`, 'i')));

/**
 * Home stays in the page under the other tabs, with product names and prices of its own. This leaves it out, and the copy
 * of a message that only screen readers come upon.
 */
export const inFront = (elements: Locator) =>
  elements.and(elements.page().locator(':not([aria-hidden=true] *, .announcements *)'));

export const textInFront = (page: Page, text: string | RegExp) => inFront(page.getByText(text));

/** While the menu is loading, the only title in the page is that of home, which is hidden by then. */
export const locationTitle = (page: Page) => inFront(page.getByTestId('Location Title')).last();

export const consentAlert = (page: Page) => page.getByRole('alertdialog', { name: 'Your privacy' });

export const onboardingCloseButton = (page: Page) => page.getByTestId('HomeOnboarding - Close Button');

export const STORED_STATE = 'persist:release_v3.1.0';

/** The customer has seen Nobix's onboarding, which would otherwise open over one of the first presses. */
export const skipOnboarding = (page: Page) =>
  page.addInitScript(
    ({ key, app }) => {
      // The script also runs in frames and blank pages, which have no storage.
      if (window !== top || location.protocol === 'about:' || localStorage.getItem(key)) return;
      localStorage.setItem(key, JSON.stringify({ app }));
    },
    { key: STORED_STATE, app: JSON.stringify({ isOnboardingShown: true }) },
  );

/** Starts the app, gets past the first start's consent question and onboarding, and ends on the first usable screen. */
export async function openApp(page: Page, address = '/'): Promise<void> {
  await skipOnboarding(page);
  // The load event can wait for scripts that a test holds back.
  await page.goto(address, { waitUntil: 'domcontentloaded' });
  if (!(await page.evaluate(() => localStorage.getItem('consent'))))
    await press(consentAlert(page).getByRole('button', { name: 'Accept All' }));
  await expect(page.locator('[role=tablist] [role=tab]').first()).toBeAttached();
}

/** The customer leaves the app, or comes back to it. */
export const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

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
    [...document.querySelectorAll('body :not(script, style)')]
      .flatMap((element) => [element.ariaLabel, ...[...element.childNodes].map((node) => node.nodeValue)])
      .filter((text) => /Translation missed|undefined|NaN|Invalid Date/.test(text ?? '')),
  );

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

  const sections = {
    app: JSON.stringify({ isOnboardingShown: true }),
    // An older record's bag would be emptied.
    _persist: JSON.stringify({ version: 1000 }),
  };
  await page.addInitScript(
    ({ key, sections, bag }) => {
      // The script also runs in frames and blank pages, which have no storage.
      if (window !== top || location.protocol === 'about:') return;
      localStorage.setItem(key, JSON.stringify({ ...sections, ...JSON.parse(localStorage.getItem(key) ?? '{}'), bag }));
    },
    { key: STORED_STATE, sections, bag: JSON.stringify({ items }) },
  );
  await openApp(page, `/#link=https://order.example/?$locationId=${burger.storeId}`);
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  // The tab counts the dishes once the restaurant has been found. Before that, checkout would ask for one.
  await expect(tab(page, 'bag')).toContainText(/\d/);
  await press(tab(page, 'bag'));
}

export const openAppMenu = (page: Page) => press(page.getByRole('button', { name: 'More options' }));

export async function fillInSignInPage(form: Page, email = 'alex@example.com'): Promise<void> {
  await type(form.getByLabel('Email'), email);
  await type(form.getByLabel('Password'), 'sandbox');
  await press(form.getByRole('button', { name: 'Sign in' }));
}

/** Signs in from the app menu, on the identity provider's page, and closes the menu again. */
export async function signIn(page: Page, email?: string): Promise<void> {
  await openAppMenu(page);
  const opening = page.waitForEvent('popup');
  await press(page.getByTestId('Sign In CTA').getByText('Sign in'));
  await fillInSignInPage(await opening, email);
  // Nobix closes the menu by itself, and asks about notifications.
  if (test.info().project.name === 'Nobix') return pressOnceSeen(page.getByTestId('notNowButton'));
  await expect(page.getByText('My Account')).toBeVisible();
  await expect(page.locator(':focus'), 'the focus outlasts the pressed button').toBeVisible();
  await press(page.getByTestId('Account Menu - modalCloseButton'));
}
