/*
 * Checks what checkout does when the price changes, or can't be loaded, while the customer is
 * already there. Each test opens checkout against a sandbox server, then moves the clock or
 * changes the sandbox's prices, offers or settings, and finally looks at the route, the messages,
 * the requests or the submitted payments. A new quarter of an hour makes the app ask for a new
 * price, which is why many tests jump from 12:00:00 to 12:15:01. Faults have to be added before
 * the step that sends the request, because `timePasses` returns only when the app is idle.
 */
import { fieldAt } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Brand } from '../../../../../testing/setBuild';
import { applyPromoCode, BURGER, typeGuestDetails } from '../../../../testing/checkout';
import { shownTotals, TALLY, textOf } from '../../../../testing/openCheckout';
import {
  agreeToWalletSheet,
  hostedForm,
  openCheckoutToPay,
  submittedPayments,
  VISA,
} from '../../../../testing/payments';
import type { App } from '../../../../testing/startApp';
import { getMenuQueryArgs } from '../../../store/listeners/menu/loading';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';

type Visitor = Awaited<ReturnType<typeof openCheckoutToPay>>;

const before = ({ flags }: Awaited<ReturnType<typeof startSandbox>>) =>
  flags.setRemoteConfig({ showVisaAnimation: false });

/** Also changes the state, so that the screens read the clock at once, and not only at the next minute. */
async function timePasses({ setNow, dispatch, slices, idle }: Visitor, time: string) {
  // The offset is part of the time, so the moment doesn't depend on the time zone of the machine:
  // 12:15:01 is 17:15:01 in UTC.
  setNow(`2026-06-10T${time}-05:00`);
  // The time doubles as the value, so a second call with a later time changes the state again.
  await act(async () => void dispatch(slices.bag.actions.checkoutInputChange({ name: 'instructions', value: time })));
  await idle();
}

/**
 * `visit` is spread last, so a test that passes its own `before` replaces the shared one and runs
 * without its remote setting.
 */
const openAt = (time: string, visit: Parameters<typeof openCheckoutToPay>[0]) =>
  openCheckoutToPay({ before, now: `2026-06-10T${time}-05:00`, ...visit });

test('after "Try again", checkout shows that it is busy', async () => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  // Makes the pricing call of the new quarter fail, which brings up "Try again".
  app.sandbox.faults.add(TALLY, { status: 500 });
  await timePasses(app, '12:15:01');
  // Holds the second call open. An immediate answer could remove the progress bar before the test
  // looks for it, so the test waits until the sandbox really holds a request.
  app.sandbox.faults.add(TALLY, { isHeld: true });
  await app.user.press(screen.getByText(/try again/i));
  await app.until(() => app.sandbox.faults.heldCount());
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  app.sandbox.faults.release();
  await app.idle();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a hidden checkout requests no price until the customer returns', async () => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  await act(async () => phone.setAppState('background'));
  await timePasses(app, '12:15:01');
  // The one request is from opening checkout. The clock has passed the quarter, but the app is in
  // the background.
  expect(app.sandbox.requests(TALLY)).toHaveLength(1);

  await act(async () => phone.setAppState('active'));
  await app.idle();
  expect(app.sandbox.requests(TALLY)).toHaveLength(2);
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
});

test('"More Options" stays open while a new quarter of an hour brings a new price', async () => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  await app.press('More Options');
  await timePasses(app, '12:15:01');

  // The second request proves that the new quarter was noticed. Without this check, the modal
  // could stay open simply because nothing had happened.
  expect(app.sandbox.requests(TALLY)).toHaveLength(2);
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
  expect(app.currentRoute()?.name).toBe('MORE_OPTIONS_MODAL');
});

