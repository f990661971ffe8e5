import { EOrderOption, EOrderStatuses, EPickUpOptions, EPickupTimeType, type OrderRecord } from '@corvane/core';
import { anOrder, aStore } from '@corvane/core/testing';
import { phone } from '@corvane/platform/testing';
import { waitFor } from '@testing-library/react-native';
import { eventsNamed } from '../../../testing/checkout';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { connectNavigationRef } from '../../../testing/simulateNavigator';
import { type App, NOON, startApp } from '../../../testing/startApp';

const CANCEL = 'POST /order/cancel';
const { PAID, PREPARING_FOOD, READY_FOR_PICKUP, POS_SUBMITTED, CANCELLED } = EOrderStatuses;

const minutesAgo = (minutes: number) => new Date(Date.parse(NOON) - minutes * 60_000).toISOString();

/** By default, the orders were just placed and paid, for a later time. */
async function holdOrders(app: App, orders: Record<string, Partial<OrderRecord>>) {
  const body = Object.entries(orders).map(([orderId, fields]) =>
    anOrder({ orderId, orderStatus: PAID, pickupTimeType: EPickupTimeType.FUTURE, created: minutesAgo(0), ...fields }),
  );
  app.sandbox.faults.add('GET /order/history', { status: 200, body });
  await app.dispatch(app.endpoints.getOrders.initiate()).unwrap();
}

/** Returns the ids of the orders for which the hook returns `true`. */
async function ordersWhere(app: App, orders: Record<string, Partial<OrderRecord>>, useAnswer: (id: string) => boolean) {
  await holdOrders(app, orders);
  const ids = Object.keys(orders);
  const visit = await renderHookOnScreen(app, useAnswer, { initialProps: '' });
  return ids.filter((id) => {
    visit.rerender(id);
    return visit.result.current;
  });
}

describe('canceling an order', () => {
  test.each([
    ['Mervos', ['fresh', 'byStoreClock']],
    ['ZAQ', ['fresh', 'old', 'undated', 'byStoreClock', 'byUtc']],
  ] as const)('is possible at %s for %j', async (brand, offered) => {
    const app = await startApp({ brand, signedIn: true });
    const orders = {
      fresh: { created: minutesAgo(1) },
      old: { created: minutesAgo(6) },
      undated: { created: undefined },
      byStoreClock: { created: '2026-06-10T11:59:00', storeData: aStore({ storeTimezone: 'America/Chicago' }) },
      byUtc: { created: '2026-06-10T11:59:00' },
      asap: { pickupTimeType: EPickupTimeType.ASAP },
      ready: { orderStatus: READY_FOR_PICKUP },
    };
    const { useCancelOrder } = appHooks();
    expect(await ordersWhere(app, orders, (id) => useCancelOrder(id).shouldShowCancelOrderCTA)).toEqual(offered);
  });

  test('stops being possible while the customer is on the screen', async () => {
    const app = await startApp({ signedIn: true });
    await holdOrders(app, { 1: {} });
    const { result, rerender } = await renderHookOnScreen(app, appHooks().useCancelOrder, { initialProps: '' });

    app.setNow(Date.parse(NOON) + 5 * 60_000 - 500);
    rerender('1');
    expect(result.current.shouldShowCancelOrderCTA).toBe(true);
    app.setNow(Date.parse(NOON) + 5 * 60_000);
    await waitFor(() => expect(result.current.shouldShowCancelOrderCTA).toBe(false));
  });

  afterEach(() => jest.restoreAllMocks());

  async function confirmCancellation(answer: { status: number; body: object }) {
    const app = await startApp({ signedIn: true });
    await holdOrders(app, { 1: {} });
    const { result, perform, top, navigation } = await renderHookOnScreen(app, () => appHooks().useCancelOrder('1'));
    connectNavigationRef(navigation);
    await perform(() => result.current.handleCancelOrder());
    expect([top()?.name, app.sandbox.requests(CANCEL)]).toEqual(['CANCEL_ORDER', []]);

    app.sandbox.faults.add(CANCEL, answer);
    phone.toasts = [];
    const question: { onSubmit?: () => Promise<void> } = top()?.params ?? {};
    await perform(() => question.onSubmit?.());
    return { result, top };
  }

  test('asks for confirmation, and is then logged and confirmed', async () => {
    const { result, top } = await confirmCancellation({ status: 200, body: { order: { status: CANCELLED } } });
    expect(top()).toMatchObject({ name: 'CANCEL_ORDER_CONFIRMATION_MODAL', params: { orderId: '1' } });
    expect(eventsNamed('order')).toMatchObject([{ order_interaction: 'Cancel Pickup Order', order_id: '1' }]);
    expect(result.current.shouldShowCancelOrderCTA).toBe(false);
  });

  test.each([
    ['another status', 200, { order: { status: PAID } }, []],
    [
      'a refusal',
      400,
      { data: { code: 'OMS0051', orderStatus: 'PREPARING_FOOD' } },
      [expect.stringMatching(/being prepared/)],
    ],
  ])('isn’t confirmed after %s, and no toast covers the reason', async (_, status, body, toasts) => {
    const { top } = await confirmCancellation({ status, body });
    expect([top()?.name, eventsNamed('order')]).toEqual(['CANCEL_ORDER', []]);
    expect(phone.toasts.map(({ text1 }) => text1)).toEqual(toasts);
  });
});

