/*
 * Tests what becomes of an order that failed without a response once the customer pays again,
 * signs out or lets hours pass, and how the app tells an unknown response from a refusal.
 * `orderWithoutAnswer` leaves a burger in the bag and an order of unknown outcome; the tests then
 * change the bag, the clock or the sandbox's faults and press pay. The numbers of order and status
 * requests show whether the old order was settled before a new one was sent. Where the clock
 * moves, it moves after that first order, because the age of the pending order decides how an
 * unclear status counts.
 */
import { EPaymentType, fieldAt, payAtLocation, setFulfillmentTimeAction } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import {
  BURGER,
  eventsNamed,
  ORDER_STATUS_ROUTE,
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  pay,
  payWithoutAnswer,
  pressPayByCard,
  priceBag,
  SIDE,
  STATUS_POLLING_TIMEOUT_MS,
} from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { type App, startApp } from '../../../../testing/startApp';

/**
 * The wait between two status checks during a payment. The last test ends these waits by hand, so
 * the number has to match the app's.
 */
const STATUS_INTERVAL_MS = 10_000;

afterEach(() => jest.restoreAllMocks());

/**
 * `arrange` runs after the burger is added and before the payment, so its choices become part of
 * the order. `meanwhile` is handed to the payment itself.
 */
type Steps = { arrange?: (app: App) => unknown; meanwhile?: (app: App) => unknown };

/** Sends a member's order of a burger that fails without a response. `arrives`: true if it was placed nevertheless. */
async function orderWithoutAnswer(brand: App['brand'], arrives: boolean, { arrange, meanwhile }: Steps = {}) {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.add(BURGER[brand]);
  await arrange?.(app);
  await payWithoutAnswer(app, arrives, { meanwhile });
  return app;
}

describe.each(['Mervos', 'ZAQ', 'Nobix'] as const)('a pending order of %s', (brand) => {
  test.each([false, true])(
    'stays in the bag, and the next press places it once (the first attempt had arrived: %s)',
    async (arrives) => {
      const app = await orderWithoutAnswer(brand, arrives);
      expect(app.lines()).toHaveLength(1);
      expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);

      pressPayByCard(app, 'card-work', 2);
      const { data: order } = await orderOutcome(app);

      // Both requests have to carry the same id, even with another card. If the first had arrived,
      // the back end can tell by the id that the second is a repetition, so one order exists in
      // both cases.
      const [first, second] = app.sandbox
        .requests(ORDER_SUBMIT_ROUTE)
        .map(({ body }) => fieldAt(body, 'orderData', 'idempotentId'));
      expect(second).toBe(first);
      expect(app.sandbox.orders.placed()).toMatchObject([{ orderId: order?.orderId, total: order?.total }]);
      expect(app.lines()).toEqual([]);
      expect(app.getState().order.pending).toBeUndefined();
    },
  );
});

test('a pending order is found by the details with which it was sent, even if the customer has corrected them', async () => {
  const app = await orderWithoutAnswer('Mervos', true);
  await app.dispatch(app.endpoints.updateUserInfo.initiate({ payload: { lastName: 'Corrected' } })).unwrap();
  // The second order request breaks off before it arrives, so the order can be found only by its
  // status. The check must use the details stored with the pending order, since the profile now
  // has another last name.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { breakOff: 'before' });
  pressPayByCard(app, 'card-everyday', 2);

  const [placed] = app.sandbox.orders.placed();
  expect(await orderOutcome(app)).toMatchObject({ error: { data: { earlierOrderId: placed?.orderId } } });
  expect(app.lines()).toEqual([]);
});

