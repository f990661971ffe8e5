/*
 * Checks that payments survive a phone that is locked, suspended or left for hours. The tests
 * press a payment control, change the state of the fake phone, let the payment go on, and then
 * look at the placed orders before and after the return. `lockOncePaying` locks at the moment the
 * store reports the payment, and `payUntilCutOff` builds on it to end the background time during a
 * held request. `comeBack` then wakes the app for the tests about such interrupted payments.
 */
import { phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import type { Brand } from '../../../../../testing/setBuild';
import { eventsNamed } from '../../../../testing/checkout';
import { TALLY } from '../../../../testing/openCheckout';
import { agreeToWalletSheet, hostedForm, openCheckoutToPay } from '../../../../testing/payments';

const FIVE_DOLLARS = '6006490000000005';

/**
 * These presses only lead to the reload of the first gift card, so a press that starts the payment
 * has to follow them.
 */
const RELOAD = ['payWithGiftCard', 'giftCard - 0', 'Reload Gift Card'] as const;

const sendSecurityCode = (app: Awaited<ReturnType<typeof openCheckoutToPay>>) => hostedForm(app).submit();

test.each([
  ['Mervos', 'a saved card', [/^Pay with Everyday/], sendSecurityCode],
  ['ZAQ', 'a saved card', ['payWithSavedCardButton'], sendSecurityCode],
  ['ZAQ', 'Google Pay', ['Pay with Google Pay'], agreeToWalletSheet],
  ['Nobix', 'Google Pay', ['Pay with Google Pay'], agreeToWalletSheet],
  ['Nobix', 'a gift card that is reloaded first', [...RELOAD, 'Pay with Google Pay'], agreeToWalletSheet],
] as const)('%s: %s pays also when the phone is locked right after the press', async (brand, _, presses, pay) => {
  const app = await openCheckoutToPay({
    brand,
    before({ flags, giftCards }) {
      flags.setRemoteConfig({ showVisaAnimation: false });
      // The card must exist and belong to the customer before the checkout opens, otherwise there
      // is no first gift card to reload.
      if (brand === 'Nobix') giftCards.change('NOBIX', FIVE_DOLLARS, { owner: 'alex@example.com' });
    },
  });
  for (const control of presses) await app.press(control);

  // This only moves the app to the background. The iPhone tests below use `phone.lock`, which can
  // also end in a suspended app.
  await act(async () => phone.setAppState('background'));
  await pay(app);
  // Checked before the app is active again, so the order can't have been waiting for the
  // customer's return.
  expect(app.sandbox.orders.placed()).toHaveLength(1);

  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
});

const IPHONE = { keys: { PLATFORM_OS: 'ios' } };

type Checkout = Awaited<ReturnType<typeof openCheckoutToPay>>;

/** Locks the phone as soon as the payment has started, as many customers do. */
function lockOncePaying({ store, read, select }: Checkout) {
  // Has to be called before the press that pays, because it waits for a change of the store. It
  // unsubscribes before locking, so that store changes caused by the lock can't lock the phone a
  // second time.
  const stop = store.subscribe(() => {
    if (!read(select.order.showsPleaseWait)) return;
    stop();
    phone.lock();
  });
}

// An undefined last entry means that the final press already pays, with no form or wallet sheet to
// confirm.
test.each<[Brand, string, readonly (string | RegExp)[], ((app: Checkout) => unknown) | undefined]>([
  ['Mervos', 'a saved card', [/^Pay with Everyday/], sendSecurityCode],
  ['Mervos', 'Apple Pay', [/Apple Pay/], agreeToWalletSheet],
  ['ZAQ', 'a saved card', ['payWithSavedCardButton'], sendSecurityCode],
  ['ZAQ', 'Apple Pay', [/Apple Pay/], agreeToWalletSheet],
  ['ZAQ', 'a promise to pay in store', ['More Options', 'Pay In Store', 'Submit Order'], undefined],
  ['Nobix', 'a saved card', ['payWithSavedCardButton'], undefined],
  ['Nobix', 'Apple Pay', [/Apple Pay/], agreeToWalletSheet],
  ['Nobix', 'a gift card', ['payWithGiftCard', 'payWithGiftCardButton'], undefined],
  ['Nobix', 'a gift card and its reload', [...RELOAD, /Apple Pay/], agreeToWalletSheet],
])('%s: %s pays also when an iPhone is locked right after the press', async (brand, name, presses, pay) => {
  const app = await openCheckoutToPay({
    brand,
    ...IPHONE,
    before({ flags, giftCards }) {
      flags.setRemoteConfig({ showVisaAnimation: false });
      if (name.includes('reload')) giftCards.change('NOBIX', FIVE_DOLLARS, { owner: 'alex@example.com' });
    },
  });
  lockOncePaying(app);
  for (const control of presses) await app.press(control);
  await pay?.(app);

  expect(app.sandbox.orders.placed()).toHaveLength(1);
  // The app is suspended by now, so the order above was placed in the background time and not
  // after the return.
  expect(phone.isSuspended).toBe(true);

  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
});

test.each(['android', 'ios'])(
  'an order paid with a locked phone is not found again a day later (%s ends the app in the background)',
  async (PLATFORM_OS) => {
    const app = await openCheckoutToPay({ brand: 'Nobix', keys: { PLATFORM_OS } });
    await app.press(/^Pay with (Google|Apple) Pay$/);
    await act(async () => phone.lock());
    await agreeToWalletSheet(app);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
    expect(eventsNamed('purchase')).toHaveLength(1);
    // The files are copied before the quit and put back after it, so anything written while
    // quitting is lost, as when the system ends the app without notice. The next start finds only
    // what was stored up to this point.
    const files = new Map(phone.files);
    await app.quit();
    phone.files = files;
    phone.toasts = [];

    app.setNow('2026-06-11T12:00:00-05:00');
    const nextDay = await app.restart();
    await nextDay.settled();
    // Still the one event from the day before: the restart must not report the same purchase
    // again, show a toast for it, or bring the ordered dish back into the bag.
    expect(eventsNamed('purchase')).toHaveLength(1);
    expect(phone.toasts).toEqual([]);
    expect(nextDay.lines()).toEqual([]);
    expect(nextDay.read(nextDay.select.order.list)[0]).toMatchObject({
      orderId: app.sandbox.orders.placed()[0]?.orderId,
    });
  },
);

/**
 * `call` must be a request that goes out only after `pay` has begun. The hold is set just before
 * that, so an earlier request would slip through and the wait for a held call would never end.
 */
type Payment = { button: string | RegExp; pay: (app: Checkout) => unknown; call: string };

/** Pays, locks the iPhone, and lets its background time run out during the call. */
async function payUntilCutOff({ button, pay, call }: Payment) {
  const app = await openCheckoutToPay({
    brand: 'ZAQ',
    ...IPHONE,
    before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: false }),
  });
  lockOncePaying(app);
  await app.press(button);
  app.sandbox.faults.add(call, { isHeld: true });
  // Not awaited yet, because the payment can't get past the held request. The background time has
  // to end while that request is still open.
  const paying = pay(app);
  await app.until(() => app.sandbox.faults.heldCount());
  phone.endBackgroundTask();
  await paying;
  // Released only after the interrupted attempt has settled, so a late response can't complete it.
  // Later requests are then answered normally.
  app.sandbox.faults.release();
  return app;
}

