import { checkInWithMultipleOrders, EOrderStatuses, fieldAt } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { setSavedConsent, waitForAnalyticsEvents } from '../../../../testing/analytics';
import {
  applyPromoCode,
  BURGER,
  eventsNamed,
  ORDER_SUBMIT_ROUTE,
  orderOutcome,
  placeOrder,
  pressPayByCard,
  pressPayInStore,
  priceBag,
  typeGuestDetails,
} from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { simulateNavigator } from '../../../../testing/simulateNavigator';
import { type App, NOON, startApp } from '../../../../testing/startApp';

const DEGREES_PER_FOOT = 1 / 364_813;

const startNobix = () => startApp({ brand: 'Nobix', signedIn: true, restaurant: true });

async function orderBurger(app: App) {
  app.add(BURGER.Nobix);
  return (await placeOrder(app)).orderId;
}

async function checkIn(app: App, orderId: string) {
  await app.dispatch(app.endpoints.postOrderCheckIn.initiate({ orderId, stallNumber: 4, timestamp: NOON })).unwrap();
  await app.settled();
}

describe('checking in', () => {
  it.each([
    { orders: 2, feet: 990, location: 'granted', screen: 'CHECKIN_MULTIPLE_ORDERS_MODAL' },
    { orders: 2, feet: 1010, location: 'granted', screen: 'USER_CHECKIN_WRAPPER' },
    { orders: 2, feet: 0, location: 'denied', screen: 'USER_CHECKIN_WRAPPER' },
    { orders: 1, feet: undefined, location: 'granted', screen: 'USER_CHECKIN_WRAPPER' },
    { orders: 2, feet: undefined, location: 'granted', screen: 'USER_CHECKIN_WRAPPER' },
  ] as const)('with $orders orders, $feet feet away and location $location opens $screen', async (row) => {
    const app = await startNobix();
    const orderId = await orderBurger(app);
    if (row.orders === 2) await orderBurger(app);
    const { latitude = 0, longitude = 0 } = app.read(app.select.user.store)?.contactDetails ?? {};
    phone.permissions.location = row.location;
    phone.position =
      row.feet === undefined ? undefined : { latitude: latitude + row.feet * DEGREES_PER_FOOT, longitude };
    const navigator = simulateNavigator();

    app.dispatch(checkInWithMultipleOrders({ orderId }));
    expect(navigator.names()).toEqual(['APP_TABS', 'GENERAL_FULL_LOADER']);
    await app.until(() => !navigator.names().includes('GENERAL_FULL_LOADER'));

    expect(navigator.top()).toMatchObject({ name: row.screen, params: { orderId } });
    expect(eventsNamed('errors')).toMatchObject(row.feet === undefined ? [{ error_category: 'Check IN Error' }] : []);
    expect(eventsNamed('check_in_click')).toHaveLength(1);
  });

  it('tells the restaurant the name of a guest', async () => {
    const app = await startApp({
      brand: 'Nobix',
      restaurant: true,
      before: ({ catalog }) => catalog.changeStore('3001', { payInStore: true }),
    });
    typeGuestDetails(app);
    app.add(BURGER.Nobix);
    await priceBag(app);
    pressPayInStore(app);
    const { data: order } = await orderOutcome(app);
    await checkIn(app, order?.orderId ?? '');

    // Guests can't choose a pickup option, and this restaurant's default is a parking stall.
    expect(order?.instructions).toEqual(['Park in any free stall.', 'Press the red button and give your name.']);
    expect(app.sandbox.requests('POST /visit/checkin')).toMatchObject([
      { status: 200, body: { customer: { firstName: 'Kim', lastName: 'Lee', phoneNumber: { number: '3125550199' } } } },
    ]);
  });

  it('ends with the confirmation, and reports the redeemed deal to the feedback service', async () => {
    const app = await startNobix();
    app.add(BURGER.Nobix);
    app.redeem('set-price');
    const { orderId } = await placeOrder(app);
    const navigator = simulateNavigator('CHECKIN_STALL_NUMBER');

    await checkIn(app, orderId);

    expect(navigator.routes()).toMatchObject([
      { name: 'APP_TABS' },
      { name: 'CHECKIN_RESPONSE_MODAL', params: { data: { orderId, stallNumber: 4 } } },
    ]);
    expect(phone.toasts.at(-1)).toMatchObject({ type: 'info', text1: 'You successfully checked in.' });
    expect(callsTo('feedback', 'engage').flat().slice(-2)).toEqual(['rewardRedeemed', 'checkinSuccess']);
  });
});

it('if a cancellation is rejected, an error tells why', async () => {
  const app = await startNobix();
  const orderId = await orderBurger(app);
  const cancel = () => app.dispatch(app.endpoints.cancelOrder.initiate({ orderId }));

  for (const [status, text] of [
    [EOrderStatuses.FULFILLED, 'has been prepared'],
    [EOrderStatuses.READY_FOR_PICKUP, 'currently being prepared'],
  ] as const) {
    app.sandbox.orders.setStatus(orderId, status);
    await cancel();
    expect(phone.toasts.at(-1)).toMatchObject({ type: 'error', text1: expect.stringContaining(text) });
  }
  app.sandbox.faults.add('POST /order/cancel', { status: 400, times: 9 });
  await cancel();
  expect(phone.toasts.at(-1)).toMatchObject({
    type: 'error',
    text1: expect.stringContaining('technical difficulties'),
  });
});