test('if a pending order is found later, the in-store code of its deal is deleted', async () => {
  const offerCode = 'mervos-alex-set-price';
  const app = await orderWithoutAnswer('Mervos', true, {
    arrange({ redeem, dispatch, endpoints }) {
      redeem('set-price');
      return dispatch(endpoints.getOfferQrCode.initiate({ offerCode }));
    },
  });
  const runningCode = () => app.read(app.select.user.userRewards).instoreRedemptionOffer?.offerCode;
  // Without this check, the last one would also pass if the code had never been running.
  expect(runningCode()).toBe(offerCode);

  pressPayByCard(app, 'card-everyday', 2);
  await orderOutcome(app);
  expect(runningCode()).toBeUndefined();
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'a pending order of %s that is found later is reported, and its time isn’t used for the next order',
  async (brand) => {
    const chooseTime = ({ dispatch }: App) => dispatch(setFulfillmentTimeAction('2026-06-10T23:15:00.000Z'));
    const app = await orderWithoutAnswer(brand, true, { arrange: chooseTime });
    // Read the amounts before the side is added, because `priceBag` then prices both dishes. The
    // burger was the only dish, so the subtotal is also its price in the event.
    const { subTotal, tax } = app.read(app.select.tally.tallyOriginal);
    expect(eventsNamed('purchase')).toEqual([]);

    app.add(SIDE[brand]);
    await priceBag(app);
    pressPayByCard(app, 'card-everyday', 2);
    await orderOutcome(app);

    const [placed] = app.sandbox.orders.placed();
    expect(eventsNamed('purchase')).toMatchObject([
      { transaction_id: placed?.orderId, tax, items: [{ item_id: BURGER[brand], price: subTotal }] },
    ]);
    expect(app.getState().checkout.fulfillmentTime).toBe('ASAP');
  },
);

test('a pending order that is found later doesn’t change the time that was chosen for the next one', async () => {
  const app = await orderWithoutAnswer('Mervos', true);
  const time = '2026-06-10T23:15:00.000Z';
  // Here the time is chosen after the first order was sent, so it belongs to the next order and
  // must survive when the first is found. The test above chooses it before.
  app.dispatch(setFulfillmentTimeAction(time));
  app.add(SIDE.Mervos);
  await priceBag(app);
  pressPayByCard(app, 'card-everyday', 2);
  await orderOutcome(app);
  expect(app.lines()).toHaveLength(1);
  expect(app.getState().checkout.fulfillmentTime).toBe(time);
});

describe('a sign-out removes the dishes of a pending order from the bag, because nobody can check it any more', () => {
  const signOut = (app: App) => app.dispatch(app.endpoints.logout.initiate());

  test('if the outcome is unknown', async () => {
    const app = await orderWithoutAnswer('Mervos', true);
    app.add(SIDE.Mervos);
    await signOut(app);
    await app.settled();
    expect(app.lines()).toEqual([`201: 1 ${SIDE.Mervos}`]);
  });

  test('if the next order was about to be sent, and the pending one is found after the sign-out', async () => {
    const app = await orderWithoutAnswer('Mervos', true);
    app.add(SIDE.Mervos);
    await priceBag(app);
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { isHeld: true });
    pressPayByCard(app, 'card-everyday', 2);
    await app.until(() => app.sandbox.faults.heldCount());
    await signOut(app);
    app.sandbox.faults.release();
    await app.settled();
    expect(app.lines()).toEqual([`201: 1 ${SIDE.Mervos}`]);
  });

  test('if the order was to be sent again, but it was too late', async () => {
    const app = await orderWithoutAnswer('ZAQ', true);
    app.sandbox.faults.add('GET /order/next-available-timeslot', { isHeld: true });
    pressPayByCard(app, 'card-everyday', 2);
    await app.until(() => app.sandbox.faults.heldCount());
    await signOut(app);
    app.sandbox.faults.release();
    await app.settled();
    // The second request wasn't sent, but the first one may have arrived, so the burger still has
    // to go.
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);
    expect(app.lines()).toEqual([]);
  });

  test('but not if the order was still waiting for its token', async () => {
    const app = await startApp({ signedIn: true, restaurant: true });
    app.add(BURGER.Mervos);
    await priceBag(app);
    // After the keys change, the payment needs a new token before it can send the order, and that
    // request fails with 503. Since no order left the app, the burger can stay without the risk of
    // a double order.
    app.sandbox.accounts.changeKeys();
    app.sandbox.faults.add('POST /oidc/token', { status: 503, isHeld: true, times: 9 });
    pressPayByCard(app);
    await app.until(() => app.sandbox.faults.heldCount());
    await signOut(app);
    app.sandbox.faults.release();
    await app.settled();
    expect(app.lines()).toHaveLength(1);
  });

  test('if the outcome is still unknown after the sign-out', async () => {
    const app = await orderWithoutAnswer('Mervos', true, { meanwhile: signOut });
    await app.settled();
    expect(app.lines()).toEqual([]);
  });
});

