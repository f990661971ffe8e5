/*
 * Runs the app against a sandbox back end to test how an order with an unknown outcome gets
 * settled. The tests make the order request hang or fail, then relaunch the app, refresh the
 * orders, pay again or sign out, and read the bag, the order list, the toasts and the requests
 * that arrived. The order of the steps matters: faults and timer holds have to be set before the
 * request or the pause that they are meant for.
 */
import { setFulfillmentTimeAction } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import {
  BURGER,
  eventsNamed,
  ORDER_STATUS_ROUTE,
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  payWithoutAnswer,
  pressPayByCard,
  priceBag,
  SIDE,
} from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { killApp } from '../../../../testing/killApp';
import { type App, relaunch, startApp } from '../../../../testing/startApp';

const NO_ORDER = { status: 200, body: { isOrderExists: false, orderStatus: 'CANCELLED' } };

afterEach(() => jest.restoreAllMocks());

/**
 * Must equal the constant of the same name in `pendingOrder.ts`. The schedule there multiplies it
 * by 1 to 1.5, so the first pause lasts 20 to 30 seconds.
 */
const SHORTEST_PAUSE_MS = 20_000;

/** Holds the pause between two checks of the pending order. The pause has a random part. */
const holdPauses = (length: number) => holdTimers('Timeout', length, 1.5 * length);

type Fault = Parameters<App['sandbox']['faults']['add']>[1];

async function readyToPay(brand: App['brand'] = 'Mervos') {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.add(BURGER[brand]);
  await priceBag(app);
  return app;
}

/** With the state that was stored while the back end processed the order. */
async function killWhilePaying(app: App, fault: Fault = {}) {
  // The order request hangs until `faults.release()`, so the app is killed without knowing the
  // outcome. `fault` decides what happens to the request afterwards.
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { ...fault, isHeld: true });
  pressPayByCard(app);
  // Wait for the request to arrive, or the app could be killed before it has sent the order.
  await app.until(() => app.sandbox.requests(ORDER_SUBMIT_ROUTE).length);
  await killApp(app);
  const run = await relaunch(app.brand);
  run.dispatch(run.core.getFirebaseConfig());
  return run;
}

describe('after the app was killed during a payment', () => {
  test.each(['Mervos', 'Nobix'] as const)('%s lists the placed order and empties the bag', async (brand) => {
    const app = await readyToPay(brand);
    const total = app.read(app.select.tally.totalAmount);

    const { read, select, settled, getState } = await killWhilePaying(app);
    expect([...phone.files.values()].join()).not.toContain('card-everyday');
    app.sandbox.faults.release();
    await settled();

    const [placed] = app.sandbox.orders.placed();
    expect(read(select.order.list)).toMatchObject([{ orderId: placed?.orderId, total, storeData: {} }]);
    expect(read(select.bag.items)).toEqual([]);
    expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching(/^Your order has been placed: 1 x /) });
    expect(getState().order.pending).toBeUndefined();
  });

  test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
    '%s reports the purchase, and does not keep the scheduled time for the next order',
    async (brand) => {
      const app = await startApp({ brand, signedIn: true, restaurant: true });
      app.add(BURGER[brand]);
      app.dispatch(setFulfillmentTimeAction('2026-06-10T23:15:00.000Z'));
      await priceBag(app);
      const { getState, settled } = await killWhilePaying(app);
      // The time survives the restart, which proves that the later `ASAP` comes from settling the
      // order and not from a lost state.
      expect(getState().checkout.fulfillmentTime).toBe('2026-06-10T23:15:00.000Z');
      app.sandbox.faults.release();
      await settled();

      const [placed] = app.sandbox.orders.placed();
      const items = [{ item_id: BURGER[brand] }];
      expect(eventsNamed('purchase')).toMatchObject([{ transaction_id: placed?.orderId, tax: placed?.tax, items }]);
      expect(getState().checkout.fulfillmentTime).toBe('ASAP');
    },
  );

  test('the bag stays if no order was placed, and the next order waits until that is known', async () => {
    const app = await readyToPay();
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { ...NO_ORDER, isHeld: true, times: 2 });
    const again = { ...app, ...(await killWhilePaying(app, { status: 500 })) };
    await again.dispatch(again.endpoints.postTally.initiate({}));

    pressPayByCard(again);
    // The three are the first order request, the status check after the restart and the status
    // check of the new payment. No second order request has arrived, so the payment is waiting for
    // the outcome.
    await again.until(() => app.sandbox.faults.heldCount() === 3);
    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);

    app.sandbox.faults.release();
    await again.settled();
    expect(app.sandbox.orders.placed()).toHaveLength(1);
    expect(again.getState().order.pending).toBeUndefined();
  });

  // The order is placed at noon, so the rows find it after 4 minutes, after an hour and on the
  // next day. Of these, only the first gets a message without a time.
  test.each([
    ['Mervos', '2026-06-10T12:04:00-05:00', /^Your order has been placed: 1 x /],
    ['ZAQ', '2026-06-10T13:00:00-05:00', /^Your order was placed today at 12:00 PM: 1 x /],
    ['Nobix', '2026-06-11T08:00:00-05:00', /^Your order was placed yesterday at 12:00 PM: 1 x /],
  ] as const)('%s, found at %s: the message tells when the order was placed', async (brand, now, message) => {
    const app = await readyToPay(brand);
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { breakOff: 'before', times: 99 });
    // Set the hold before the relaunch, because the first check starts right after it, and its
    // failure starts the pause.
    const askAgain = holdPauses(SHORTEST_PAUSE_MS);
    const { settled } = await killWhilePaying(app);
    app.sandbox.faults.release();
    await settled();
    app.setNow(now);
    app.sandbox.faults.clear();
    await askAgain();
    await settled();
    expect(phone.toasts.at(-1)?.text1).toMatch(message);
  });

  // The notice appears when the second check after a restart fails without a response. With the
  // stage `paying`, the outcome no longer counts as unknown, which cancels the checks before the
  // second one.
  test.each([
    { stage: undefined, notices: 1 },
    { stage: 'paying', notices: 0 },
  ] as const)(
    'the customer is told that the outcome is unknown, unless a new payment will tell them ($stage)',
    async (row) => {
      const app = await readyToPay();
      app.sandbox.faults.add(ORDER_STATUS_ROUTE, { breakOff: 'before', times: 99 });
      const askAgain = holdPauses(SHORTEST_PAUSE_MS);
      const again = { ...app, ...(await killWhilePaying(app)) };
      await again.until(() => app.sandbox.requests(ORDER_STATUS_ROUTE).length);
      await again.settled();

      again.dispatch(again.slices.payment.actions.setStage(row.stage));
      await askAgain();
      await again.settled();
      expect(phone.toasts.filter(({ text1 }) => text1?.startsWith('Due to an interruption'))).toHaveLength(row.notices);
    },
  );
});

