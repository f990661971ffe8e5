import { EOrderOption, EOrderStatuses } from '../../domain/enums/orders';
import type { OrderRecord } from '../../domain/records/order';
import { handOverTimeOf } from '../../rules/orders/handOver';
import { anOrder } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { clearFulfilledOrders, orderParseSuccess } from '../actions/order';

const server = sandboxPerTest();
const HOUR_MS = 3_600_000;
const burger = { lineItemId: 101, productId: 'burger', price: 5, quantity: 1 };
const bacon = [{ productId: 'toppings', modifiers: [{ productId: 'bacon', quantity: 1 }] }];

async function withHistory(...orders: OrderRecord[]) {
  const app = createTestStore();
  const loadHistory = (history: OrderRecord[]) => {
    server.answer('GET /order/history', history);
    return app.dispatch(app.endpoints.getOrders.initiate());
  };
  await loadHistory(orders);
  return { ...app, loadHistory, orderIds: () => app.getState().order.orders.map((order) => order.orderId) };
}

test('an order placed on this phone within the last day stays first until the history contains it', async () => {
  const { loadHistory, orderIds } = await withHistory(
    anOrder({ orderId: 'missing', timestamp: Date.now() - HOUR_MS }),
    anOrder({ orderId: 'renumbered', idempotentId: 'same', timestamp: Date.now() }),
    anOrder({ orderId: 'known', timestamp: Date.now() }),
    anOrder({ orderId: 'old', timestamp: Date.now() - 25 * HOUR_MS }),
    anOrder({ orderId: 'not placed here' }),
  );

  await loadHistory([anOrder({ orderId: '7', idempotentId: 'same' }), anOrder({ orderId: 'known' })]);

  expect(orderIds()).toEqual(['missing', '7', 'known']);
});

test("a guest's orders stay in their place after a sign-in, until the history contains them", async () => {
  const DAY_MS = 24 * HOUR_MS;
  const [today, before, longAgo] = [1, 3, 5].map((days) => Date.now() - days * DAY_MS);
  const past = (orderId: string, time = 0) => anOrder({ orderId, created: new Date(time).toISOString() });
  const { loadHistory, orderIds } = await withHistory(
    anOrder({ orderId: 'running', guest: { firstName: 'Kim' }, timestamp: before }),
    anOrder({ orderId: 'over', guest: {}, timestamp: (longAgo ?? 0) + 1 }),
  );

  await loadHistory([past('today', today), past('long ago', longAgo)]);
  expect(orderIds()).toEqual(['today', 'running', 'over', 'long ago']);

  await loadHistory([past('today', today), past('running', before), past('long ago', longAgo)]);
  expect(orderIds()).toEqual(['today', 'running', 'over', 'long ago']);
});

test('a refetch replaces only the orders that have changed', async () => {
  const [same, changing] = [anOrder({ orderId: '1' }), anOrder({ orderId: '2' })];
  const { getState, loadHistory } = await withHistory(same, changing);
  const [before] = getState().order.orders;

  await loadHistory([same, { ...changing, orderStatus: EOrderStatuses.CANCELLED }]);

  expect(getState().order.orders[0]).toBe(before);
  expect(getState().order.orders[1]?.orderStatus).toBe(EOrderStatuses.CANCELLED);
});