describe('if a dish was added while an order is pending', () => {
  async function payForMore(app: App) {
    app.add(SIDE.Mervos);
    await priceBag(app);
    pressPayByCard(app, 'card-everyday', 2);
  }

  test('and that order was placed, only the new dish stays, and nothing else is charged', async () => {
    const app = await orderWithoutAnswer('Mervos', true);
    await payForMore(app);

    const [placed] = app.sandbox.orders.placed();
    expect(await orderOutcome(app)).toMatchObject({ error: { data: { earlierOrderId: placed?.orderId } } });
    // Only the first request was sent: the error with `earlierOrderId` takes the place of a second
    // order, and the side waits for another press.
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);
    expect(app.lines()).toEqual([`201: 1 ${SIDE.Mervos}`]);
    expect(app.read(app.select.order.list)).toMatchObject([{ orderId: placed?.orderId }]);
  });

  test('and the outcome can’t be found out yet, nothing is sent', async () => {
    const app = await orderWithoutAnswer('Mervos', false);
    // Hold the timer that limits the status checks, so that the test can end them once the app has
    // asked. The payment then fails, but keeps the order pending and both dishes in the bag.
    const stopAsking = holdTimers('Timeout', STATUS_POLLING_TIMEOUT_MS);
    await payForMore(app);
    await app.until(() => app.sandbox.requests(ORDER_STATUS_ROUTE).length > 1);
    await stopAsking();

    expect(await orderOutcome(app)).toMatchObject({ error: { status: 'FETCH_ERROR' } });
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);
    expect(app.lines()).toHaveLength(2);
    expect(app.getState().order.pending).toBeDefined();
  });

  test('and the outcome is unknown hours later, the whole bag is ordered, and the customer is told', async () => {
    const app = await orderWithoutAnswer('Mervos', false);
    // Four hours later, failing status checks no longer block the payment, and the pending order
    // is given up. Both dishes go into one order, which the two empty patterns count. The notice
    // is the last toast because its listener waits for the payment to end.
    app.setNow(Date.now() + 4 * 60 * 60_000);
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { status: 500, times: 99 });
    await payForMore(app);
    expect((await orderOutcome(app)).error).toBeUndefined();

    expect(app.sandbox.orders.placed()).toMatchObject([{ items: [{}, {}] }]);
    expect(app.getState().order.pending).toBeUndefined();
    const notice = /could not find out whether your earlier order was placed: 1 x Hearth Classic/;
    expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching(notice) });
  });

  test('and the pending order is a dinner for later, nothing is ordered until the dinner is long over', async () => {
    const dinner = Date.parse('2026-06-10T23:15:00.000Z');
    const app = await orderWithoutAnswer('Mervos', true, {
      arrange: ({ dispatch }) => dispatch(setFulfillmentTimeAction(new Date(dinner).toISOString())),
    });
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { status: 500, times: 99 });
    // The same four hours as above aren't enough here. The app starts at noon, so it is now 4 PM,
    // and the dinner at 23:15 UTC is at 6:15 PM local time, still to come.
    app.setNow(Date.now() + 4 * 60 * 60_000);
    const stopAsking = holdTimers('Timeout', STATUS_POLLING_TIMEOUT_MS);
    const asked = app.sandbox.requests(ORDER_STATUS_ROUTE).length;
    await payForMore(app);
    await app.until(() => app.sandbox.requests(ORDER_STATUS_ROUTE).length > asked);
    await stopAsking();
    expect(await orderOutcome(app)).toMatchObject({ error: { status: 'FETCH_ERROR' } });
    expect(app.sandbox.orders.placed()).toHaveLength(1);

    jest.restoreAllMocks();
    app.setNow(dinner + 4 * 60 * 60_000);
    app.dispatch(setFulfillmentTimeAction('ASAP'));
    await priceBag(app);
    pressPayByCard(app, 'card-everyday', 3);
    expect((await orderOutcome(app)).error).toBeUndefined();
    expect(app.sandbox.orders.placed()).toHaveLength(2);
  });

  test('and the check can’t be sent hours later, the order stays pending', async () => {
    const app = await orderWithoutAnswer('Mervos', true);
    app.setNow(Date.now() + 4 * 60 * 60_000);
    app.add(SIDE.Mervos);
    await priceBag(app);
    // Without a token, the status check itself can't be sent. That says nothing about the order,
    // so it stays pending even after four hours, unlike in the test above where the back end
    // answered with 500.
    app.sandbox.accounts.changeKeys();
    app.sandbox.faults.add('POST /oidc/token', { status: 503, times: 99 });
    pressPayByCard(app, 'card-everyday', 2);

    expect(await orderOutcome(app)).toMatchObject({ error: { isUnsent: true, isSignInUnconfirmed: true } });
    expect(app.getState().order.pending).toBeDefined();
  });

  test('and the order can no longer arrive, the whole bag is ordered, even if the back end’s response is unclear', async () => {
    const app = await orderWithoutAnswer('Mervos', false);
    app.sandbox.answers.setBare(true);
    // After three minutes the order counts as unable to arrive any more, so even a bare answer
    // settles it, and both dishes go into the new order.
    app.setNow(Date.now() + 3 * 60_000);
    await payForMore(app);
    await app.settled();

    expect(app.sandbox.orders.placed()).toMatchObject([{ items: [{}, {}] }]);
    expect(app.lines()).toEqual([]);
  });
});

