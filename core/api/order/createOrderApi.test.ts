import type { CoreConfig } from '../../CoreConfig';
import { EOrderStatuses, EPickUpOptions } from '../../domain/enums/orders';
import { EPaymentType } from '../../domain/enums/payments';
import { fieldAt } from '../../rules/values/isRecord';
import { coreSelect } from '../../select/coreSelect';
import { orderParseSuccess } from '../../store/actions/order';
import { anOrderBody, visitSandbox } from '../../testing/visitSandbox';
import { pause } from '../client/pause';
import type { PostOrderArgs } from './orderRecords';

const SUBMIT = 'POST /order/submit';
const STATUS = 'POST /order/status';

async function atCheckout(config?: Partial<CoreConfig>) {
  const visit = await visitSandbox({ config });
  const { dispatch, endpoints, getState } = visit;
  await visit.signIn();
  await visit.enter('1001');
  visit.addLine('brown-butter-cookie', 2);
  const tally = await visit.run(endpoints.postTally.initiate({}));

  function order({ cardToken = 'card-everyday', ...args }: Partial<PostOrderArgs> & { cardToken?: string } = {}) {
    const details = { cardToken, amount: tally.total, maskedCardNumber: 'XXXX1111', cardIssuer: 'VISA' };
    const body = anOrderBody(getState(), [{ type: EPaymentType.WALLET, details }]);
    return dispatch(
      endpoints.postOrder.initiate({
        body,
        basis: coreSelect.order.priceStoreAndCustomer(getState()),
        timestamp: 7,
        ...args,
      }),
    );
  }
  return { ...visit, tally, order };
}

test.each([
  [true, 'POST /order/submit-v4'],
  [false, 'POST /order/submit'],
])('with orderV4 %s, an order is sent to %s, and the list has its payment and restaurant', async (orderV4, route) => {
  const { sandbox, order, tally, getState, actions } = await atCheckout({ orderV4 });
  const placed = await order().unwrap();

  expect(sandbox.requests(SUBMIT)).toMatchObject([{ route, body: { deviceId: 'testfraudsession' } }]);
  expect(getState().order.orders[0]).toEqual(placed);
  expect(placed).toMatchObject({
    confirmationNumber: sandbox.orders.placed()[0]?.orderId,
    total: tally.total,
    timestamp: 7,
    storeData: { storeId: '1001' },
    multiplePayments: [{ paymentType: 'WALLET', maskedCardNumber: '1111', cardIssuer: 'VISA' }],
  });
  expect(actions.find(orderParseSuccess.match)?.payload.correlationId).toBe(tally.idempotentId);
});

test('an order that is paid at the restaurant has no payment details and is placed', async () => {
  const { sandbox, order, getState } = await atCheckout();
  sandbox.catalog.changeStore('1001', { payInStore: true });
  const placed = await order({ body: anOrderBody(getState(), [{ type: EPaymentType.PAY_AT_LOCATION }]) }).unwrap();

  expect(placed.multiplePayments).toEqual([{ paymentType: 'PAY_AT_LOCATION', maskedCardNumber: '', cardIssuer: '' }]);
});

test('the total includes the tip in whole cents, and each payment has its last digits', async () => {
  const { sandbox, order, getState, tally } = await atCheckout();
  sandbox.faults.add(SUBMIT, { status: 200, body: { orderId: '1' } });
  const payments = [
    { type: EPaymentType.GIFT_CARD, details: { prepaidCardNumber: '6006490000000100' } },
    { type: EPaymentType.CREDIT_CARD, details: { maskedCardNumber: '1111' } },
  ];
  const body = anOrderBody(getState(), payments, { serverTip: 0.1 });

  expect(await order({ body, shouldShowGiftCardPaymentInfo: true }).unwrap()).toMatchObject({
    total: Number((tally.total + 0.1).toFixed(2)),
    appliedTips: { serverTip: 0.1 },
    pickupTimeType: 'ASAP',
    multiplePayments: [{ maskedCardNumber: '0100', cardIssuer: 'GIFT_CARD' }, { maskedCardNumber: '1111' }],
  });
});

