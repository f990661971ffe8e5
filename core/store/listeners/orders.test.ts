import { ASAP } from '../../domain/constants/fulfillment';
import { EOrderOption, EOrderStatuses } from '../../domain/enums/orders';
import { EPaymentType } from '../../domain/enums/payments';
import { ETipType } from '../../domain/enums/pricing';
import { coreSelect } from '../../select/coreSelect';
import { aBagLine, anOrder, aStore } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { setBagItems } from '../actions/bag';
import { setFulfillmentTimeAction } from '../actions/checkout';
import { addGiftCardPrepaid } from '../actions/payments';
import { pickStoreAction } from '../actions/userData';
import { initialState } from '../initialState';
import type { ListenerRegistrar } from '../ListenerRegistrar';

const server = sandboxPerTest();
const LATER = '2030-01-01T12:00:00Z';
const REWARDS = 'GET /customer/account/rewards';
const usedOffer = { code: 'offer', amount: 1, applied: { success: true } };

async function atPayment(options?: Parameters<typeof createTestStore>[0], discounts: unknown[] = []) {
  const app = createTestStore(options);
  const { dispatch, endpoints, slices } = app;
  dispatch(pickStoreAction(aStore()));
  dispatch(setBagItems([aBagLine()]));
  dispatch(setFulfillmentTimeAction(LATER));
  server.answer('POST /bag/tally', { idempotentId: 'priced', total: 5, items: [], discounts });
  await dispatch(endpoints.postTally.initiate({}));
  dispatch(slices.bag.actions.updateCustomerInfo({ firstName: 'Alex' }));
  dispatch(slices.checkout.actions.setSelectedTip({ id: 'tip', amount: 1, type: ETipType.fixed }));
  dispatch(slices.payment.actions.updatePaymentDetails({ cardToken: 'token' }));
  dispatch(addGiftCardPrepaid({ data: { maskedCardNumber: '1111', balanceValue: 2 } }));

  async function placeOrder() {
    const state = app.getState();
    const products = state.bag.items;
    const time = { isAsap: false, requestedDateTime: LATER };
    const orderData = { locationId: '1', fulfillmentType: EOrderOption.PICKUP, ...time, products };
    const body = { orderData, payments: [{ type: EPaymentType.PAY_AT_LOCATION }] };
    await dispatch(endpoints.postOrder.initiate({ body, basis: coreSelect.order.priceStoreAndCustomer(state) }));
    await app.settled();
    return app.getState();
  }
  return { ...app, placeOrder };
}

describe('a placed order', () => {
  beforeEach(() => server.answer('POST /order/submit', { orderId: '77' }));

  test("clears bag, inputs, tip and price, but only after the app's listeners have read them", async () => {
    const seenByApp = jest.fn();
    const appListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
      startListening({
        matcher: endpoints.postOrder.matchFulfilled,
        effect: (_action, { getState }) => seenByApp(getState().bag.items.length, getState().tally.original.total),
      });

    const { bag, tally, checkout, order, suggestedSell } = await (
      await atPayment({ listeners: [appListener] })
    ).placeOrder();

    expect(seenByApp.mock.calls).toEqual([[1, 5]]);
    expect([bag, tally.original, checkout.tips]).toEqual([initialState.bag, {}, undefined]);
    expect(order).toMatchObject({ orders: [{ confirmationNumber: '77' }], totalElements: 1 });
    expect(suggestedSell.correlationId).toBe('priced');
    expect(server.requests(REWARDS)).toEqual([]);
  });

  test.each([
    [{ orderV4: true, shouldSetFulfillmentTimeToASAP: true }, ASAP, 0],
    [{ orderV4: true, shouldSetFulfillmentTimeToASAP: false }, LATER, 0],
    [{ orderV4: false, shouldSetFulfillmentTimeToASAP: true }, LATER, 1],
  ])('with %j leaves the time %s and %i gift cards', async (config, time, giftCardCount) => {
    const { checkout, payment } = await (await atPayment({ config })).placeOrder();
    expect([checkout.fulfillmentTime, payment.giftCardData.giftCards.length]).toEqual([time, giftCardCount]);
  });

  test('is listed once if the history contained it before its own response arrived', async () => {
    const { dispatch, endpoints, placeOrder } = await atPayment();
    server.answer('GET /order/history', [anOrder({ orderId: '77' }), anOrder({ orderId: '76' })]);
    await dispatch(endpoints.getOrders.initiate());

    expect((await placeOrder()).order.orders.map(({ orderId }) => orderId)).toEqual(['77', '76']);
  });

  test('that used an offer replaces the cached rewards', async () => {
    const { dispatch, endpoints, placeOrder } = await atPayment({}, [usedOffer]);
    server.answer(REWARDS, { offers: [{ id: 'offer' }] });
    server.answer(REWARDS, { offers: [] });
    await dispatch(endpoints.getUserRewards.initiate());

    expect((await placeOrder()).userData.userRewards.yourRewards).toEqual({ offers: [] });
  });
});

