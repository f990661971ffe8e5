import { expect, type Locator, type Page, test } from '@playwright/test';
import { press, pressWhenVisible, type } from './pressing';

/** A tab in the app's tab bar, not one of the browser's tabs. */
export const tab = (page: Page, name: 'home' | 'menu' | 'deals' | 'rewards' | 'orders' | 'bag') =>
  page.getByRole('tab').and(page.getByTestId(new RegExp(`^${name} tab$`, 'i')));

/** The screens behind the current one stay in the page, and can contain the same texts. */
export const inFront = (elements: Locator) =>
  elements.and(elements.page().locator(':not([aria-hidden=true] *, .announcements *)'));

export const textInFront = (page: Page, text: string | RegExp) => inFront(page.getByText(text));

/** Contains the selected restaurant or delivery address. A press opens the list of restaurants. */
export const locationTitle = (page: Page) => inFront(page.getByTestId('Location Title')).last();

export const consentAlert = (page: Page) => page.getByRole('alertdialog', { name: 'Your privacy' });

export const onboardingCloseButton = (page: Page) => page.getByTestId('HomeOnboarding - Close Button');

/** The app saves its state in localStorage, under this key and others that begin with it. */
export const STORED_STATE_KEY = 'persist:release_v3.1.0';

/** Nobix's onboarding would cover the first screen. */
export const skipOnboarding = (page: Page) =>
  page.addInitScript(
    ({ key, app }) => {
      // `localStorage` throws in blank pages and in sandboxed frames.
      if (window !== top || location.protocol === 'about:' || localStorage.getItem(key)) return;
      localStorage.setItem(key, JSON.stringify({ app }));
    },
    { key: STORED_STATE_KEY, app: JSON.stringify({ isOnboardingShown: true }) },
  );

/** Also answers the privacy question if there is no stored answer, and waits until the tabs are there. */
export async function openApp(page: Page, address = '/'): Promise<void> {
  await skipOnboarding(page);
  // If a test delays a script until `openApp` has returned, the wait for the `load` event would never end.
  await page.goto(address, { waitUntil: 'domcontentloaded' });
  if (!(await page.evaluate(() => localStorage.getItem('consent'))))
    await press(consentAlert(page).getByRole('button', { name: 'Accept All' }));
  await expect(page.locator('[role=tablist] [role=tab]').first()).toBeAttached();
}

/** Simulates that the customer leaves the browser tab, or returns to it. */
export const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Resolves with the arguments of each call to an outside service, such as `analytics.logScreenView`. */
export const callsTo = (page: Page, service: string, operation: string) =>
  page.evaluate(
    ([service, operation]) =>
      (globalThis.serviceCalls ?? [])
        .filter((call) => call.service === service && call.operation === operation)
        .map(({ args }) => args),
    [service, operation],
  );

/** Texts and labels with a missing translation or value, such as "undefined". */
export const brokenTexts = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('body :not(script, style)')]
      .flatMap((element) => [element.ariaLabel, ...[...element.childNodes].map((node) => node.nodeValue)])
      .filter((text) => /Translation missed|undefined|NaN|Invalid Date/.test(text ?? '')),
  );

/** These burgers need no choices. `storeId` is the restaurant nearest to the browser's simulated position. */
const BURGERS = {
  Mervos: { storeId: '1001', productId: 'hearth-classic', name: 'Hearth Classic', price: 4.99 },
  ZAQ: { storeId: '2001', productId: 'rookie-burger', name: 'Rookie Burger', price: 10.99 },
  Nobix: { storeId: '3001', productId: 'cruiser-burger', name: 'Cruiser Burger', price: 5.29 },
};

export const burgerOf = (brand: string) => BURGERS[brand as keyof typeof BURGERS];

/** Puts a burger and `others` into the stored bag, selects the burger's restaurant, and opens the bag. */
export async function openFilledBag(page: Page, brand: string, others: { productId: string; price: number }[] = []) {
  const burger = burgerOf(brand);
  const items = [burger, ...others].map(({ productId, price }, position) => ({
    lineItemId: 101 + 100 * position,
    productId,
    price,
    quantity: 1,
  }));

  const slices = {
    app: JSON.stringify({ isOnboardingShown: true }),
    // A high version prevents migrations, which would empty the bag.
    _persist: JSON.stringify({ version: 1000 }),
  };
  await page.addInitScript(
    ({ key, slices, bag }) => {
      // `localStorage` throws in blank pages and in sandboxed frames.
      if (window !== top || location.protocol === 'about:') return;
      localStorage.setItem(key, JSON.stringify({ ...slices, ...JSON.parse(localStorage.getItem(key) ?? '{}'), bag }));
    },
    { key: STORED_STATE_KEY, slices, bag: JSON.stringify({ items }) },
  );
  await openApp(page, `/#link=https://order.example/?$locationId=${burger.storeId}`);
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  // The tab shows the number of dishes only if a restaurant is selected, which checkout requires.
  await expect(tab(page, 'bag')).toContainText(/\d/);
  await press(tab(page, 'bag'));
}

/** Opens the menu with the customer's account, not the menu with the dishes. */
export const openAppMenu = (page: Page) => press(page.getByRole('button', { name: 'More options' }));

/** `form` is the window with the identity provider's page, which the app has opened. */
export async function submitSignInForm(form: Page, email = 'alex@example.com'): Promise<void> {
  await type(form.getByLabel('Email'), email);
  await type(form.getByLabel('Password'), 'sandbox');
  await press(form.getByRole('button', { name: 'Sign in' }));
}

export async function signIn(page: Page, email?: string): Promise<void> {
  await openAppMenu(page);
  const opening = page.waitForEvent('popup');
  await press(page.getByTestId('Sign In CTA').getByText('Sign in'));
  await submitSignInForm(await opening, email);
  // Nobix's app itself closes the menu, and asks whether it may send notifications.
  if (test.info().project.name === 'Nobix') return pressWhenVisible(page.getByTestId('notNowButton'));
  await expect(page.getByText('My Account')).toBeVisible();
  await expect(page.locator(':focus'), 'an element has the focus, although the pressed button is gone').toBeVisible();
  await press(page.getByTestId('Account Menu - modalCloseButton'));
}