test('gift cards stay applied over two quarters of an hour, one of them in their form, and pay their part', async () => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
  const form = hostedForm(app);
  // The first quarter ends while the gift card form is open, the second after the card has been
  // applied. The card has to survive both.
  await timePasses(app, '12:15:01');
  await form.submit('6006490000000005', { pin: '12341234' });
  await timePasses(app, '12:30:01');
  await app.press('Add another payment method');
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);

  // The outer array has one entry for each submission. `toMatchObject` also compares the lengths
  // of arrays, so a second submission or a third payment would fail here.
  expect(submittedPayments(app)).toMatchObject([[{ type: 'GIFT_CARD', amount: 5 }, { type: 'GOOGLE_PAY' }]]);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test.each([
  { brand: 'Mervos', when: 'after the new price came', isNoticed: true },
  { brand: 'ZAQ', when: 'after the new price came', isNoticed: true },
  { brand: 'ZAQ', when: 'before the app has noticed the new quarter', isNoticed: false },
] as const)('$brand: a card typed over a quarter of an hour is charged, sent $when', async ({ brand, isNoticed }) => {
  const app = await openAt('12:00:00', { brand, signedIn: false });
  act(() => typeGuestDetails(app));
  const { Total } = shownTotals();
  await app.press(/^Pay with Credit/i);
  const form = hostedForm(app);
  await app.fill("Cardholder's First Name", 'Kim');
  await app.fill("Cardholder's Last Name", 'Lee');
  // `timePasses` also changes the state, so the app notices the new quarter. `setNow` alone moves
  // the clock under an app that still shows the old quarter, and the submit is the first thing to
  // run into it.
  if (isNoticed) await timePasses(app, '12:15:01');
  else app.setNow('2026-06-10T12:15:01-05:00');
  await form.submit(VISA);

  expect(app.currentRoute()?.name).toBe('ORDER_DETAILS');
  // The default keeps the destructuring from throwing if nothing was submitted, so the test fails
  // at the comparison of the amounts instead.
  const [[payment] = []] = submittedPayments(app);
  expect(inDollars(Number(fieldAt(payment, 'amount')))).toBe(Total);
});

// `fullQuarters` follows from the time that the toast should name. Seven full slots from 12:15 end
// with 13:45, so 2:00 PM is the next free one. With 47, the last full slot is 23:45, and the next
// is midnight of the following day.
test.each([
  ['after the app has noticed', '2:00 PM', 7, true],
  ['just before', '2:00 PM', 7, false],
  ['just before', 'tomorrow at 12:00 AM', 47, false],
])('a card is not charged, sent %s, for an order that is ready at %s', async (_, ready, fullQuarters, isNoticed) => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
  await hostedForm(app).submit('6006490000000005', { pin: '12341234' });
  await app.press('Add another payment method');
  await app.press('Add Credit Card');
  const form = hostedForm(app);
  // The slots are filled only once the card form is open, so the order's time is lost while the
  // customer is paying.
  const first = Date.parse('2026-06-10T12:15:00-05:00');
  for (let quarter = 0; quarter < fullQuarters; quarter++) {
    app.sandbox.timeSlots.fill(new Date(first + quarter * 15 * 60_000).toISOString());
  }
  // In the noticed case nothing is submitted: the passing of time alone has to lead back to
  // checkout.
  if (isNoticed) await timePasses(app, '12:15:01');
  else {
    app.setNow('2026-06-10T12:15:01-05:00');
    await form.submit();
  }

  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringContaining(`before ${ready} now`) });
  // The gift card was applied before, so this also checks that no order went out with it alone.
  expect(app.sandbox.orders.placed()).toEqual([]);
});

/**
 * `from` and `to` lie on either side of the moment when the price goes up, and `arrange` prepares
 * a bag that this change affects.
 */
type Rise = { brand: Brand; from: string; to: string; arrange: (app: App) => unknown };
/**
 * `satisfies` checks the entries but keeps their exact keys, which the type in `describe.each`
 * relies on.
 */
const RISES = {
  'Nobix’ half-price drinks end': {
    brand: 'Nobix',
    from: '15:57:00',
    to: '16:01:00',
    arrange: ({ add }) => add('blue-comet-slush-medium'),
  },
  'Mervos’s happy hour ends': {
    brand: 'Mervos',
    from: '16:40:00',
    to: '17:01:00',
    arrange: ({ add }) => add('mini-pork'),
  },
  'Mervos’s deal ends': {
    brand: 'Mervos',
    from: '12:00:00',
    to: '12:15:01',
    // The deal has to be redeemed first and then gets its end. 17:10 in UTC is 12:10 at the offset
    // of the tests, so it falls between `from` and `to`.
    arrange({ redeem, sandbox }) {
      redeem('set-price');
      sandbox.offers.change('MERVOS', 'alex@example.com', 'set-price', { endDateTime: '2026-06-10T17:10:00Z' });
    },
  },
} satisfies Record<string, Rise>;