describe('a pending order', () => {
  const refreshOrders = ({ queryApi, store }: App) =>
    jest.requireActual<typeof import('./refreshOrders')>('./refreshOrders').refreshOrders(queryApi, store);

  async function orderWithoutAnswer(arrives: boolean, secondDish?: string) {
    const app = await readyToPay();
    if (secondDish) app.add(secondDish);
    await payWithoutAnswer(app, arrives);
    phone.toasts.length = 0;
    return app;
  }

  test('is checked when the orders are refreshed, and again after a pause', async () => {
    const app = await orderWithoutAnswer(true);
    const askAgain = holdPauses(SHORTEST_PAUSE_MS);
    // Offline, the check that the refresh starts gets no answer, so the order stays pending and a
    // new pause of 20 to 30 seconds begins.
    phone.isOnline = false;
    await refreshOrders(app);
    await app.settled();
    expect(app.lines()).toHaveLength(1);

    phone.isOnline = true;
    await askAgain();
    await app.settled();
    expect(app.lines()).toEqual([]);
    expect(app.read(app.select.order.list)).toMatchObject([{ orderId: app.sandbox.orders.placed()[0]?.orderId }]);
    expect(phone.toasts).toMatchObject([{ text1: 'Your order has been placed: 1 x Hearth Classic.' }]);
  });

  test('is checked after longer and longer pauses while there is no response, and never in the background', async () => {
    const app = await orderWithoutAnswer(true);
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { status: 500, times: 99 });
    const before = app.sandbox.requests(ORDER_STATUS_ROUTE).length;
    const questions = () => app.sandbox.requests(ORDER_STATUS_ROUTE).length - before;
    let ask: () => Promise<unknown> = () => refreshOrders(app);
    // Each turn holds the pause that its own check will start, then ends the pause of the turn
    // before. The pause doubles from 20 to 160 seconds, and the next would be 320, which the limit
    // cuts to 300. With the random part, the ranges don't overlap: 20 to 30, 40 to 60, 80 to 120,
    // 160 to 240 and 300 to 450 seconds.
    for (const [turn, pause] of [20_000, 40_000, 80_000, 160_000, 300_000].entries()) {
      const askAgain = holdPauses(pause);
      await ask();
      await app.settled();
      expect(questions()).toBe(turn + 1);
      jest.restoreAllMocks();
      ask = askAgain;
    }

    holdPauses(300_000);
    // In the background, the end of a pause starts another one instead of a check, so the count
    // stays at 5.
    phone.appState = 'background';
    await ask();
    await app.settled();
    expect(questions()).toBe(5);
    phone.appState = 'active';
    await refreshOrders(app);
    await app.settled();
    expect(questions()).toBe(6);
  });

  test('that can no longer arrive counts as not placed, and the customer is told', async () => {
    const app = await orderWithoutAnswer(false);
    app.setNow(Date.now() + 3 * 60_000);
    await refreshOrders(app);
    await app.settled();

    expect(app.lines()).toHaveLength(1);
    expect(phone.toasts).toMatchObject([{ text1: expect.stringContaining('was not placed') }]);
  });

  test('is checked by the next payment, which tells the outcome once', async () => {
    const app = await orderWithoutAnswer(true);
    // The check from the refresh is still open when the payment goes on, so both could report the
    // order. The single purchase event shows that only one does.
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, { isHeld: true });
    await refreshOrders(app);
    await app.until(() => app.sandbox.faults.heldCount());

    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true });
    pressPayByCard(app, 'card-everyday', 2);
    await app.until(() => app.sandbox.faults.heldCount() === 2);
    app.sandbox.faults.release();
    await app.settled();

    expect(app.sandbox.orders.placed()).toHaveLength(1);
    expect(eventsNamed('purchase')).toHaveLength(1);
    expect(app.lines()).toEqual([]);
  });

  test('causes a warning if the customer has added one of its dishes again, and what they have typed stays', async () => {
    const app = await orderWithoutAnswer(true, 'apple-hand-pie');
    // The bag now shares only the burger with the pending order. The warning therefore names the
    // burger and the pie as placed, but only the burger as being in the bag again.
    app.dispatch(app.slices.bag.actions.clearBag());
    for (const dish of [SIDE.Mervos, BURGER.Mervos]) app.add(dish);
    app.dispatch(app.slices.bag.actions.updateCustomerInfo({ instructions: 'Ring twice' }));
    await refreshOrders(app);
    await app.settled();

    expect(app.lines()).toHaveLength(2);
    expect(app.read(app.select.bag.checkout).instructions).toBe('Ring twice');
    expect(phone.alerts).toMatchObject([
      {
        title: 'Already ordered',
        message: expect.stringMatching(
          /placed: 1 x Hearth Classic, 1 x Apple Hand Pie\. .+ holds 1 x Hearth Classic again\./,
        ),
      },
    ]);
  });

  test('can’t be checked after a sign-out, and the customer is told', async () => {
    const app = await orderWithoutAnswer(true);
    await app.dispatch(app.endpoints.logout.initiate());
    expect(phone.toasts).toMatchObject([{ text1: expect.stringContaining('please check your email') }]);
  });
});