test.each([
  ['a declined order keeps the bag', () => server.refuse('POST /order/submit', 402, { code: 'DECLINED' })],
  ['an order without a response that was not placed keeps the bag', () => server.breakOff('POST /order/submit')],
])('%s, and ends the payment session', async (_title, fail) => {
  const { placeOrder } = await atPayment();
  fail();
  server.answer('POST /order/status', { isOrderExists: false, orderStatus: EOrderStatuses.CANCELLED });

  const { bag, payment, tally } = await placeOrder();

  expect(bag.items).toHaveLength(1);
  expect(payment).toMatchObject({ cardPaymentData: { cardToken: '' }, giftCardData: { giftCards: [{}] } });
  expect([bag.checkout.firstName, tally.original.total]).toEqual(['Alex', 5]);
});

describe('a cancellation', () => {
  async function cancel(order = anOrder()) {
    const { dispatch, endpoints, getState, settled } = createTestStore();
    server.answer('GET /order/history', [{ ...order, orderStatus: EOrderStatuses.CREATED }]);
    server.answer(REWARDS, {});
    await dispatch(endpoints.getOrders.initiate());
    await dispatch(endpoints.cancelOrder.initiate({ orderId: order.orderId }));
    await settled();
    return getState().order.orders[0]?.orderStatus;
  }

  test.each([
    [[usedOffer], 1],
    [[], 0],
  ])('of an order with the discounts %j loads the rewards %i times', async (discounts, loads) => {
    server.answer('POST /order/cancel', { order: { status: EOrderStatuses.CANCELLED } });
    expect(await cancel(anOrder({ discounts }))).toBe(EOrderStatuses.CANCELLED);
    expect(server.requests(REWARDS)).toHaveLength(loads);
  });

  test.each([
    [EOrderStatuses.PREPARING_FOOD, 0],
    [EOrderStatuses.CANCELLED_BY_SYSTEM, 1],
    [EOrderStatuses.FULFILLED, 1],
  ])(
    'by the restaurant, or a pickup, is noticed in the history: %s loads the rewards %i times',
    async (orderStatus, loads) => {
      const { dispatch, endpoints, getState, settled } = createTestStore();
      const order = anOrder({ discounts: [usedOffer] });
      server.answer(REWARDS, {});
      for (const status of [EOrderStatuses.CREATED, orderStatus, orderStatus]) {
        server.answer('GET /order/history', [{ ...order, orderStatus: status }]);
        await dispatch(endpoints.getOrders.initiate());
      }
      await settled();

      expect(server.requests(REWARDS)).toHaveLength(loads);
      expect(getState().userData.userRewards.arePointsOutdated).toBe(loads ? true : undefined);
    },
  );

  test('loads no rewards while the next order is being paid, which may use one', async () => {
    const { dispatch, endpoints, slices, settled } = createTestStore();
    server.answer(REWARDS, {});
    for (const orderStatus of [EOrderStatuses.CREATED, EOrderStatuses.CANCELLED_BY_SYSTEM]) {
      server.answer('GET /order/history', [anOrder({ orderStatus, discounts: [usedOffer] })]);
      await dispatch(endpoints.getOrders.initiate());
      dispatch(slices.payment.actions.setStage('paying'));
    }
    await settled();
    expect(server.requests(REWARDS)).toEqual([]);

    dispatch(slices.payment.actions.setStage(undefined));
    await settled();
    expect(server.requests(REWARDS)).toHaveLength(1);
  });

  test.each([
    [{ code: 'OMS0051', orderStatus: EOrderStatuses.CANCELLED_BY_SYSTEM }, EOrderStatuses.CANCELLED_BY_SYSTEM, 1],
    [{ code: 'OMS0051' }, EOrderStatuses.PREPARING_FOOD, 0],
    [{ code: 'OMS0001', orderStatus: EOrderStatuses.FULFILLED }, EOrderStatuses.CREATED, 0],
  ])('rejected with %j leaves the order %s, and loads the rewards %i times', async (data, status, loads) => {
    server.refuse('POST /order/cancel', 400, { data });
    expect(await cancel(anOrder({ discounts: [usedOffer] }))).toBe(status);
    expect(server.requests(REWARDS)).toHaveLength(loads);
  });
});