/** Wakes the app. It learns of the lost connection before it is in front. */
async function comeBack() {
  phone.setSuspended(false);
  await wait(50);
  await act(async () => phone.setAppState('active'));
}

const SAVED_CARD = {
  button: 'payWithSavedCardButton',
  pay: sendSecurityCode,
  call: 'GET /order/next-available-timeslot',
};
const APPLE_PAY = { button: /Apple Pay/, pay: agreeToWalletSheet, call: 'POST /payment/apple-google-pay/init' };

test.each<Payment>([SAVED_CARD, APPLE_PAY, { ...APPLE_PAY, call: 'POST /gateway/api/v1.5/payments/key' }])(
  'a payment that iOS has cut off at "$call" goes on at the return, however short that is',
  async (payment) => {
    const app = await payUntilCutOff(payment);
    await comeBack();
    // Locks again straight after the return, before the order is placed, so the payment has to get
    // going in that short moment.
    phone.lock();
    await app.until(() => app.sandbox.orders.placed().length);
    await act(async () => phone.setAppState('active'));
    await app.idle();
    expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
  },
);

test.each<Payment>([SAVED_CARD, APPLE_PAY])(
  'if the customer returns hours after "$call" was cut off, nothing is ordered',
  async (payment) => {
    const app = await payUntilCutOff(payment);
    // The clock jumps while the app is still suspended, so the app sees the late hour from the
    // moment it wakes.
    app.setNow('2026-06-10T15:00:00-05:00');
    phone.toasts = [];
    await comeBack();
    // An empty stage means that the payment has been given up. Checking for orders earlier could
    // pass merely because the payment was still running.
    await app.until(({ payment: { stage } }) => !stage);
    await app.idle();
    expect(app.sandbox.orders.placed()).toEqual([]);
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    expect(phone.toasts).toMatchObject([{ text1: expect.stringMatching(/your order has not been placed/) }]);
  },
);