// None of these responses settles what became of the order, so the app asks for its status once.
// The answer is that no order exists, which makes the error `isNotPlaced`.
test.each([
  { answer: 'an empty record', fault: { status: 200, body: {} } },
  { answer: 'a gateway time-out with a code', fault: { status: 504, body: { code: 'TIMEOUT' } } },
  { answer: 'none', fault: { breakOff: 'before' } as const },
])(
  'after the response $answer, the order’s status decides: no order was placed, so the bag stays',
  async ({ fault }) => {
    const app = await readyToPay();
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, fault);
    app.sandbox.faults.add(ORDER_STATUS_ROUTE, NO_ORDER);

    pressPayByCard(app);
    const { error } = await orderOutcome(app);

    expect(error).toMatchObject({ isNotPlaced: true });
    expect(app.sandbox.requests(ORDER_STATUS_ROUTE)).toHaveLength(1);
    expect(app.lines()).toHaveLength(1);
  },
);

test('a payment without a connection fails at once and keeps the bag', async () => {
  const app = await readyToPay();
  phone.isOnline = false;

  pressPayByCard(app);

  expect((await orderOutcome(app)).error).toMatchObject({ status: 'FETCH_ERROR', isUnsent: true });
  expect(app.lines()).toHaveLength(1);
});

test('a payment fails at once and keeps the bag if the provider has ended the session', async () => {
  const app = await readyToPay();
  phone.signInForm = undefined;
  app.sandbox.faults.add('POST /oidc/token', { status: 400, body: { error: 'invalid_grant' }, times: 9 });
  // A day later the access has to be renewed, and the refusal of the renewal ends the payment
  // before the order is sent. With nothing sent, there is no status to ask for.
  jest.setSystemTime(Date.now() + 86_400_000);

  pressPayByCard(app);

  expect((await orderOutcome(app)).error).toMatchObject({ status: 401 });
  expect(app.sandbox.requests(ORDER_STATUS_ROUTE)).toEqual([]);
  expect(app.lines()).toHaveLength(1);
});

test('an order whose response arrives after the sign-out empties the bag and isn’t listed', async () => {
  const app = await readyToPay();
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true });
  pressPayByCard(app);
  await app.until(() => app.sandbox.requests(ORDER_SUBMIT_ROUTE).length);

  await app.dispatch(app.endpoints.logout.initiate());
  // The order goes through although the customer has signed out, so its dishes must leave the bag,
  // but the list must stay empty for the next customer.
  app.sandbox.faults.release();
  await app.settled();

  expect(app.read(app.select.order.list)).toEqual([]);
  expect(app.lines()).toEqual([]);
});
