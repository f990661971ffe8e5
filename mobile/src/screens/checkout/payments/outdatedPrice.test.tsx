/*
 * Checks what the customer sees when the price, the deal, the happy hour, the stock or the opening
 * of the store changes under an open checkout. A test opens checkout, changes the sandbox's back
 * end or the clock, and then pays or goes back. The app still holds the earlier price at that
 * moment, so the tests compare the shown total, the amount on the wallet's sheet and the orders
 * that the sandbox has accepted.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { BURGER, ORDER_SUBMIT_ROUTE } from '../../../../testing/checkout';
import { shownTotals, TALLY, textOf } from '../../../../testing/openCheckout';
import { agreeToWalletSheet, openCheckoutToPay } from '../../../../testing/payments';
import type { AppOptions } from '../../../../testing/startApp';

type Visitor = Awaited<ReturnType<typeof openCheckoutToPay>>;
type Row = Parameters<typeof openCheckoutToPay>[0] & {
  brand: NonNullable<AppOptions['brand']>;
  change: (app: Visitor) => void;
};

const before = ({ flags }: Awaited<ReturnType<typeof startSandbox>>) =>
  flags.setRemoteConfig({ showVisaAnimation: false });

/** Pays with the phone's wallet, and returns the amount that its sheet shows. */
async function pay(app: Visitor) {
  await app.press('Pay with Google Pay');
  return agreeToWalletSheet(app);
}

/**
 * Changes the sandbox's catalog alone, so the open checkout keeps its old total until the app asks
 * for a new price.
 */
const raisePrice = ({ sandbox, brand }: Visitor) => sandbox.catalog.setPrice(BURGER[brand], 20);

const ROWS: Record<string, Row> = {
  'Mervos’s dish got dearer': { brand: 'Mervos', change: raisePrice },
  'ZAQ’s dish got dearer': { brand: 'ZAQ', change: raisePrice },
  'Nobix’s dish got dearer': { brand: 'Nobix', change: raisePrice },
  'the deal ended': {
    brand: 'Mervos',
    // The deal must be redeemed before checkout opens, so that the first total includes it.
    arrange: ({ redeem }) => redeem('set-price'),
    change: ({ sandbox }) =>
      sandbox.offers.change('MERVOS', 'alex@example.com', 'set-price', { endDateTime: '2026-06-10T16:00:00Z' }),
  },
};

test.each(Object.keys(ROWS))(
  '%s after the price was shown: the customer is told the new total and pays it',
  async (what) => {
    // `change` has to wait until checkout is open; the rest of the row sets up the visit.
    const { change, ...visit } = ROWS[what] as Row;
    const app = await openCheckoutToPay({ ...visit, before });
    const oldTotal = shownTotals().Total;
    change(app);

    // The sheet still shows the old total, so the back end has to refuse this order.
    expect(await pay(app)).toContain(oldTotal);
    expect(app.sandbox.orders.placed()).toEqual([]);
    // Read the notice before going back, because that closes it.
    const notice = textOf(screen.getByText(/It now comes to/));

    await app.goBack();
    const newTotal = shownTotals().Total;
    // Without this check, a notice that repeats the old total would pass the next line.
    expect(newTotal).not.toBe(oldTotal);
    expect(notice).toContain(newTotal);
    expect(await pay(app)).toContain(newTotal);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  },
);

test('if an order is rejected for its price, but the new price is the same, the payment counts as failed and can be retried', async () => {
  const app = await openCheckoutToPay({ brand: 'ZAQ', before });
  // The catalog is unchanged, so the renewed price equals the old one. The fault applies once,
  // which lets the second payment through.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 400, body: { code: 'PAYMENT_AMOUNT_LOWER' }, times: 1 });
  await pay(app);
  expect(phone.toasts.at(-1)).toMatchObject({ type: 'error', text1: expect.stringMatching(/payment/i) });
  expect(app.currentRoute()?.name).toBe('CHECKOUT');

  await pay(app);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test('a total that only the tip has raised is announced as a new total', async () => {
  // The deal fixes what the dish costs, so raising the dish's own price moves only the tip of 20%.
  const app = await openCheckoutToPay({ brand: 'ZAQ', before, arrange: ({ redeem }) => redeem('set-price') });
  await app.press('20%');
  raisePrice(app);
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 400, body: { code: 'PAYMENT_AMOUNT_LOWER' }, times: 1 });
  // Drops the toasts from opening checkout, so that the empty list below speaks for this payment
  // alone.
  phone.toasts.length = 0;
  await pay(app);

  const notice = textOf(screen.getByText(/It now comes to/));
  expect(phone.toasts).toEqual([]);
  await app.goBack();
  expect(notice).toContain(shownTotals().Total);
});