test('if a declined payment has already checked the pending order, no order stays pending', async () => {
  const app = await orderWithoutAnswer('Mervos', false);
  const { pending } = app.getState().order;
  app.setNow(Date.now() + 3 * 60_000);
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { status: 400, body: { code: 'POS_FAILED', type: 'POS_FAILED' } });
  pay(app, async () => {
    // This check settles the pending order first, and the declined payment after it mustn't make
    // it pending again.
    if (pending) await app.dispatch(app.endpoints.checkPendingOrder.initiate(pending));
    return app.dispatch(payAtLocation({ paymentType: EPaymentType.PAY_AT_LOCATION, timestamp: 2 }));
  });

  expect(await orderOutcome(app)).toMatchObject({ error: { status: 400 } });
  expect(app.getState().order.pending).toBeUndefined();
});

describe('an unknown response doesn’t count as a rejection', () => {
  async function payFor(app: App, fault: Parameters<App['sandbox']['faults']['add']>[1]) {
    app.add(BURGER[app.brand]);
    await priceBag(app);
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, fault);
    pressPayByCard(app);
    return orderOutcome(app);
  }

  // The back end places the order, but the app gets an error as the response. Even a 400 with a
  // code and a type isn't taken as a refusal here, or the dishes would stay in the bag and could
  // be ordered twice.
  test.each([
    { brand: 'Mervos', status: 503, body: { code: 'SERVICE_UNAVAILABLE' } },
    { brand: 'ZAQ', status: 500, body: { type: 'LOYALTY_DOWN' } },
    { brand: 'Nobix', status: 429, body: { code: 'SLOW_DOWN', type: 'LIMIT' } },
    { brand: 'Mervos', status: 400, body: { code: 'POINTS_NOT_ADDED', type: 'VALIDATION' } },
  ] as const)('$brand finds the placed order after $status $body', async ({ brand, status, body }) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    const { data: order } = await payFor(app, { garbled: { status, body: JSON.stringify(body) } });
    expect(app.sandbox.orders.placed()).toMatchObject([{ orderId: order?.orderId }]);
    expect(app.lines()).toEqual([]);
  });

  // A 401 also ends the session.
  test.each([401, 403])('if the order was rejected with %i, its dishes stay in the bag', async (status) => {
    const app = await startApp({ signedIn: true, restaurant: true });
    expect(await payFor(app, { status, times: 2 })).toMatchObject({ error: { status } });
    expect(app.lines()).toHaveLength(1);
  });

  test.each([
    { status: 400, body: { code: 'NO_FRIES_TODAY', message: 'We are out of fries.' } },
    { status: 500, body: { type: 'AVS_MISMATCH', message: 'Wrong zip code.' } },
  ])(
    'if the order was rejected with $status and $body.message, the customer is told at once, and can order again',
    async (refusal) => {
      const app = await startApp({ signedIn: true, restaurant: true });
      const { status, body } = refusal;
      expect(await payFor(app, refusal)).toMatchObject({ error: { status, data: body } });
      // One status check is made even after a refusal. The count is still 1 after the next order,
      // which shows that the refusal left no pending order behind.
      expect(app.sandbox.requests(ORDER_STATUS_ROUTE)).toHaveLength(1);

      app.add(SIDE.Mervos);
      await priceBag(app);
      pressPayByCard(app, 'card-everyday', 2);
      expect((await orderOutcome(app)).error).toBeUndefined();
      expect(app.sandbox.requests(ORDER_STATUS_ROUTE)).toHaveLength(1);
    },
  );
});