describe('an order whose submission fails', () => {
  test('because the response is lost is found, rebuilt from the tally and not sent twice', async () => {
    const { sandbox, order, tally } = await atCheckout({ apiCallRetries: 'often' });
    sandbox.faults.add(SUBMIT, { breakOff: 'after' });
    const found = await order().unwrap();

    expect(sandbox.requests(SUBMIT)).toHaveLength(1);
    expect(sandbox.orders.placed()).toMatchObject([{ orderId: found.confirmationNumber }]);
    const items = tally.items.map(({ modifierGroups: _none, ...line }) => line);
    expect(found).toMatchObject({ total: tally.total, items, idempotentId: tally.idempotentId });
  });

  test('because the response cannot be parsed is found', async () => {
    const { sandbox, order } = await atCheckout();
    sandbox.faults.add(SUBMIT, {
      garbled: { status: 200, body: JSON.stringify({ orderId: '0', total: 'a lot' }) },
    });
    const found = await order().unwrap();

    expect(sandbox.orders.placed()).toMatchObject([{ orderId: found.orderId }]);
  });

  test('because the back end already has it counts as placed', async () => {
    const { sandbox, order, statusesOf } = await atCheckout();
    const [first, second] = await Promise.all([order().unwrap(), order().unwrap()]);

    expect(statusesOf(SUBMIT).sort()).toEqual([200, 400]);
    expect(second.orderId).toBe(first.orderId);
    expect(sandbox.orders.placed()).toHaveLength(1);
  });

  test.each([
    ['was never placed', { isOrderExists: false, orderStatus: 'CANCELLED' }],
    ['was declined', { isOrderExists: true, orderStatus: 'VOID', orderId: '1' }],
  ])('and that %s keeps the error of the submission', async (_, body) => {
    const { sandbox, order, getState } = await atCheckout();
    sandbox.faults.add(SUBMIT, { status: 502, body: 'Bad gateway' });
    sandbox.faults.add(STATUS, { status: 200, body });

    expect((await order()).error).toEqual({ status: 502, data: 'Bad gateway', isNotPlaced: true });
    expect([SUBMIT, STATUS].map((route) => sandbox.requests(route).length)).toEqual([1, 1]);
    expect(getState().bag.items).toHaveLength(1);
  });

  test('is checked every ten seconds, and the check fails after thirty', async () => {
    let onAnswer = () => {};
    const logOnResponse = (_data: unknown, _status: number, url: string) => url.endsWith('/status') && onAnswer();
    const { sandbox, order } = await atCheckout({ apiCallTimeout: 0, logOnResponse });
    sandbox.faults.add(SUBMIT, { status: 500, body: {} });
    sandbox.faults.add(STATUS, { status: 200, body: { isOrderExists: true, orderStatus: 'CREATED' }, times: 9 });
    const realTimeout = setTimeout;
    const answered = () =>
      new Promise((resolve) => {
        onAnswer = () => realTimeout(resolve, 50);
      });
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });

    const result = order();
    const asked = [];
    for (let step = 0; step < 3; step++) {
      await answered();
      asked.push(sandbox.requests(STATUS).length);
      jest.advanceTimersByTime(10_000);
    }
    jest.useRealTimers();

    expect((await result).error).toMatchObject({ status: 'FETCH_ERROR' });
    expect(asked).toEqual([1, 2, 3]);
  });
});

test('an order that is sent again with a new token has the same long timeout', async () => {
  const { sandbox, order, until } = await atCheckout({ apiCallTimeout: 1000 });
  sandbox.faults.add(SUBMIT, { status: 401 });
  sandbox.faults.add(SUBMIT, { isHeld: true });
  const placed = order().unwrap();
  await until(() => sandbox.requests(SUBMIT).length === 2);
  await pause(1500);
  sandbox.faults.release();

  expect((await placed).orderId).toBe(sandbox.orders.placed()[0]?.orderId);
  expect(sandbox.requests(STATUS)).toEqual([]);
});

test('after a declined card, the order fails at once, without a status check', async () => {
  const { sandbox, order } = await atCheckout();
  expect((await order({ cardToken: 'card-declined' })).error).toMatchObject({ data: { type: 'CREDIT_CARD_DECLINED' } });
  expect(sandbox.requests(STATUS)).toEqual([]);
});

