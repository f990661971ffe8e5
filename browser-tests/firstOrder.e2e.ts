import { EOrderStatuses, type Sandbox } from '@corvane/sandbox';
import { expect, type Page } from '@playwright/test';
import { brand, fillInGuestDetails, payWithNewCard, payWithSavedCard } from './checkoutSteps';
import { test } from './fixtures';
import {
  addBacon,
  button,
  confirmation,
  findRestaurant,
  openBurger,
  openStoreList,
  orderDetailsButton,
  selectLocationButton,
} from './orderSteps';
import { press, type } from './pressing';
import { expectAccessible } from './screenChecks';
import { burgerOf, inFront, openApp, signIn, tab, textInFront } from './steps';

const BERLIN = { latitude: 52.52, longitude: 13.405 };
const THREE_IN_THE_MORNING = '2026-06-10T03:00:00-05:00';

/** The price of a burger with bacon, including tax and fees. */
const FULL_TOTALS = { Mervos: 6.92, ZAQ: 14.76, Nobix: 7.04 };
/** The price of the same burger with the sample customer's deal. */
const DEAL_TOTALS = { Mervos: 4.73, ZAQ: 11.46, Nobix: 4.52 };

test.use({ permissions: ['geolocation'], geolocation: BERLIN });
test.slow();

const DESKTOP = { viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false };

test('at three in the morning, a guest taps through an order, follows it and orders it again', {
  tag: ['@touch', '@axe'],
}, async ({ page, sandbox, setClock }) => {
  const total = FULL_TOTALS[brand()];
  sandbox.clock.set(THREE_IN_THE_MORNING);
  await setClock(THREE_IN_THE_MORNING);
  await openApp(page);

  await putBurgerWithBaconInBag(page);
  await payAsGuest(page, total);
  await expectOrders(page, sandbox, [total]);

  await followOrder(page, sandbox);
  await orderAgain(page);
  await payAsGuest(page, total);
  await expectOrders(page, sandbox, [total, total]);
});

test.describe('in a desktop window', () => {
  test.use(DESKTOP);

  test('at noon, Alex orders with a deal, follows the order and orders it again, by keyboard alone', {
    tag: ['@keyboard', '@axe'],
  }, async ({ page, sandbox }) => {
    const [withDeal, inFull] = [DEAL_TOTALS[brand()], FULL_TOTALS[brand()]];
    await openApp(page);
    await signIn(page);

    await putBurgerWithBaconInBag(page);
    await checkOutWithDeal(page);
    await expectTotal(page, withDeal);
    await payWithSavedCard(page);
    await expectOrders(page, sandbox, [withDeal]);

    await followOrder(page, sandbox);
    await orderAgain(page);
    await press(page.getByTestId('CheckoutButton'));
    await expectTotal(page, inFull);
    await payWithSavedCard(page);
    await expectOrders(page, sandbox, [withDeal, inFull]);
  });

  test('a guest orders by mouse', { tag: '@mouse' }, async ({ page, sandbox }) => {
    const total = FULL_TOTALS[brand()];
    await openApp(page);

    await putBurgerWithBaconInBag(page);
    await payAsGuest(page, total);
    await expectOrders(page, sandbox, [total]);
  });
});

async function payAsGuest(page: Page, total: number) {
  await press(page.getByTestId('CheckoutButton'));
  await fillInGuestDetails(page);
  await expectTotal(page, total);
  await payWithNewCard(page, '4111111111111111');
}

async function putBurgerWithBaconInBag(page: Page) {
  await openStoreList(page);
  await findRestaurant(page);
  await openBurger(page);
  await addBacon(page);
  await press(button(page, /^Add to Bag/));
  await press(tab(page, 'bag'));
}

async function checkOutWithDeal(page: Page) {
  if (brand() !== 'ZAQ') {
    await press(button(page, /^Apply (Deal|Reward)$/));
    return press(page.getByTestId('CheckoutButton'));
  }

  // The customer has a better deal, which must replace this code at checkout.
  await type(page.getByRole('textbox', { name: /code/i }), 'SAVE10');
  await press(page.getByTestId('ApplyPromoButton'));
  await expect(page.getByTestId('ApplyPromoButton')).toHaveText(/remove/i);
  await press(page.getByTestId('CheckoutButton'));
  await expect(textInFront(page, /better offer/i)).toBeVisible();
  await press(button(page, /^Checkout Now$/i));
}

/** The sandbox must have received one order for each total, and the page must show the last total. */
async function expectOrders(page: Page, sandbox: Sandbox, totals: number[]) {
  await expect(confirmation(page)).toBeVisible();
  await expectTotal(page, totals.at(-1) ?? 0);

  const orders = sandbox.requests('POST /order/submit');
  const products = [{ productId: burgerOf(brand()).productId, quantity: 1 }];
  expect(orders).toMatchObject(
    totals.map((amount) => ({ status: 200, body: { orderData: { products }, payments: [{ details: { amount } }] } })),
  );
  for (const { body } of orders) expect(JSON.stringify(body)).toMatch(/"(with|add)-bacon"/);
}

async function followOrder(page: Page, sandbox: Sandbox) {
  async function reopenOrderWhen(status: EOrderStatuses) {
    sandbox.orders.setStatus(sandbox.orders.placed()[0]?.orderId ?? '', status);
    await press(button(page, /^(Back|Close)$/));
    await press(orderDetailsButton(page));
  }

  await reopenOrderWhen(EOrderStatuses.READY_FOR_PICKUP);
  await expect(page.getByRole('heading', { name: 'Order is ready' })).toBeVisible();
  await expectAccessible(page);
  await reopenOrderWhen(EOrderStatuses.FULFILLED);
  // The app may not know yet that the order is complete, so accept the details of current and of past orders.
  await expect(page.getByRole('heading', { name: /^(Order from|Order: #|Completed Order)/i })).toBeVisible();
}

async function orderAgain(page: Page) {
  // Nobix's app may still show the page for orders in progress, which has no reorder button.
  if (brand() === 'Nobix') await press(button(page, /^(Back|Close)$/));

  // The app forgets the restaurant after an order. Without a restaurant, there is no reorder button.
  await press(selectLocationButton(page));
  await findRestaurant(page);
  await press(page.getByRole('button', { name: /^(Reorder|Add to Bag)\b/i }).first());
  await expect(page.getByRole('group', { name: burgerOf(brand()).name, exact: true })).toContainText('Bacon');
}

const expectTotal = (page: Page, total: number) =>
  expect(inFront(page.getByTestId('reviewOrderTotalPrice'))).toHaveText(`$${total.toFixed(2)}`);