describe.each(Object.keys(RISES) as (keyof typeof RISES)[])('%s', (what) => {
  // What is left in `visit` is the brand and `arrange`, which `openAt` passes on as they are.
  const { from, to, ...visit } = RISES[what];

  // `undefined` means that the customer stays in checkout; the pattern finds a button that leads
  // on to a payment.
  test.each([undefined, /new card|Gift Card/])(
    'and the customer is told the new total before paying it, after a press on %s',
    async (button) => {
      const app = await openAt(from, visit);
      const { Total } = shownTotals();
      if (button) await app.press(button);
      await timePasses(app, to);

      // Read before going back, so that it can be compared with the total that checkout shows
      // afterwards.
      const notice = textOf(screen.getByText(/It now comes to/));
      await app.goBack();
      // One step back from the notice has to reach checkout, so no payment form with the old total
      // may be left in between.
      expect(app.currentRoute()?.name).toBe('CHECKOUT');
      expect(shownTotals().Total).not.toBe(Total);
      expect(notice).toContain(shownTotals().Total);
    },
  );
});

test('ZAQ tells the customer that a better offer replaces their code before a typed card pays', async () => {
  const app = await openAt('12:00:00', {
    brand: 'ZAQ',
    // Starts without offers, so that the typed code is the discount in use until the sandbox adds
    // a better one.
    before: ({ offers }) => offers.set('ZAQ', 'alex@example.com', []),
    arrange: (started) => applyPromoCode(started, 'SAVE10'),
  });
  await app.press(/^Pay with Everyday/);
  // The offer is added while the card form is open, and the app learns of it with the next price.
  // The form then has to close, because the customer hasn't seen this discount yet.
  app.sandbox.offers.set('ZAQ', 'alex@example.com', ['set-price']);
  await timePasses(app, '12:15:01');
  expect(app.currentRoute()?.name).not.toBe('PAYMENT_MODAL');
  expect(screen.getByText(/better/i)).toBeOnTheScreen();
});

test('a card form stays open when the happy hour begins, and the lower price is charged', async () => {
  const app = await openAt('13:40:00', { arrange: ({ add }) => add('mini-pork') });
  const { Total = '' } = shownTotals();
  await app.press(/^Pay with Everyday/);
  const form = hostedForm(app);
  await timePasses(app, '14:01:00');
  // Unlike a rise, a lower price needs no consent, so the form stays.
  expect(app.currentRoute()?.name).toBe('PAYMENT_MODAL');
  await form.submit();

  const [[payment] = []] = submittedPayments(app);
  // `slice(1)` removes the dollar sign, without which `Number` would give `NaN`: "$12.50" becomes
  // 12.5.
  expect(Number(fieldAt(payment, 'amount'))).toBeLessThan(Number(Total.slice(1)));
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test('a card form waits out a lost connection, and its card is charged once there is a price', async () => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  await app.press(/^Pay with Everyday/);
  const form = hostedForm(app);
  app.sandbox.faults.add(TALLY, { breakOff: 'before' });
  await timePasses(app, '12:15:01');
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(false);
  expect(app.currentRoute()?.name).toBe('PAYMENT_MODAL');

  // There is still no current price at this point. The submit must nevertheless end in one order,
  // neither refused nor sent twice.
  await form.submit();
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test('a gift card that covers only a part does not pay alone after a lost connection', async () => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
  await hostedForm(app).submit('6006490000000005', { pin: '12341234' });
  // Remembered from before the connection breaks. If the missing price counted as 0, the remaining
  // balance would change and the gift card would seem to cover the order.
  const remaining = textOf(screen.getByTestId('Remaining Balance'));
  app.sandbox.faults.add(TALLY, { breakOff: 'before' });
  await timePasses(app, '12:15:01');

  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(false);
  expect(textOf(screen.getByTestId('Remaining Balance'))).toBe(remaining);
  expect(screen.getByTestId('Pay With Gift Card')).toBeDisabled();
});

test('Google Pay pays what a gift card leaves, even after a failed pricing call', async () => {
  const app = await openAt('12:00:00', { brand: 'ZAQ' });
  await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
  await hostedForm(app).submit('6006490000000005', { pin: '12341234' });
  await app.press('Add another payment method');
  app.sandbox.faults.add(TALLY, { status: 500 });
  await timePasses(app, '12:15:01');
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(false);

  await app.press('Pay with Google Pay');
  // The first press finds no current price, so it only leads to a request to pay again. The wallet
  // sheet is confirmed after the second press.
  expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching(/pay again/) });
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);
  expect(submittedPayments(app)).toMatchObject([[{ type: 'GIFT_CARD', amount: 5 }, { type: 'GOOGLE_PAY' }]]);
});