test.each([
  ['a later one moves an ASAP order', '2030-01-01T19:00:00Z', true, ['2030-01-01T19:00:00Z']],
  ['one on the next morning stops an ASAP order', '2030-01-02T11:00:00Z', true, []],
  ['a later one doesn’t move a scheduled order', '2030-01-01T19:00:00Z', false, ['2030-01-01T18:00:00Z']],
  ['an earlier one doesn’t move the order', '2030-01-01T17:00:00Z', true, ['2030-01-01T18:00:00Z']],
  ['a missing one stops the order', undefined, true, []],
])('the next available time: %s', async (_, time, isAsap, sentTimes) => {
  const { sandbox, order, getState } = await atCheckout();
  sandbox.faults.add('GET /order/next-available-timeslot', { status: 200, body: { time } });
  const body = anOrderBody(getState(), [{ type: EPaymentType.NO_PAYMENT }], {
    requestedDateTime: '2030-01-01T18:00:00Z',
    isAsap,
  });
  await order({ body, nextAvailableTimeslotEnabled: true });

  expect(sandbox.requests(SUBMIT).map(({ body }) => fieldAt(body, 'orderData', 'requestedDateTime'))).toEqual(
    sentTimes,
  );
});

test('a cancellation succeeds even if its response cannot be parsed', async () => {
  const { sandbox, run, endpoints, order } = await atCheckout();
  const { orderId } = await order().unwrap();
  sandbox.faults.add('POST /order/cancel', { garbled: { status: 200, body: '{"order":{"status":7}}' } });

  expect(await run(endpoints.cancelOrder.initiate({ orderId }))).toMatchObject({
    order: { status: EOrderStatuses.CANCELLED },
  });
});

test('the error of a rejected cancellation has the order’s id, and a check-in for an unknown order is not sent', async () => {
  const { sandbox, dispatch, endpoints, order } = await atCheckout();
  const { orderId } = await order().unwrap();
  sandbox.orders.setStatus(orderId, EOrderStatuses.PREPARING_FOOD);

  expect((await dispatch(endpoints.cancelOrder.initiate({ orderId }))).error).toMatchObject({
    status: 400,
    meta: { orderId },
  });
  expect(
    (await dispatch(endpoints.postOrderCheckIn.initiate({ orderId: '0', stallNumber: 1, timestamp: '' }))).error,
  ).toBeDefined();
  expect(sandbox.requests('POST /visit')).toEqual([]);
});

test('loading the history aborts an earlier load only if it is still running', async () => {
  const { signIn, dispatch, endpoints } = await visitSandbox();
  await signIn();
  const load = () => dispatch(endpoints.getOrders.initiate());
  const abort = jest.spyOn(AbortController.prototype, 'abort');

  await load();
  await load();
  expect(abort).not.toHaveBeenCalled();

  const overtaken = load();
  expect((await load()).data?.orders).not.toEqual([]);
  expect((await overtaken).error).toMatchObject({ name: 'AbortError' });
});

test('missing restaurants are added to the history once, and an order keeps what the phone knew when it was placed', async () => {
  const { sandbox, run, endpoints, getState, order, tally } = await atCheckout({ orderV4: true });
  sandbox.answers.setBare(true);
  const payments = [{ type: EPaymentType.WALLET, details: { cardToken: 'card-everyday', amount: tally.total } }];
  const fulfillmentSubType = EPickUpOptions.DRIVE_THROUGH;
  const placed = await order({ body: anOrderBody(getState(), payments, { fulfillmentSubType }) }).unwrap();
  sandbox.catalog.changeStore('1001', { displayName: 'New name' });
  const load = async () => (await run(endpoints.getOrders.initiate())).orders;

  const [latest, ...older] = await load();
  expect(latest).toMatchObject({
    confirmationNumber: placed.orderId,
    idempotentId: tally.idempotentId,
    fulfillment: { fulfillmentSubType },
    storeData: placed.storeData,
    multiplePayments: placed.multiplePayments,
  });
  expect(new Set(older.map(({ storeData }) => storeData?.displayName))).toEqual(new Set(['New name']));
  await load();
  expect(sandbox.requests('POST /stores/location/search')).toHaveLength(1);
});