test('a payment that fails at first is retried while the phone is locked', async () => {
  const app = await openCheckoutToPay({ brand: 'ZAQ' });
  // The order below can be placed only if the payment asks the gateway again after this failure,
  // without the customer's help.
  app.sandbox.faults.add('POST /payment/apple-google-pay/init', { status: 500 });
  await app.press('Pay with Google Pay');
  await act(async () => phone.setAppState('background'));
  await agreeToWalletSheet(app);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

// The payment starts at 12:15:01. A return at 12:16 is 59 seconds later and still leads to an
// order, even if the request broke off. At 15:00 almost two and three quarter hours have passed,
// and nothing may be ordered.
test.each([
  { call: 'goes on', fault: {}, back: '12:16', orders: 1 },
  { call: 'is broken off', fault: { breakOff: 'after' }, back: '12:16', orders: 1 },
  { call: 'is broken off', fault: { breakOff: 'after' }, back: '15:00', orders: 0 },
] as const)('a card waits for its price, the call $call, and the customer is back at $back', async (sleep) => {
  const app = await openCheckoutToPay({ brand: 'ZAQ' });
  await app.press('payWithSavedCardButton');
  const form = hostedForm(app);
  // The clock moves after the form has opened but before it is submitted, and the submit then has
  // to wait for the price request held below.
  app.setNow('2026-06-10T12:15:01-05:00');
  app.sandbox.faults.add(TALLY, { isHeld: true, ...sleep.fault });
  const paying = form.submit();
  await app.until(() => app.sandbox.faults.heldCount());
  phone.setAppState('background');
  app.setNow(`2026-06-10T${sleep.back}:00-05:00`);
  phone.setAppState('active');
  app.sandbox.faults.release();
  await paying;
  expect(app.sandbox.orders.placed()).toHaveLength(sleep.orders);
});

test('a payment that fails while the phone is locked shows its error when the customer returns', async () => {
  const app = await openCheckoutToPay({});
  app.sandbox.faults.add('POST /payment/apple-google-pay/init', { status: 400 });
  await app.press('Pay with Google Pay');
  phone.toasts = [];

  await act(async () => phone.setAppState('background'));
  await agreeToWalletSheet(app);
  // Nobody would see a toast on a locked phone, so the error has to wait until the app is active.
  expect(phone.toasts).toEqual([]);

  await act(async () => phone.setAppState('active'));
  expect(phone.toasts).toMatchObject([{ type: 'error' }]);
});
