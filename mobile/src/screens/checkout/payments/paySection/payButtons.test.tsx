/*
 * Opens the whole checkout for one brand at a time and checks what the pay buttons show and which
 * order reaches the sandbox. `before` changes the restaurant or the profile, `arrange` dispatches
 * to the app's store, and the test then presses buttons by test ID or label. The assertions look
 * at the screen, at totals read from the store, or at the bodies of the submitted orders, so they
 * cover the rules, the hooks and the request together.
 */
import { EPickUpOptions } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { applyPromoCode, ORDER_SUBMIT_ROUTE, pressPayInStore, typeGuestDetails } from '../../../../../testing/checkout';
import { openCheckout, textOf } from '../../../../../testing/openCheckout';

/**
 * Derived from `openCheckout`, so that `submitted` follows its return type without a second
 * declaration.
 */
type Checkout = Awaited<ReturnType<typeof openCheckout>>;

/**
 * Returns one body per recorded submit request, so the array's length is also the number of orders
 * sent.
 */
const submitted = ({ sandbox }: Checkout) => sandbox.requests(ORDER_SUBMIT_ROUTE).map(({ body }) => body);

// `features: {}` leaves the restaurant without a pickup option, while `arrange` has put `STALL`
// into the state. The leftover choice must neither block the button nor travel with the order.
test('a Nobix member can pay where every pickup option is switched off, whatever was chosen before', async () => {
  const app = await openCheckout({
    brand: 'Nobix',
    before: ({ catalog }) => catalog.changeStore('3001', { features: {} }),
    arrange: ({ dispatch, slices }) => dispatch(slices.checkout.actions.setOptionForPickUp(EPickUpOptions.STALL)),
  });

  await app.press('payWithSavedCardButton');

  expect(submitted(app)).toHaveLength(1);
  // Jest reads the dotted string as a path, so this looks for `fulfillmentSubType` inside
  // `orderData`.
  expect(submitted(app)[0]).not.toHaveProperty('orderData.fulfillmentSubType');
});

test.each([
  ['Mervos', 'MERVOS'],
  ['ZAQ', 'ZAQ'],
  ['Nobix', 'NOBIX'],
] as const)('a %s member without a name reads why, also beside the pay buttons', async (brand, id) => {
  const app = await openCheckout({
    brand,
    before: ({ profiles }) => profiles.change(id, 'alex@example.com', { firstName: '', lastName: '' }),
  });
  const reason = 'Please provide a valid last name and first name to proceed to payment.';
  // `getAllByTestId` throws when nothing matches, so the loop can't pass by running zero times.
  for (const button of screen.getAllByTestId(/^disabled -payWith/)) expect(button).toBeDisabled();
  // Not an exact match, because `Nobix` also asks for a pickup option there.
  expect(screen.getAllByText(reason, { exact: false })).toHaveLength(2);

  if (brand !== 'Nobix') return;
  // `missingInputText` joins both reasons with a space into one text. Pressing "Drive-Thru"
  // removes the second reason, so an exact match then finds the bare reason in both places.
  expect(screen.getByText(`${reason} Choose a pick up option above before you pay.`)).toBeOnTheScreen();
  await app.press('Drive-Thru');
  expect(screen.getAllByText(reason)).toHaveLength(2);
});

// Neither an empty nor a malformed e-mail in a profile may stop a member. The order must carry the
// value just as the profile has it.
test.each([
  ['Mervos', 'no e-mail', 'MERVOS', ''],
  ['ZAQ', 'no e-mail', 'ZAQ', ''],
  ['Nobix', 'an invalid e-mail', 'NOBIX', 'alex@counter'],
] as const)('a %s member whose profile has %s can order', async (brand, _, id, email) => {
  const app = await openCheckout({
    brand,
    before: ({ profiles }) => profiles.change(id, 'alex@example.com', { email }),
  });
  if (brand !== 'ZAQ') await app.press('Drive-Thru');

  expect(screen.getAllByTestId(/payWithSavedCardButton/)[0]).toBeEnabled();

  act(() => pressPayInStore(app));
  await app.idle();
  // `toMatchObject` compares array lengths strictly, so this also proves that exactly one order
  // was sent.
  expect(submitted(app)).toMatchObject([{ orderData: { email } }]);
});

test('a Nobix guest pays in person where the restaurant takes nothing else', async () => {
  const app = await openCheckout({
    brand: 'Nobix',
    signedIn: false,
    before: ({ catalog }) => catalog.changeStore('3001', { isPayInStoreOnlyAvailable: true }),
  });
  act(() => typeGuestDetails(app));
  // Comparing the labels of all buttons that mention "pay" shows that no card, wallet or gift card
  // button is left beside this one.
  expect(screen.queryAllByRole('button', { name: /pay/i }).map(textOf)).toEqual(['Submit & pay in store']);

  await app.press('Submit & pay in store');

  expect(submitted(app)).toMatchObject([{ payments: [{ type: 'PAY_AT_LOCATION' }] }]);
});

// The promo code brings the total to 0, and `submitWithoutPayment` then sends `NO_PAYMENT` instead
// of `PAY_AT_LOCATION`, even though the restaurant is set to payment in person.
test('a free order at Nobix needs no payment, also where the restaurant takes it only in person', async () => {
  const app = await openCheckout({
    brand: 'Nobix',
    before: ({ catalog }) => catalog.changeStore('3001', { isPayInStoreOnlyAvailable: true }),
    arrange: (started) => applyPromoCode(started, 'ONTHEHOUSE'),
  });
  await app.press('Drive-Thru');
  expect(screen.queryAllByRole('button', { name: /pay/i }).map(textOf)).toEqual([]);

  await app.press('Submit Order');

  expect(submitted(app)).toMatchObject([{ payments: [{ type: 'NO_PAYMENT' }] }]);
});

test('a ZAQ guest who empties a field after choosing "Pay In Store" has to fill it in again', async () => {
  const app = await openCheckout({ brand: 'ZAQ', signedIn: false });
  act(() => typeGuestDetails(app));
  await app.press('More Options');
  await app.press('Pay In Store');
  expect(screen.getByText('Submit Order')).toBeEnabled();

  // `void` drops the result of the dispatch, because `act` would become asynchronous if its
  // callback returned a promise.
  act(() => void app.dispatch(app.slices.bag.actions.checkoutInputChange({ name: 'email', value: '' })));
  expect(screen.getByText('Please provide a valid email to proceed to payment.')).toBeOnTheScreen();
  expect(screen.getByText('Submit Order')).toBeDisabled();
});

// `total` reads the store on each call, so the three readings follow the steps: with the tip,
// without it after "Pay In Store", and with it again once a card is chosen.
test('at ZAQ, choosing a card ends "Pay In Store" and brings back the tip', async () => {
  const app = await openCheckout({ brand: 'ZAQ' });
  const total = () => app.read(app.select.tally.totalAmount);
  await app.press('$2.20');
  const withTip = total();

  await app.press('More Options');
  await app.press('Pay In Store');
  expect(total()).toBeLessThan(withTip);

  await app.press('More Options');
  await app.press(/Everyday/);
  // Outside `Nobix`, choosing a card also opens the payment modal, which has to be left before
  // checkout can be checked.
  await app.goBack();
  expect(total()).toBe(withTip);
  expect(screen.queryByText('Submit Order')).toBeNull();
});