describe("partners' offers", () => {
  const SETTINGS = {
    rokt_enabled: true,
    rokt_tag_id: 'tag',
    rokt_view_name_order_confirmation: 'confirmation',
    rokt_view_name_post_check_in: 'arrival',
  };
  const loadPlacements = () =>
    jest.requireActual<typeof import('../../../analytics/rokt/roktPlacements')>(
      '../../../analytics/rokt/roktPlacements',
    );
  const shown = () => callsTo('placements', 'execute');

  const holdTicks = () => holdTimers('Interval', 1000);

  afterEach(() => jest.restoreAllMocks());

  it('are shown ten seconds after the order at the latest, and after a check-in when the order is on the screen', async () => {
    const app = await startNobix();
    const placements = loadPlacements();
    placements.roktInitialize(SETTINGS, '5.2.0');
    const tick = holdTicks();
    const orderId = await orderBurger(app);

    await tick(9);
    expect(shown()).toEqual([]);
    await tick(1);
    const attributes = {
      confirmationref: orderId,
      customertype: 'loggedin',
      paymentmethod: 'WALLET',
      sandbox: 'false',
    };
    expect(shown()).toMatchObject([['confirmation', attributes]]);

    await checkIn(app, orderId);
    await tick(20);
    expect(shown()).toHaveLength(1);
    placements.setIsReadyForOverlay(true);
    await tick(3);
    expect(shown()).toMatchObject([
      ['confirmation', attributes],
      ['arrival', { ...attributes, firstname: 'Alex', cartItems: expect.stringContaining('"quantity":"1"') }],
    ]);
  });

  it.each(['logout', 'deleteAccount'] as const)('are no longer shown after %s', async (leave) => {
    const app = await startNobix();
    const placements = loadPlacements();
    placements.roktInitialize(SETTINGS, '5.2.0');
    const tick = holdTicks();
    await checkIn(app, await orderBurger(app));
    await app.dispatch(app.endpoints[leave].initiate());
    placements.setIsReadyForOverlay(true);
    await tick(10);
    expect(shown()).toEqual([]);
  });

  it('aren’t shown for an order whose response arrives after the sign-out', async () => {
    const app = await startNobix();
    loadPlacements().roktInitialize(SETTINGS, '5.2.0');
    const tick = holdTicks();
    app.add(BURGER.Nobix);
    await priceBag(app);
    app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true });
    pressPayByCard(app);
    await app.until(() => app.sandbox.requests(ORDER_SUBMIT_ROUTE).length);

    await app.dispatch(app.endpoints.logout.initiate());
    app.sandbox.faults.release();
    await app.settled();
    await tick(10);
    expect(shown()).toEqual([]);
  });

  it('get no data without the customer’s consent', async () => {
    setSavedConsent({ behavioral_advertising: false });
    const app = await startNobix();
    loadPlacements().roktInitialize(SETTINGS, '5.2.0');
    const tick = holdTicks();
    await orderBurger(app);
    await tick(10);

    expect(callsTo('placements')).toEqual([]);
  });

  it('report each event once, even if the service is started several times', async () => {
    await startApp();
    const { roktInitialize } = loadPlacements();
    for (const version of ['5.2.0', '5.2.1']) {
      roktInitialize(SETTINGS, version);
      await waitForAnalyticsEvents();
    }

    const { placementEvents } = jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform');
    for (const event of ['PlacementReady', 'PlacementClosed', 'OfferEngagement']) {
      placementEvents.emit({ event, viewName: 'arrival' });
    }

    expect(eventsNamed('onsite_ads')).toEqual([
      { onsite_ads_interaction: 'Close', onsite_ads_name: 'arrival', link_text: 'Close' },
    ]);
    await waitForAnalyticsEvents();
    expect(callsTo('feedback', 'engage')).toEqual([['roktAdEngagement']]);
  });
});

it.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s removes the promo code with the order, without a toast',
  async (brand) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    // For ZAQ, use a burger for which the customer has no offer. An offer that saves more would replace the code.
    app.add(brand === 'ZAQ' ? 'home-turf-burger' : BURGER[brand]);
    await applyPromoCode(app, 'MEMBERS');
    expect(app.read(app.select.bag.appliedPromoCode)).toBeDefined();
    phone.toasts.length = 0;

    await placeOrder(app);

    expect(app.read(app.select.bag.appliedPromoCode)).toBeUndefined();
    expect(app.read(app.select.bag.appliedDiscounts)).toEqual([]);
    expect(phone.toasts).toEqual([]);
    expect(fieldAt(eventsNamed('purchase')[0], 'coupon')).toBe(brand === 'Nobix' ? 'MEMBERS' : undefined);
  },
);