test.each([
  { option: '$50', reloaded: 50 },
  // An empty field stands for the amount that the gift card lacks. This amount has fallen with the price.
  { option: /^tipTextField/, reloaded: 8.01 },
])('when the price falls, a reload by $option takes $$reloaded', async ({ option, reloaded }) => {
  const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
  await app.press('payWithGiftCard');
  await app.press('Reload Gift Card');
  await app.press(option);
  const total = app.read(app.select.tally.totalAmount);
  app.sandbox.catalog.setPrice(BURGER.Nobix, 4.99);
  // A price changed in the sandbox reaches the app only with a new menu, so the test loads it
  // again by hand.
  const reload = app.endpoints.getMenuData.initiate(getMenuQueryArgs('3001'), REFETCH_ONCE);
  await act(async () => void (await app.dispatch(reload)));
  await app.idle();

  expect(app.currentRoute()?.name).toBe('RELOAD_GIFT_CARD');
  // Makes sure that the price really fell before the press, or the case with $50 would prove
  // nothing.
  expect(app.read(app.select.tally.totalAmount)).toBeLessThan(total);
  await app.press('placeOrderButton');
  expect(app.sandbox.requests('POST /gift-card/reload')).toMatchObject([
    { body: { payments: [{ amount: reloaded }] } },
  ]);
});

test('the amount that was typed for a reload still shows after Google Pay has waited for a new price', async () => {
  const app = await openCheckoutToPay({ brand: 'Nobix', burgers: 6 });
  for (const control of ['payWithGiftCard', 'Reload Gift Card', /^tipTextField/]) await app.press(control);
  fireEvent.changeText(screen.getByTestId(/^customTipInput/), '35');
  // Added before the menu is loaded again, so that the pricing call caused by the new menu fails
  // and Google Pay has to wait.
  app.sandbox.faults.add(TALLY, { status: 500 });
  app.sandbox.catalog.setPrice(BURGER.Nobix, 4.99);
  const reload = app.endpoints.getMenuData.initiate(getMenuQueryArgs('3001'), REFETCH_ONCE);
  await act(async () => void (await app.dispatch(reload)));
  await app.idle();

  await app.press('Pay with Google Pay');
  expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching(/pay again/) });
  // The field and the store are checked separately, because the text could survive while the
  // chosen amount is reset, or the other way round.
  expect(screen.getByTestId(/^customTipInput/)).toHaveProp('value', '35');
  expect(app.read(app.select.checkout.selectedReloadAmount)).toMatchObject({ amount: 35 });
});

test('a gift card whose balance nobody knows does not pay an order that has become free', async () => {
  const app = await openCheckoutToPay({
    brand: 'Nobix',
    // Repeated often enough that loading the cards again doesn't bring the balance back.
    before: ({ faults }) => faults.add('GET /wallet/cards', { nullMember: 'balance', times: 99 }),
  });
  await app.press('payWithGiftCard');
  app.sandbox.catalog.setPrice(BURGER.Nobix, 0);
  const reload = app.endpoints.getMenuData.initiate(getMenuQueryArgs('3001'), REFETCH_ONCE);
  await act(async () => void (await app.dispatch(reload)));
  await app.idle();

  expect(app.currentRoute()?.name).toBe('USE_GIFT_CARD_MODAL');
  // With a total of 0, a balance wrongly taken as 0 would cover the order. The disabled button
  // therefore shows that unknown is kept apart from 0.
  expect(app.read(app.select.tally.totalAmount)).toBe(0);
  expect(screen.getByTestId('payWithGiftCardButton')).toBeDisabled();
});

describe.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s stops all online orders', (brand) => {
  test.each([
    ['in checkout', undefined],
    ['in the card form', /new card|Everyday|Credit/],
  ])('while somebody is %s: nothing can be paid, and checkout says why', async (_, button) => {
    // One brand is tested as a guest, who has to fill in contact details; the others are signed
    // in.
    const app = await openAt('12:00:00', { brand, signedIn: brand !== 'Nobix' });
    if (brand === 'Nobix') act(() => typeGuestDetails(app));
    if (button) await app.press(button);
    app.sandbox.appVersion.setConfig({ enableOA: false });
    // The stop arrives with the app version call. `forceRefetch` is needed because a cached answer
    // would still allow orders.
    const refresh = app.endpoints.getAppVersion.initiate(
      { platform: 'android', version: '5.2.0' },
      { forceRefetch: true },
    );
    await act(async () => void (await app.dispatch(refresh)));
    await app.idle();

    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    expect(screen.getAllByText(/^Online ordering is temporarily unavailable at all locations/)).toHaveLength(2);
    // `getAllByRole` throws if it finds no button, so the loop can't pass without having checked
    // one.
    for (const payButton of screen.getAllByRole('button', { name: /^pay/i })) expect(payButton).toBeDisabled();
  });
});
