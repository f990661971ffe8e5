import { EOrderStatuses, type Sandbox } from '@corvane/sandbox';
import type { Page } from '@playwright/test';
import { brand, waitForCardForm } from '../../browser-tests/checkoutSteps';
import {
  burgerCategory,
  burgerTile,
  button,
  confirmation,
  orderDetailsButton,
  selectLocationButton,
  theLoopButton,
} from '../../browser-tests/orderSteps';
import { burgerOf, tab } from '../../browser-tests/steps';
import type { TimePress } from '../benchmark';

const NEEDS_RESPONSE = { needsResponse: true } as const;

const ANY_CATEGORY = { css: '[data-testid^="categoryName - "]' };

const chosenOption = (name: string) => ({ css: `[data-testid^="option-${name}"][aria-checked=true]` });

/** Measures each press. Can be repeated, because the bag is empty again at the end. */
export async function placeOrder(page: Page, sandbox: Sandbox, press: TimePress) {
  await press('open the menu', tab(page, 'menu'), ANY_CATEGORY);
  await press(
    'open the store list',
    page.locator('[data-testid="Location Title"]:not([inert] *)'),
    'storeListItemLeftColumn',
    NEEDS_RESPONSE,
  );
  await press('pick a restaurant', theLoopButton(page), ANY_CATEGORY, NEEDS_RESPONSE);
  await fillBag(page, press);
  await checkOut(page, press);
  await pay(page, press);
  await confirmation(page).waitFor();

  for (const { orderId } of sandbox.orders.placed()) sandbox.orders.setStatus(orderId, EOrderStatuses.FULFILLED);
  await orderAgain(page, press);
}

async function fillBag(page: Page, press: TimePress) {
  const { name } = burgerOf(brand());

  await press('open a category', burgerCategory(page), `productName - ${name}`);
  await press('open a product page', burgerTile(page), 'productName');
  await addBacon(page, press);
  await press('add to the bag', button(page, /^Add to Bag/), `productName - ${name}`);
  await press('go back to the categories', button(page, 'Back'), ANY_CATEGORY);
  await press('open the bag', tab(page, 'bag'), `${name}-name`);
  await press('add one more', button(page, `Increase ${name}`), `${name} - itemMinus, isDisabled: false`);
}

async function addBacon(page: Page, press: TimePress) {
  if (brand() === 'ZAQ') return press('add bacon', page.getByRole('checkbox', { name: /^Bacon/ }), 'quantity-Bacon');
  if (brand() === 'Nobix') return press('add bacon', page.getByTestId('title - Bacon'), 'Bacon, Regular');
  await press('open its choices', button(page, 'Modify Sandwich'), 'Bacon-checkbox');
  await press('add bacon', page.getByTestId('Bacon-modifierProductContainer'), 'Bacon-checkboxSelected');
  await press('save the choices', button(page, /^Save/), 'productModifications');
}

async function checkOut(page: Page, press: TimePress) {
  const option = (name: RegExp) => page.getByRole('radio', { name });

  await press('open checkout', page.getByTestId('CheckoutButton'), 'pickupLocationAddress', NEEDS_RESPONSE);
  if (brand() === 'Nobix') await press('choose how to pick up', option(/^Carry-Out/), chosenOption('Carry-Out'));
  await press('open the later times', option(/Schedule for later/i), 'Confirm');
  await press('choose a time', option(/^12:45 PM/), chosenOption('12:45 PM'));
  await press('confirm the time', button(page, 'Confirm'), chosenOption('Schedule for later'), NEEDS_RESPONSE);
  if (brand() === 'ZAQ') await press('choose a tip', option(/20%/), '$33.53');
}

async function pay(page: Page, press: TimePress) {
  const payButton = button(page, /^Pay with Everyday/i);
  // This text ends the measurement, because the animation of Visa or Mastercard that follows isn't the app's work.
  const success = /^Payment Successful/i;
  if (brand() === 'Nobix') return press('pay', payButton, success, NEEDS_RESPONSE);

  await press('open the card form', payButton, 'PaymentSelectorLabel', NEEDS_RESPONSE);
  const form = await waitForCardForm(page);
  await form.getByLabel('Security code').fill('123');
  await page.getByTestId('payButtonOverlay').waitFor({ state: 'hidden' });
  await press('pay', form.getByRole('button', { name: 'Pay' }), success, NEEDS_RESPONSE);
}

async function orderAgain(page: Page, press: TimePress) {
  const { name } = burgerOf(brand());
  const back = button(page, /^(Back|Close)$/);

  await press('go on to the orders', back, 'ordersTabHeading');
  await page
    .getByTestId('Order 1 Container')
    .getByRole('button', { name: /^Select a location\b/i })
    .first()
    .waitFor();
  await press('open an order', orderDetailsButton(page), 'completedOrderTitle');
  await press('go back to the orders', back, 'ordersTabHeading');

  // After the payment, the app has forgotten the restaurant.
  await press('open the store list again', selectLocationButton(page), 'storeListItemLeftColumn', NEEDS_RESPONSE);
  await press('pick the restaurant again', theLoopButton(page), 'Link - Reorder', NEEDS_RESPONSE);
  await press('reorder', page.getByRole('button', { name: /^Reorder\b/ }).first(), `${name}-name`, NEEDS_RESPONSE);
  await press('remove the line', page.getByTestId(`${name}-remove`), `${name}-wasRemoved`);
  await press('go home', tab(page, 'home'), 'HomeScroll');
}