describe('an order whose details are known', () => {
  const sauced = [{ productId: 'sauces', modifiers: [{ productId: 'ranch', quantity: 1 }] }];
  const wings = { lineItemId: 2, productId: 'wings', price: 9, quantity: 1 };
  const items = [wings, { ...wings, productId: 'combo', childItems: [{ ...wings, modifierGroups: sauced }] }];
  const whole = anOrder({
    created: '2026-06-10T17:00:00Z',
    items: [{ ...wings, modifierGroups: sauced }, ...items],
    discounts: [{ amount: 2 }],
    ...{ subTotal: 18, tax: 2, total: 18 },
    fulfillment: { pickup: { pickupTime: '2026-06-10T17:20:00Z' } },
  });
  const bareLines = [wings, wings, { ...wings, productId: 'combo', childItems: [wings] }];
  const emptyLines = bareLines.map((line) => ({ ...line, modifierGroups: [] }));

  test.each<[what: string, sent: Partial<OrderRecord>]>([
    ['its number', {}],
    ['empty texts and lists, and 0', { created: '', items: [], discounts: [], subTotal: 0, tax: 0, total: 0 }],
    ['a place and no time', { fulfillment: { pickup: { pickupTime: '', locationId: '1001' } } }],
    ['lines without toppings', { items: bareLines }],
    ['lines with empty lists of toppings', { items: emptyLines }],
  ])('keeps its details if a later response contains only %s', async (_, sent) => {
    const { dispatch, endpoints, getState, loadHistory } = await withHistory(whole);
    await loadHistory([anOrder(sent)]);
    server.answer('GET /orderinfo', { id: '1', items: sent.items });
    await dispatch(endpoints.getOrderInfo.initiate({ orderId: '1' }));

    const [order] = getState().order.orders;
    const { fulfillment: _fulfillment, ...rest } = whole;
    expect(order).toMatchObject(rest);
    expect(handOverTimeOf(order)).toBe('2026-06-10T17:20:00Z');
  });

  test('changes if a later history has other details', async () => {
    const { getState, loadHistory } = await withHistory(whole);
    const pickupTime = '2026-06-10T18:00:00Z';
    await loadHistory([anOrder({ pickupTime, items: [{ ...wings, quantity: 2 }], subTotal: 20, tax: 0 })]);

    const [order] = getState().order.orders;
    const portions = [{ quantity: 1, modifierGroups: sauced }, { quantity: 1 }];
    expect(order).toMatchObject({ subTotal: 20, tax: 0, items: portions });
    expect(handOverTimeOf(order)).toBe(pickupTime);
  });
});

test.each<[what: string, held: Partial<OrderRecord>, sent: Partial<OrderRecord>, read: object]>([
  [
    'keeps the toppings of two burgers apart',
    { items: [{ ...burger, modifierGroups: bacon }, burger] },
    {
      items: [
        { ...burger, modifierGroups: [] },
        { ...burger, modifierGroups: bacon },
      ],
    },
    { items: [{ modifierGroups: undefined }, { modifierGroups: bacon }] },
  ],
  [
    'loses the burger that the restaurant has removed',
    {
      items: [
        { ...burger, modifierGroups: bacon },
        { ...burger, lineItemId: 102 },
      ],
    },
    { items: [{ ...burger, lineItemId: 102 }] },
    { items: [{ modifierGroups: undefined }] },
  ],
  [
    'loses the deal and the fee that the restaurant has removed',
    { total: 4, discounts: [{ amount: 2 }], fees: [{ type: 'TAKEOUT', amount: 1 }] },
    { total: 5, discounts: [] },
    { discounts: [], fees: undefined },
  ],
  [
    'loses them also if the history has no fields for deals and fees',
    { total: 4, discounts: [{ amount: 2 }], fees: [{ type: 'TAKEOUT', amount: 1 }] },
    { total: 5 },
    { discounts: undefined, fees: undefined },
  ],
  [
    'has unknown values if both its own response and the history have empty lists and zeros',
    { total: 5, subTotal: 0, items: [{ ...burger, modifierGroups: [] }] },
    { total: 5, subTotal: 0, items: [{ ...burger, modifierGroups: [] }] },
    { subTotal: undefined, items: [{ modifierGroups: undefined }] },
  ],
  [
    'that costs nothing stays free',
    { total: 0, subTotal: 0, tax: 0 },
    { total: 0, subTotal: 0, tax: 0 },
    { total: 0, subTotal: 0, tax: 0 },
  ],
])('an order %s', async (_, held, sent, read) => {
  const { dispatch, getState, loadHistory } = await withHistory();
  const orderData = { locationId: '1', fulfillmentType: EOrderOption.PICKUP, isAsap: true, products: [] };
  dispatch(orderParseSuccess({ order: anOrder(held), orderData, payments: [], tallyOriginal: {} }));
  await loadHistory([anOrder(sent)]);
  expect(getState().order.orders).toMatchObject([read]);
});

