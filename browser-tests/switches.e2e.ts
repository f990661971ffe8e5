import type { Sandbox } from '@corvane/sandbox';
import { expect, type Page } from '@playwright/test';
import { brand, fillInGuestDetails, payWithNewCard, payWithSavedCard } from './checkoutSteps';
import { NOON, test } from './fixtures';
import { burgerCategory, confirmation, findRestaurant, openStoreList } from './orderSteps';
import { pauseBeforePress, press } from './pressing';
import { burgerOf, openApp, signIn, tab, textInFront } from './steps';

// Customers must be able to order even if the remote settings and experiments are reversed.

test.use({ permissions: ['geolocation'], geolocation: { latitude: 52.52, longitude: 13.405 } });

const brandId = () => brand().toUpperCase() as 'MERVOS' | 'ZAQ' | 'NOBIX';

test('Alex orders with every remote setting in its other position', async ({ page, sandbox, setClock }) => {
  // The app stores settings at 7:00. By noon, they have expired, and the app must replace them.
  await setClock('2026-06-10T07:00:00-05:00');
  await openApp(page);
  await setClock(NOON);
  sandbox.flags.invertRemoteConfig(brandId());
  sandbox.appVersion.turnConfig(brandId());
  await openApp(page);
  await signIn(page);

  await putBurgerInBag(page);
  await press(page.getByTestId('CheckoutButton'));
  await payWithSavedCard(page, false);
  await expectOrder(page, sandbox);
});

test('a guest orders with every experiment in its other position', async ({ page, sandbox }) => {
  // `invertExperiments` hides the privacy question. Answer it now, because `openApp` would wait for it.
  await openApp(page);
  sandbox.flags.invertExperiments(brandId());
  await openApp(page);

  await putBurgerInBag(page);
  await press(page.getByTestId('CheckoutButton'));
  await fillInGuestDetails(page);
  await payWithNewCard(page, '4111111111111111');
  await expectOrder(page, sandbox);
});

async function putBurgerInBag(page: Page) {
  await openStoreList(page);
  await findRestaurant(page);
  await press(burgerCategory(page));
  // At some brands, an experiment gives the burger the name "The House Favorite".
  await press(textInFront(page, new RegExp(`^(${burgerOf(brand()).name}|The House Favorite)$`)).last());
  await pauseBeforePress();
  await press(page.getByRole('button', { name: /^Add to Bag/ }).last());
  await press(tab(page, 'bag'));
}

async function expectOrder(page: Page, sandbox: Sandbox) {
  await expect(confirmation(page)).toBeVisible();
  const products = [{ productId: burgerOf(brand()).productId, quantity: 1 }];
  expect(sandbox.requests('POST /order/submit')).toMatchObject([{ status: 200, body: { orderData: { products } } }]);
}