// `questions` counts the status checks until the next order goes out. A plain 404 after one minute
// isn't believed, since the order could still arrive, but after three minutes one answer is
// enough. The text "false" counts as no. A status without `isOrderExists` decides nothing even
// late, so a second check is needed.
test.each([
  { answer: 'a plain 404 soon', minutesLater: 1, fault: { status: 404, body: { code: 'NOT_FOUND' } }, questions: 2 },
  { answer: 'a plain 404 late', minutesLater: 3, fault: { status: 404, body: { code: 'NOT_FOUND' } }, questions: 1 },
  { answer: 'an empty record late', minutesLater: 3, fault: { status: 200, body: {} }, questions: 1 },
  {
    answer: '"false" as a text',
    minutesLater: 3,
    fault: { status: 200, body: { isOrderExists: 'false', orderStatus: 'PAID' } },
    questions: 1,
  },
  {
    answer: 'a status, and no word on whether it exists',
    minutesLater: 3,
    fault: { status: 200, body: { orderStatus: 'PAID' } },
    questions: 2,
  },
])('if the status of the pending order is $answer, the next order is sent after check $questions', async (row) => {
  const app = await orderWithoutAnswer('Mervos', false);
  app.setNow(Date.now() + row.minutesLater * 60_000);
  app.add(SIDE.Mervos);
  await priceBag(app);
  const asked = app.sandbox.requests(ORDER_STATUS_ROUTE).length;
  // The row's answer comes first, and the clear "no order" is for the check after it, if there is
  // one.
  app.sandbox.faults.add(ORDER_STATUS_ROUTE, row.fault);
  app.sandbox.faults.add(ORDER_STATUS_ROUTE, { status: 200, body: { isOrderExists: false, orderStatus: 'CANCELLED' } });

  const askAgain = holdTimers('Timeout', STATUS_INTERVAL_MS);
  pressPayByCard(app, 'card-everyday', 2);
  // Each look at the sandbox also ends the waits between checks that are held by then, so the test
  // doesn't have to sit through the ten seconds.
  await app.until(() => {
    void askAgain();
    return app.sandbox.orders.placed().length;
  });
  await app.settled();
  expect(app.sandbox.requests(ORDER_STATUS_ROUTE)).toHaveLength(asked + row.questions);
  expect(app.lines()).toEqual([]);
});
