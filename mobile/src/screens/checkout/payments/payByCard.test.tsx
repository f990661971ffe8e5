/*
 * Checks payment by saved and new cards, by the phone's wallet, in the store, and for a free
 * order. `hostedForm` plays the web page that takes the card's details and posts its answer to the
 * app. `submittedPayments` holds one inner list per submitted order, rejected ones included, so
 * its length shows repeated submissions, while `orders.placed()` shows what the back end accepted.
 * Faults on the sandbox's routes stand for refused, lost and held requests.
 */
import { callsTo, phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { applyPromoCode, eventsNamed, ORDER_SUBMIT_ROUTE } from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import {
  AMEX,
  agreeToWalletSheet,
  hostedForm,
  openCheckoutToPay,
  submittedPayments,
  VISA,
} from '../../../../testing/payments';
import { eventually } from '../../../../testing/showApp';

const ALEX = 'alex@example.com';

/**
 * With the animations off, a placed order opens its details directly, which the tests check by
 * route.
 */
const before = (sandbox: Awaited<ReturnType<typeof startSandbox>>) =>
  sandbox.flags.setRemoteConfig({ showVisaAnimation: false, showMasterCardAnimation: false });

// Both saved cards get the same nickname and the same last digits, so only the token can tell
// which of them was charged.
test('the card that the button names is charged, once, though it is not the first and has a twin', async () => {
  const twin = { nickname: 'Family holidays', maskedCardNumber: 'XXXXXXXXXXXX1111' };
  const app = await openCheckoutToPay({
    before(sandbox) {
      // This calls the constant above, not itself: a shorthand method doesn't bind its own name.
      before(sandbox);
      sandbox.wallets.change('MERVOS', ALEX, 'card-everyday', { ...twin, preferred: false });
      sandbox.wallets.change('MERVOS', ALEX, 'card-work', { ...twin, cardType: 'VISA', preferred: true });
      // The form sends its answer twice, which must not lead to two orders.
      sandbox.hostedForms.repeatNext();
    },
    arrange: (started) => started.redeem('set-price'),
  });

  // The button shortens the nickname to its first ten characters, "Family hol".
  await app.press('Pay with Family hol ****1111');
  // The form marks the second of two cards that look alike with "(2)".
  expect(screen.getByText('Family holidays **** 1111 (2)')).toBeOnTheScreen();
  await hostedForm(app).submit();

  // One inner list means one submission, in spite of the doubled answer. The amount of 3.31 is
  // higher than the 300 cents of revenue below, which cover only the food.
  expect(submittedPayments(app)).toEqual([[expect.objectContaining({ cardToken: 'card-work', amount: 3.31 })]]);
  expect(eventsNamed('payment_method')).toEqual([expect.objectContaining({ payment_type: 'saved' })]);
  // The price of the food after the discount, in cents.
  expect(callsTo('experiments', 'track').at(-1)?.[3]).toMatchObject({ revenue: 300 });
  expect(app.currentRoute()).toMatchObject({ name: 'ORDER_DETAILS' });
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
  // After the order, `usePlaceOrder` deselects the restaurant, because the bag is empty again.
  expect(app.read(app.select.user.storeId)).toBeFalsy();
});

test.each(['Mervos', 'ZAQ'] as const)(
  '%s: a wallet that loads late leaves the new card that is being typed',
  async (brand) => {
    const app = await openCheckoutToPay({
      brand,
      before(sandbox) {
        before(sandbox);
        // The high count keeps the wallet failing through any retries, until the faults are
        // cleared.
        sandbox.faults.add('GET /wallet/cards', { status: 400, times: 99 });
      },
    });
    await app.press('Pay With Credit Card');
    // Taken before the wallet arrives: the submission below must still work on this same form.
    const form = hostedForm(app);

    app.sandbox.faults.clear();
    await act(
      async () => void app.dispatch(app.endpoints.getUserPaymentCards.initiate(undefined, { forceRefetch: true })),
    );
    await app.idle();
    // Makes sure that the saved cards did arrive while the form was open.
    expect(app.read(app.select.user.creditCards)).not.toEqual([]);
    await form.submit(VISA);

    // A new card is sent with its type and holder. If the late wallet had replaced the form, a
    // saved card's token would be here.
    expect(submittedPayments(app)).toEqual([
      [expect.objectContaining({ type: 'CARD', cardHolderName: 'Alex Rivera' })],
    ]);
  },
);

test('a new card pays only from its own form and with a name, and a lost response still leads to one order', async () => {
  const app = await openCheckoutToPay({
    before(sandbox) {
      before(sandbox);
      // A name that is already in the profile is accepted, even with a digit.
      sandbox.profiles.change('MERVOS', ALEX, { firstName: 'José 2' });
    },
  });
  await app.press('Pay with new card');
  const form = hostedForm(app);

  // Without a last name, the overlay must cover the pay button, and the form's answer must not
  // pay.
  await app.fill("Enter Cardholder's Last Name", '');
  await form.submit(VISA);
  expect(screen.getByTestId('payButtonOverlay')).toBeOnTheScreen();

  await app.fill("Enter Cardholder's Last Name", 'Lee');
  // The answer is genuine, but the page that posts it has another origin. The name is complete by
  // now, so the origin alone must stop the payment.
  await form.post(await form.answerTo({ number: VISA }), 'https://evil.example/proxy');
  expect(screen.queryByTestId('payButtonOverlay')).toBeNull();
  // Covers both attempts so far: the one without a last name and the one from the other page.
  expect(submittedPayments(app)).toEqual([]);
  const unheard = { message: 'web_page_not_trusted', 'payload.origin': 'https://evil.example' };
  expect(callsTo('monitoring')).toContainEqual(['LOG.WARN', expect.objectContaining(unheard)]);

  // The back end takes the order, but its response is lost. The app has to find the order instead
  // of submitting it again.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: 'after' });
  await form.submit(AMEX);

  await eventually(() => expect(app.currentRoute()?.name).toBe('ORDER_DETAILS'));
  expect(app.sandbox.orders.placed()).toHaveLength(1);
  expect(submittedPayments(app)).toEqual([[expect.objectContaining({ type: 'CARD', cardHolderName: 'José 2 Lee' })]]);
});

// The answer to one card's form arrives after the customer has switched to another card.
test("a card's security code is not sent with the card that was chosen after it", async () => {
  const app = await openCheckoutToPay({ before });
  await app.press(/^Pay with Everyday/);
  // Keeps the element of the first form, so that its message can be fired after the screen has
  // moved on.
  const firstForm = screen.getByTestId('hostedForm');
  // Prepares the answer without sending it.
  const [answer] = await hostedForm(app).answerTo({ securityCode: '123' });
  const nativeEvent = { data: JSON.stringify(answer), url: firstForm.props.source.uri };

  await app.press('Credit / Debit Payment');
  await app.press('Work **** 4444');
  // Delivers the late answer. Paying now would combine the code of Everyday with the card Work.
  await act(async () => void fireEvent(firstForm, 'message', { nativeEvent }));
  expect(submittedPayments(app)).toEqual([]);

  // The form of the card chosen last still works, so the late answer was dropped without blocking
  // the payment.
  await hostedForm(app).submit();
  expect(submittedPayments(app)).toMatchObject([[{ cardToken: 'card-work' }]]);
});

test('after a declined card and a declined wallet, the card chosen next pays', async () => {
  const app = await openCheckoutToPay({ brand: 'Nobix', before });

  await app.press('Change Payment Option');
  await app.press('Add New Credit Card');
  // The back end declines this number, so the first attempt fails as a new card.
  await hostedForm(app).submit('4000000000009995');
  await app.goBack();

  // Applies to one payment only, so the saved card at the end isn't declined.
  app.sandbox.gateway.declineNext();
  await app.press('Pay with Google Pay');
  expect(await agreeToWalletSheet(app)).toContain('$5.83');
  expect(screen.getByText('Your card was declined. Please try another way to pay.')).toBeOnTheScreen();
  await app.goBack();

  await app.press('Change Payment Option');
  await app.press('Work **** 4444');
  await app.press('Pay with Work ****4444');

  // Each attempt carries its own way of paying and nothing left over from the attempt before. Only
  // the third becomes an order.
  expect(submittedPayments(app).flat()).toMatchObject([
    { type: 'CARD' },
    { type: 'GOOGLE_PAY' },
    { cardToken: 'card-work' },
  ]);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test.each([
  ['Mervos', 'MERVOS', /problem with your card.+ try a different one/],
  ['ZAQ', 'ZAQ', /problem with your card.+ try a different one/],
  ['Nobix', 'NOBIX', 'This card is not in your wallet.'],
] as const)(
  'a card that was removed on another device disappears from the pay button of %s after it was rejected',
  async (brand, id, text) => {
    const app = await openCheckoutToPay({ brand, before });
    // `null` removes the card from the sandbox's wallet, while the app still lists it.
    app.sandbox.wallets.change(id, ALEX, 'card-everyday', null);

    await app.press(/^Pay with Everyday/);
    // For Nobix, pressing the button pays with a saved card at once, so there is no form to
    // submit.
    if (brand !== 'Nobix') await hostedForm(app).submit();
    expect(screen.getByText(text)).toBeOnTheScreen();
    await app.goBack();

    // Wait, because the pay button ignores a second press within half a second.
    app.setNow(Date.now() + 1000);
    // The button names the next card, which shows that the app dropped the removed one after the
    // rejection.
    await app.press(/^Pay with Work/);
    if (brand !== 'Nobix') await hostedForm(app).submit();
    expect(submittedPayments(app).flat()).toMatchObject([{ cardToken: 'card-everyday' }, { cardToken: 'card-work' }]);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  },
);

// All three saved cards have expired, so checkout must behave as if there were none to choose
// from.
test('Nobix passes over expired cards; a doubled token saves the new card once and pays once', async () => {
  const app = await openCheckoutToPay({
    brand: 'Nobix',
    before(sandbox) {
      before(sandbox);
      for (const token of ['card-everyday', 'card-work', 'card-declined']) {
        sandbox.wallets.change('NOBIX', ALEX, token, { expiryYear: 2020 });
      }
    },
  });
  expect(screen.queryByText('Change Payment Option')).toBeNull();

  await app.press('Pay with Credit or Debit Card');
  expect(screen.queryByTestId('PaymentSelectorLabel')).toBeNull();
  // Both the saving of the card and the payment hang on the form's answer, so a doubled one could
  // repeat either.
  app.sandbox.hostedForms.repeatNext();
  await hostedForm(app).submit(AMEX, { isSaveCard: 'on' });

  // The array has to match in length, so a second attempt to save the card would fail here.
  expect(app.sandbox.requests('POST /wallet/cards')).toMatchObject([{ status: 200 }]);
  expect(submittedPayments(app)).toEqual([[expect.objectContaining({ type: 'CARD', maskedCardNumber: '0005' })]]);
  expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
});

test('a card that Nobix saves at checkout leaves the default card of a wallet that has not been loaded', async () => {
  const app = await openCheckoutToPay({
    brand: 'Nobix',
    before(sandbox) {
      before(sandbox);
      // The wallet stays unknown to the app for the whole test.
      sandbox.faults.add('GET /wallet/cards', { status: 400, times: 99 });
    },
  });
  await app.press('Pay with Credit or Debit Card');
  await hostedForm(app).submit(AMEX, { isSaveCard: 'on' });

  // The app can't tell whether the customer has a default card already, so the new one must not
  // claim that place.
  expect(app.sandbox.requests('POST /wallet/cards')).toMatchObject([
    { body: { account: { paymentCard: { preferred: false } } } },
  ]);
});

test('a form that cannot open offers a retry; an unreadable message and network failures pay nothing', async () => {
  const app = await openCheckoutToPay({
    brand: 'ZAQ',
    // Opening the form fails once; the retry below succeeds.
    before: (sandbox) => sandbox.faults.add('POST /payment', { status: 400 }),
  });
  await app.press('payWithSavedCardButton');
  await app.press('Try again');

  // The first message isn't readable and contains a card number; the others carry no usable
  // response.
  await hostedForm(app).post([`card ${VISA}`, { response: {} }, { response: {} }]);

  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error', text1: 'Network error' });
  expect(JSON.stringify(globalThis.serviceCalls)).toContain('WEBVIEW_FISERV_ERROR');
  // The failure is reported, but the card number must not reach any service, even as part of the
  // unreadable message.
  expect(JSON.stringify(globalThis.serviceCalls)).not.toContain(VISA);

  // These are the WebView's two ways to fail: no connection, and a page with an error status. Both
  // must close the form.
  for (const failure of ['onError', 'onHttpError']) {
    app.setNow(Date.now() + 1000);
    await app.press('payWithSavedCardButton');
    await act(async () => screen.getByTestId('hostedForm').props[failure]({ nativeEvent: { statusCode: 503 } }));
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
  }
  // One record per failure, in order: 400 for the form that didn't open, FETCH_ERROR for the three
  // bad messages together, FETCH_ERROR for `onError`, and 503 for `onHttpError`.
  const records = callsTo('monitoring').filter(([name]) => name === 'card_form_failure');
  expect(records).toMatchObject(
    [400, 'FETCH_ERROR', 'FETCH_ERROR', 503].map((status) => [
      'card_form_failure',
      { 'payload.status': status, 'payload.locationId': '2001' },
    ]),
  );
});

test.each([
  { brand: 'Mervos', route: 'PAYMENT_MODAL', params: { newCardPayment: true } },
  { brand: 'ZAQ', route: 'ADD_GIFT_CARD_PAYMENT_SCREEN', params: undefined },
] as const)(
  '$brand: a silent form ($route) offers a retry, is reported once, and wins if it comes late',
  async (visit) => {
    const app = await openCheckoutToPay({ brand: visit.brand });
    // Has to come before the form opens, because the form's timer starts with it. Calling the
    // result lets the 20 seconds run out at once.
    const waitInVain = holdTimers('Timeout', 20_000);
    await app.open(visit.route, visit.params);
    const sayings = () => screen.queryByText(/technical difficulties/);
    expect(sayings()).toBeNull();
    await act(async () => waitInVain());
    expect(sayings()).toBeOnTheScreen();
    // The report has to be made once, not on each render of the message.
    expect(callsTo('monitoring').filter((call) => JSON.stringify(call).includes('HOSTED_FORM_SILENT'))).toHaveLength(1);

    await app.press('Try again');
    expect(sayings()).toBeNull();
    await act(async () => waitInVain());
    expect(sayings()).toBeOnTheScreen();
    // A message with the page's height is enough to show that the form is alive, so the offer to
    // retry gives way to it.
    await hostedForm(app).post([{ height: '462px' }]);
    expect(sayings()).toBeNull();
    // Gives the next test real timers again.
    jest.restoreAllMocks();
  },
);

test('Apple Pay: a failed key call and one without a key show an error, and two sheets at once place one order', async () => {
  const app = await openCheckoutToPay({ brand: 'ZAQ', keys: { PLATFORM_OS: 'ios' }, before });

  // The first pass through the loop meets this fault. The call then succeeds in the second pass,
  // which gets an answer without a key from the gateway.
  app.sandbox.faults.add('POST /payment/apple-google-pay/init', { status: 400 });
  app.sandbox.faults.add('POST /gateway/api', { status: 200, body: { PaymentKeys: null, ErrorCode: 7 } });
  for (const _ of ['failed', 'without a key']) {
    await app.press(/Apple Pay/);
    await agreeToWalletSheet(app);
    // `splice(0)` empties the list, so each pass must produce a toast of its own.
    expect(phone.toasts.splice(0).at(-1)).toMatchObject({ type: 'error' });
  }

  // The second press comes before the first sheet is answered.
  await app.press(/Apple Pay/);
  await app.press(/Apple Pay/);
  await agreeToWalletSheet(app);

  expect(submittedPayments(app)).toEqual([[expect.objectContaining({ type: 'APPLE_PAY', amount: 13.11 })]]);
  // Two failed attempts and one successful one make three. The extra press started no call of its
  // own.
  expect(app.sandbox.requests('POST /payment/apple-google-pay/init')).toHaveLength(3);
});

test('a free order needs no payment, and after a rejected time takes the next one', async () => {
  // The promo code brings the total to zero, so the wallet and the card buttons disappear.
  const app = await openCheckoutToPay({ arrange: (started) => applyPromoCode(started, 'ONTHEHOUSE') });
  expect(screen.queryByLabelText('Pay with Google Pay')).toBeNull();
  expect(screen.queryByText('Pay with new card')).toBeNull();

  // `usePlaceOrder` answers this code by returning to checkout and requesting a new price, which
  // also renews the time.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 400, body: { code: 'INVALID_PICKUP_TIME' } });
  await app.press('Submit Order');
  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(phone.toasts.at(-1)).toMatchObject({ text1: 'Selected time is no longer available' });

  app.setNow(Date.now() + 1000);
  await app.press('Submit Order');
  // The first submission is in the list too, since it was made and rejected; the last one is the
  // retry.
  expect(submittedPayments(app).at(-1)).toEqual([{ type: 'NO_PAYMENT' }]);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test('ZAQ takes payment in the store', async () => {
  const app = await openCheckoutToPay({ brand: 'ZAQ' });

  await app.press('More Options');
  await app.press('Pay In Store');
  await app.press('Submit Order');

  expect(submittedPayments(app)).toEqual([[{ type: 'PAY_AT_LOCATION' }]]);
});

test('after a failed order for payment in the store, the wallet pays when it is pressed', async () => {
  const app = await openCheckoutToPay({ brand: 'ZAQ', before });
  await app.press('More Options');
  await app.press('Pay In Store');
  // The order fails after payment in the store was chosen, so that choice is still in place when
  // the wallet is pressed.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 400, body: { code: 'POS_FAILED' } });
  await app.press('Submit Order');
  await app.goBack();

  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);

  expect(submittedPayments(app).flat()).toMatchObject([{ type: 'PAY_AT_LOCATION' }, { type: 'GOOGLE_PAY' }]);
});

test.each([{ fails: false }, { fails: true }])(
  "the card's animation leads to the order (it fails: $fails)",
  async ({ fails }) => {
    const app = await openCheckoutToPay({
      brand: 'Nobix',
      before: (sandbox) => sandbox.flags.setRemoteConfig({ showVisaAnimation: true, showMutedVisaAnimation: true }),
    });
    // A failed animation must not leave the customer stranded, since the order has already been
    // placed.
    if (fails) jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform').failNextCardAnimation();

    await app.press('payWithSavedCardButton');

    await eventually(() => expect(app.currentRoute()?.name).toBe('ORDER_DETAILS'));
    expect(callsTo('cardNetworks', 'startAnimation')).toEqual([
      ['Visa', expect.objectContaining({ isSoundEnabled: false })],
    ]);
    // Checkout is gone from the stack, so going back can't lead to a payment that is over.
    expect(app.rootRoutes()).toEqual(['APP_TABS']);
  },
);

test('an alert that waited for the payment opens over the animation, and the order opens after it', async () => {
  const app = await openCheckoutToPay({
    brand: 'Nobix',
    before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: true }),
  });
  // Holds the order's response, so that the alert is already waiting while the payment runs.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true });
  await app.user.press(screen.getByTestId('payWithSavedCardButton'));
  await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
  const opening = app.dispatch(app.core.waitForPaymentToEnd()).then(() => app.navigate('SHARE_LOCATION'));
  app.sandbox.faults.release();
  await act(async () => opening);
  await app.idle();
  expect(app.currentRoute()?.name).toBe('SHARE_LOCATION');

  // Closing the alert uncovers the animation, which must still go on to the order.
  await app.goBack();
  await eventually(() => expect(app.currentRoute()?.name).toBe('ORDER_DETAILS'));
});