test('if an order from another device has only zeros, its total is 0, but its subtotal and tax are unknown', async () => {
  const { getState } = await withHistory(anOrder({ subTotal: 0, tax: 0, total: 0 }));
  expect(getState().order.orders).toMatchObject([{ subTotal: undefined, tax: undefined, total: 0 }]);
});

test('another page adds no order that is already in the list', async () => {
  const { dispatch, endpoints, getState, orderIds } = await withHistory(anOrder({ orderId: '2' }));
  server.answer('GET /order/history', {
    orders: [anOrder({ orderId: '2' }), anOrder({ orderId: '1' })],
    page: 1,
    totalPages: 4,
  });

  await dispatch(endpoints.loadMoreOrders.initiate());

  expect(orderIds()).toEqual(['2', '1']);
  expect(getState().order).toMatchObject({ page: 1, totalPages: 4, totalElements: 1 });
});

test("another page leaves a guest's order in its place", async () => {
  const daysAgo = (days: number) => new Date(Date.now() - days * 24 * HOUR_MS);
  const past = (orderId: string, days: number) => anOrder({ orderId, created: daysAgo(days).toISOString() });
  const ofGuest = anOrder({ orderId: 'guest', guest: {}, timestamp: daysAgo(4).getTime() });
  const { dispatch, endpoints, orderIds } = await withHistory(past('newest', 2), ofGuest);
  server.answer('GET /order/history', { orders: [past('newer', 3), past('older', 5)], page: 1, totalPages: 2 });

  await dispatch(endpoints.loadMoreOrders.initiate());

  expect(orderIds()).toEqual(['newest', 'newer', 'guest', 'older']);
});

test('details update an order in its place and delete its duplicates, for any form of id', async () => {
  const history = ['A-1', 'B-2', 'C-3', 'B-2'].map((orderId) => anOrder({ orderId, items: [] }));
  const { dispatch, endpoints, getState, orderIds } = await withHistory(...history);
  server.answer('GET /orderinfo', { id: 'B-2', orderStatus: EOrderStatuses.FULFILLED });

  await dispatch(endpoints.getOrderInfo.initiate({ orderId: 'B-2' }));

  expect(orderIds()).toEqual(['A-1', 'B-2', 'C-3']);
  expect(getState().order.orders[1]).toMatchObject({ orderStatus: EOrderStatuses.FULFILLED, items: [] });
});

test.each([
  [EOrderStatuses.READY_FOR_PICKUP, true],
  [EOrderStatuses.FULFILLED, false],
  [EOrderStatuses.CANCELLED, false],
])("an order that is %s keeps the guest's details: %s", async (orderStatus, keeps) => {
  const guest = { firstName: 'Kim', lastName: 'Lee', phoneNumber: '3125550199' };
  const { dispatch, endpoints, getState } = await withHistory(anOrder({ orderId: '1', guest }));
  server.answer('GET /orderinfo', { id: '1', orderStatus });

  await dispatch(endpoints.getOrderInfo.initiate({ orderId: '1' }));

  expect(getState().order.orders[0]?.guest).toEqual(keeps ? guest : {});
});

test('fulfilled orders are recognized by their status, or else by `displayStatus`, and cleared', async () => {
  const { dispatch, getState, orderIds } = await withHistory(
    anOrder({ orderId: '1', orderStatus: EOrderStatuses.FULFILLED }),
    anOrder({ orderId: '2', orderStatus: EOrderStatuses.PREPARING_FOOD, displayStatus: EOrderStatuses.FULFILLED }),
    anOrder({ orderId: '3', displayStatus: 'Fulfilled' }),
  );

  dispatch(clearFulfilledOrders());

  expect([orderIds(), getState().order.totalElements]).toEqual([['2'], 1]);
});
