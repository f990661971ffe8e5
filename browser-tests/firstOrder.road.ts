import { EOrderStatuses, type Sandbox } from '@corvane/sandbox';
import { expect, type Page } from '@playwright/test';
import { brand, fillInGuestDetails, payWithNewCard, payWithSavedCard } from './checkoutSteps';
import { test } from './fixtures';
import { addBacon, button, confirmation, findRestaurant, openBurger, openStoreList } from './orderSteps';
import { burgerOf, openApp, signIn, tab } from './steps';

const BERLIN = { latitude: 52.52, longitude: 13.405 };
const THREE_IN_THE_MORNING = '2026-06-10T03:00:00-05:00';

/** The burger with bacon, tax and fees. Alex's deal sets the burger at $3, or $8 at ZAQ. */
const FULL_TOTALS = { Mervos: 6.92, ZAQ: 14.76, Nobix: 7.04 };
const DEAL_TOTALS = { Mervos: 4.73, ZAQ: 11.46, Nobix: 4.52 };

test.use({ permissions: ['geolocation'], geolocation: BERLIN });
test.slow();

test('at three in the morning, a guest orders, follows the order and orders it again', async ({
  page,
  sandbox,
  setClock,
}) => {
  const total = FULL_TOTALS[brand()];
  sandbox.clock.set(THREE_IN_THE_MORNING);
  await setClock(THREE_IN_THE_MORNING);
  await openApp(page);

  await putBurgerWithBaconInBag(page);
  await page.getByTestId('CheckoutButton').click();
  await fillInGuestDetails(page);
  await expectTotal(page, total);
  await payWithNewCard(page, '4111111111111111');

  await expectOneOrder(page, sandbox, total);
  await followOrder(page, sandbox);
  await orderAgain(page);
});

test('at noon, Alex orders with a deal, follows the order and orders it again', async ({ page, sandbox }) => {
  const total = DEAL_TOTALS[brand()];
  await openApp(page);
  await signIn(page);

  await putBurgerWithBaconInBag(page);
  await checkOutWithDeal(page);
  await expectTotal(page, total);
  await payWithSavedCard(page);

  await expectOneOrder(page, sandbox, total);
  await followOrder(page, sandbox);
  await orderAgain(page);
});

async function putBurgerWithBaconInBag(page: Page) {
  await openStoreList(page);
  await findRestaurant(page);
  await openBurger(page);
  await addBacon(page);
  await button(page, /^Add to Bag/).click();
  await tab(page, 'bag').click();
}

async function checkOutWithDeal(page: Page) {
  if (brand() !== 'ZAQ') {
    await button(page, /^Apply (Deal|Reward)$/).click();
    return page.getByTestId('CheckoutButton').click();
  }

  // At ZAQ Alex types a code, and is granted a deal in its place that saves more.
  await page.getByRole('textbox', { name: /code/i }).fill('SAVE10');
  await page.getByTestId('ApplyPromoButton').click();
  await expect(page.getByTestId('ApplyPromoButton')).toHaveText(/remove/i);
  await page.getByTestId('CheckoutButton').click();
  await expect(page.getByText(/better offer/i)).toBeVisible();
  await button(page, /^Checkout Now$/i).click();
}

/** The confirmation repeats the total, and the sandbox got one order: the burger with bacon, paid with that amount. */
async function expectOneOrder(page: Page, sandbox: Sandbox, total: number) {
  await expect(confirmation(page)).toBeVisible();
  await expectTotal(page, total);

  const orders = sandbox.requests('POST /order/submit');
  const products = [{ productId: burgerOf(brand()).productId, quantity: 1 }];
  expect(orders).toMatchObject([
    { status: 200, body: { orderData: { products }, payments: [{ details: { amount: total } }] } },
  ]);
  expect(JSON.stringify(orders[0]?.body)).toMatch(/"(with|add)-bacon"/);
}

async function followOrder(page: Page, sandbox: Sandbox) {
  async function lookAgainWhen(status: EOrderStatuses) {
    sandbox.orders.setStatus(sandbox.orders.placed()[0]?.orderId ?? '', status);
    await button(page, /^(Back|Close)$/).click();
    await page.getByRole('button', { name: 'View All Details' }).first().click();
  }

  await lookAgainWhen(EOrderStatuses.READY_FOR_PICKUP);
  await expect(page.getByRole('heading', { name: 'Order is ready' })).toBeVisible();
  await lookAgainWhen(EOrderStatuses.FULFILLED);
  // A guest's order ends on the page that followed it, and a member's among the past orders.
  await expect(page.getByRole('heading', { name: /^(Order from|Order: #|Completed Order)/i })).toBeVisible();
}

async function orderAgain(page: Page) {
  const firstButton = (name: RegExp) => page.getByRole('button', { name }).first();
  // At Nobix, only the order's card offers it to a guest.
  if (brand() === 'Nobix') await button(page, /^(Back|Close)$/).click();

  // Paying has cleared the restaurant.
  await firstButton(/^Select a location$/i).click();
  await findRestaurant(page);
  await firstButton(/^(Reorder|Add to Bag)$/i).click();
  await expect(page.getByRole('group', { name: burgerOf(brand()).name, exact: true })).toContainText('Bacon');
}

const expectTotal = (page: Page, total: number) =>
  expect(page.getByTestId('reviewOrderTotalPrice')).toHaveText(`$${total.toFixed(2)}`);