describe('checking in', () => {
  test('is possible for a waiting order that is picked up at a stall, or in an unknown way', async () => {
    const app = await startApp({ brand: 'Nobix', signedIn: true });
    const waiting = (fulfillment: OrderRecord['fulfillment']) => ({ orderStatus: POS_SUBMITTED, fulfillment });
    const orders = {
      stall: waiting({ fulfillmentSubType: EPickUpOptions.STALL }),
      counter: waiting({ fulfillmentSubType: EPickUpOptions.PICKUP }),
      unknown: waiting(undefined),
      patio: waiting({ fulfillmentSubType: EPickUpOptions.PATIO }),
      delivery: waiting({ fulfillmentType: EOrderOption.DELIVERY }),
      notYetSent: {},
      noStalls: { ...waiting(undefined), storeData: aStore({ features: { hasStall: false } }) },
    };
    const { useCheckInOrder } = appHooks();
    expect(await ordersWhere(app, orders, (id) => useCheckInOrder(id).shouldShowCheckIn)).toEqual([
      'stall',
      'counter',
      'unknown',
    ]);
  });

  test('begins an hour before the pickup time, or as soon as the kitchen is busy with the order, and has no end', async () => {
    const app = await startApp({ brand: 'Nobix', signedIn: true });
    const dueIn = (minutes: number, fields: Partial<OrderRecord> = {}) => ({
      orderStatus: POS_SUBMITTED,
      pickupTime: minutesAgo(-minutes),
      ...fields,
    });
    const orders = {
      evening: dueIn(365),
      soon: dueIn(60),
      late: dueIn(-300),
      busyRestaurant: dueIn(75, { pickupTimeType: EPickupTimeType.ASAP }),
      postponed: dueIn(75, { orderStatus: PREPARING_FOOD }),
      unknown: dueIn(0, { pickupTime: undefined, created: undefined }),
      eveningByStoreClock: dueIn(0, {
        pickupTime: '2026-06-10T18:05:00',
        storeData: aStore({ storeTimezone: 'America/Chicago' }),
      }),
    };
    const { useCheckInOrder } = appHooks();
    const { evening: _, eveningByStoreClock: __, ...due } = orders;
    expect(await ordersWhere(app, orders, (id) => useCheckInOrder(id).shouldShowCheckIn)).toEqual(Object.keys(due));
  });

  test('stays possible if the restaurant postpones an order that the customer may already have come for', async () => {
    const app = await startApp({ brand: 'Nobix', signedIn: true });
    const dueAt = (hour: number) => ({ orderStatus: POS_SUBMITTED, pickupTime: `2026-06-10T${hour}:15:00-05:00` });
    const { useCheckInOrder } = appHooks();
    const open = (id: string) => useCheckInOrder(id).shouldShowCheckIn;
    for (const hour of [12, 14, 15]) {
      expect(await ordersWhere(app, { soon: dueAt(hour), later: dueAt(hour + 3) }, open)).toEqual(['soon']);
    }
  });

  test('without telling the back end can’t be repeated, but the order can still be canceled', async () => {
    const app = await startApp({ brand: 'Nobix', signedIn: true });
    await holdOrders(app, {
      1: { orderStatus: POS_SUBMITTED, storeData: aStore({ storeTimezone: 'America/Denver' }) },
    });
    const { useCancelOrder, useCheckInOrder, useOrderStoreTimezone } = appHooks();
    const { result, perform } = await renderHookOnScreen(app, () => ({
      ...useCancelOrder('1'),
      ...useCheckInOrder('1'),
      zone: useOrderStoreTimezone('1'),
    }));
    expect(result.current).toMatchObject({ shouldShowCheckIn: true, zone: 'America/Denver' });

    await perform(() => app.dispatch(app.slices.order.actions.checkInOffline({ orderId: '1' })));
    expect(result.current).toMatchObject({ shouldShowCheckIn: false, shouldShowCancelOrderCTA: true });
  });
});

test.each([
  ['Mervos', 'order_history', { cta_clicked: 'Have A Question?', store_id: '7' }],
  ['ZAQ', 'cta_click', { event_action: 'order history' }],
] as const)('a question about an order of %s is logged and opens the store’s details', async (brand, name, event) => {
  const app = await startApp({ brand });
  const params = { storeName: 'Loop', storeAddress: '1 Main St', storePhoneNumber: '555', orderId: '1', storeId: '7' };
  const { result, perform, top } = await renderHookOnScreen(app, () => appHooks().useHandlePressQuestion(params));

  await perform(result.current);
  expect([top(), eventsNamed(name)]).toMatchObject([{ name: 'STORE_INFO', params }, [event]]);
});