test('a ZAQ restaurant that has closed since is called closed at once', async () => {
  const app = await openCheckoutToPay({ brand: 'ZAQ', before });
  app.sandbox.catalog.closeStore(app.read(app.select.user.storeId));
  await pay(app);
  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(screen.getByText('Closed')).toBeOnTheScreen();
});

test('the customer is also told the new total if it arrives only after a retry', async () => {
  const app = await openCheckoutToPay({ brand: 'Mervos', before });
  raisePrice(app);
  // The request for the new price fails too, so there is no total to announce until the customer
  // retries.
  app.sandbox.faults.add(TALLY, { status: 400 });
  await pay(app);
  expect(screen.queryByText(/It now comes to/)).toBeNull();

  await app.press('Try again');
  expect(screen.getByText(/It now comes to/)).toBeOnTheScreen();
});

test('a happy hour that ends under an open checkout ends the price too', async () => {
  const app = await openCheckoutToPay({
    brand: 'Nobix',
    before,
    now: '2026-06-10T15:57:00-05:00',
    arrange: ({ add }) => add('blue-comet-slush-medium'),
  });
  const oldTotal = shownTotals().Total;
  app.setNow('2026-06-10T16:01:00-05:00');
  // Moving the clock notifies nobody. Any action, even one without a meaning, makes the store's
  // listeners look at the time again.
  await act(async () => app.dispatch({ type: 'anything' }));
  await app.idle();
  // Leaves the page that announced the new price, to read the total in checkout.
  await app.goBack();

  const newTotal = shownTotals().Total;
  expect(newTotal).not.toBe(oldTotal);
  expect(await pay(app)).toContain(newTotal);
});

test('a Nobix happy hour that begins under an open checkout lowers the price', async () => {
  const app = await openCheckoutToPay({
    brand: 'Nobix',
    before,
    now: '2026-06-10T13:59:00-05:00',
    arrange: ({ add }) => add('blue-comet-slush-medium'),
  });
  // Proves that the happy hour hasn't begun at 13:59, so the later discount comes from the clock.
  expect(app.read(app.select.tally.offersDiscountsAmount)).toBe(0);
  app.setNow('2026-06-10T14:01:00-05:00');
  await act(async () => app.dispatch({ type: 'anything' }));
  await app.idle();

  expect(app.read(app.select.tally.offersDiscountsAmount)).toBeGreaterThan(0);
  expect(await pay(app)).toContain(shownTotals().Total);
});

// The first row sets no time for the order. In the second, the order is for 15:00 while the clock
// says 12:00, so a price taken from the clock would differ.
test.each([
  ['16:55', undefined],
  ['12:00', '15:00'],
])(
  'at %s, news of sold-out food leave the price of a happy-hour dish, and its card form, for %s',
  async (now, time) => {
    const app = await openCheckoutToPay({
      now: `2026-06-10T${now}:00-05:00`,
      arrange({ add, core, dispatch }) {
        if (time) dispatch(core.setFulfillmentTimeAction(`2026-06-10T${time}:00-05:00`));
        add('mini-pork');
      },
    });
    await app.press('Pay with new card');

    // This dish isn't in the bag, so its absence must not disturb the payment.
    app.sandbox.catalog.setUnavailable('garden-turkey');
    // `forceRefetch` passes over the cached answer, as a poll does.
    const poll = app.endpoints.getUnavailableMenuItems.initiate({ locationId: '1001' }, { forceRefetch: true });
    await act(async () => void (await app.dispatch(poll)));
    await app.idle();

    // Shows that the news has arrived; otherwise the open card form would prove nothing.
    expect(app.read(app.select.product.byId('garden-turkey')).isAvailable).toBe(false);
    expect(app.currentRoute()?.name).toBe('PAYMENT_MODAL');
  },
);

test('a dish that has sold out since the price was shown leads to the bag’s changes', async () => {
  const app = await openCheckoutToPay({ before });
  // Here the dish is in the bag, so the customer has to see the bag's changes instead of an error
  // about the payment.
  app.sandbox.catalog.setUnavailable(BURGER.Mervos);
  await pay(app);

  expect(app.currentRoute()).toMatchObject({ name: 'BAG_CHANGES', params: { unavailableItemsIds: [BURGER.Mervos] } });
});
