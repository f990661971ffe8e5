import { EPaymentType, EPickUpOptions, EServiceType, getBagDiscount, type TallyArgs } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { applyPromoCode, confirmAddress, eventsNamed } from '../../../../testing/checkout';
import { holdTimers } from '../../../../testing/clock';
import { type App, startApp } from '../../../../testing/startApp';
import { week } from '../../../../testing/storeHours';

const TALLY = 'POST /bag/tally';
const { DRIVE_THROUGH, PICKUP, STALL } = EPickUpOptions;

afterEach(() => jest.restoreAllMocks());

async function price(app: App, args: TallyArgs = {}) {
  const result = await app.dispatch(app.endpoints.postTally.initiate(args));
  await app.settled();
  return result;
}

async function startMervos(...[visit]: Parameters<typeof startApp>) {
  const app = await startApp({ restaurant: true, ...visit });
  app.add('hearth-classic');
  return app;
}

describe('before a price request', () => {
  test('the prepared payment is deleted', async () => {
    const app = await startMervos();
    const { payment } = app.slices;
    app.dispatch(payment.actions.setPayAtLocation(EPaymentType.PAY_AT_LOCATION));
    await price(app);

    expect(app.read(app.select.order.orderBody).payments).toEqual([]);
  });

  test('Mervos selects plain pickup by default, and then keeps the customer’s choice', async () => {
    const app = await startMervos();
    const chosenAfterPricing = async (option?: EPickUpOptions) => {
      app.dispatch(app.slices.checkout.actions.setOptionForPickUp(option));
      await price(app);
      return app.read(app.select.checkout.selectedOptionForPickUp);
    };

    expect(await chosenAfterPricing()).toBe(PICKUP);
    expect(await chosenAfterPricing(DRIVE_THROUGH)).toBe(DRIVE_THROUGH);
    expect([DRIVE_THROUGH, PICKUP]).toContain(await chosenAfterPricing(STALL));
  });

  test.each([
    ['several options chooses none', [STALL, DRIVE_THROUGH], undefined],
    ['one option chooses it', [STALL], STALL],
  ])('a Nobix restaurant with %s, and clears one that it lacks', async (_, offered, chosen) => {
    const app = await startApp({
      brand: 'Nobix',
      restaurant: true,
      before({ catalog }) {
        const { services = [] } = catalog.storeOf('NOBIX', '3001');
        const isKept = (type: string) =>
          !(type in EPickUpOptions) || [PICKUP, ...offered].some((kept) => kept === type);
        catalog.changeStore('3001', { services: services.filter(({ serviceType }) => isKept(serviceType)) });
      },
    });
    app.add('cruiser-burger');
    app.dispatch(app.slices.checkout.actions.setOptionForPickUp(EPickUpOptions.PATIO));
    await price(app);

    expect(app.read(app.select.checkout.selectedOptionForPickUp)).toBe(chosen);
  });

  test.each([
    ['Mervos', 'hearth-classic', DRIVE_THROUGH, ['Pickup', 'Drive-Thru']],
    ['Nobix', 'cruiser-burger', STALL, ['Stall']],
  ] as const)('%s reports a pickup option once, even after several price requests', async (...row) => {
    const [brand, productId, option, reported] = row;
    const app = await startApp({ brand, restaurant: true });
    app.add(productId);
    await price(app);
    app.dispatch(app.slices.checkout.actions.setOptionForPickUp(option));
    await price(app);
    await price(app);

    expect(eventsNamed('location')).toEqual(reported.map((label) => ({ location_engagement: label })));
  });

  test('Mervos’s lines get the prices of the time for which they are ordered', async () => {
    const app = await startApp({
      restaurant: true,
      before({ catalog, flags }) {
        flags.setRemoteConfig({ showFutureOrder: true });
        catalog.changeProduct('hearth-classic', { happyHourPrice: 1 });
        const happyHour = { serviceType: EServiceType.HAPPY_HOUR, hours: week('14:00-16:00'), isActive: true };
        catalog.changeStore('1001', { services: [...(catalog.storeOf('MERVOS', '1001').services ?? []), happyHour] });
      },
    });
    app.add('hearth-classic');
    const pricedFor = async (time: string) => {
      app.dispatch(
        app.core.setFulfillmentTimeAction(`2026-06-10T${time}:00-05:00`, { shouldSkipTimeValidation: true }),
      );
      return (await price(app)).data?.subTotal;
    };

    expect([await pricedFor('15:00'), await pricedFor('19:00')]).toEqual([1, 4.99]);
  });

  test('a Nobix line that was added after the last discount gets a price, too', async () => {
    const app = await startApp({ brand: 'Nobix', restaurant: true });
    app.add('cheese-dippers');
    app.dispatch(getBagDiscount());
    await app.settled();
    app.add('cruiser-burger');

    const { data } = await price(app);

    expect(data?.items.map(({ productId }) => productId)).toEqual(['cheese-dippers', 'cruiser-burger']);
    expect(eventsNamed('begin_checkout')).toMatchObject([
      { value: expect.closeTo((data?.subTotal ?? 0) - 1), location_id: '3001', items: [{}, {}] },
    ]);
  });
});

test('ZAQ’s "as soon as possible" becomes the time that the kitchen promises', async () => {
  const app = await startApp({ brand: 'ZAQ', restaurant: true });
  app.add('rookie-burger');

  const { data } = await price(app);

  expect(app.read(app.select.checkout.fulfillmentTime)).toBe(data?.fulfillment?.pickupTime);
  expect(app.read(app.select.checkout.isAsapSelected)).toBe(true);
  expect(eventsNamed('begin_checkout')).toMatchObject([
    { value: data?.total, affiliation: '2001', items: [{ item_id: 'rookie-burger', item_name: 'Rookie Burger' }] },
  ]);
});

describe.each([
  ['Mervos', 'hearth-classic'],
  ['Nobix', 'cruiser-burger'],
  ['a discounted dish of Nobix', 'cheese-dippers'],
] as const)(
  'after a price has changed, the next price request of %s, %s, succeeds with the new price',
  (place, productId) => {
    test.each([
      ['with the new menu', false],
      ['while the menu still gives the old one', true],
    ])('%s', async (_, isMenuLate) => {
      const app = await startApp({ brand: place === 'Mervos' ? 'Mervos' : 'Nobix', restaurant: true });
      app.add(productId);
      await app.settled();
      app.sandbox.catalog.setPrice(productId, 9.99);
      if (isMenuLate) app.sandbox.faults.add('GET /menu/products', { status: 500, times: 99 });

      expect((await price(app)).error).toMatchObject({ meta: { priceChangesItems: [{ productId }] } });
      expect(eventsNamed('errors')).toMatchObject([{ error_category: 'Checkout Error' }]);
      expect((await price(app)).data?.items).toMatchObject([{ price: 9.99 }]);
      expect((await price(app)).error).toBeUndefined();
    });
  },
);

test('a Nobix dish with a promotion can be ordered after its regular price has changed, even with the old menu', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true });
  app.add('corn-dog');
  app.sandbox.catalog.setPrice('corn-dog', 2.99);
  app.sandbox.faults.add('GET /menu/products', { status: 500, times: 99 });

  expect((await price(app)).error).toMatchObject({ meta: { priceChangesItems: [{ productId: 'corn-dog' }] } });
  expect((await price(app)).data?.subTotal).toBe(1.49);
  expect((await price(app)).error).toBeUndefined();
});

test("if the phone's clock is fast, a happy-hour price is rejected once, and the back end's price is used", async () => {
  const app = await startApp({ restaurant: true, now: '2026-06-10T14:05:00-05:00' });
  app.sandbox.clock.set('2026-06-10T13:40:00-05:00');
  app.add('mini-pork');
  const [line] = app.read(app.select.bag.items);

  expect((await price(app)).error).toMatchObject({ meta: { priceChangesItems: [{ productId: 'mini-pork' }] } });
  expect((await price(app)).data?.subTotal).toBeGreaterThan(line?.price ?? 0);
  expect((await price(app)).error).toBeUndefined();
});

test.each([
  ...['13:36', '13:49', '13:51', '16:49', '16:51'].map((time) => ['a pickup', time]),
  ...['13:12', '13:24', '13:26', '16:24', '16:26'].map((time) => ['a delivery', time]),
])('for %s, ordered at %s, a dish with a happy-hour price costs what the bag shows', async (way, time) => {
  const app = await startApp({ restaurant: true, now: `2026-06-10T${time}:00-05:00` });
  if (way === 'a delivery') await confirmAddress(app);
  // An ASAP order's price must depend on when the food is ready, not on these time slots.
  await price(app, { timeSlotsEnabled: true });
  app.add('mini-pork');

  const { data } = await price(app, { timeSlotsEnabled: true });
  expect(data?.items).toMatchObject([{ price: app.read(app.select.bag.items)[0]?.price }]);
  expect(app.read(app.select.bag.items)[0]?.refusedPrice).toBeUndefined();
});

test("if the phone's clock is fast, the rejected happy-hour price is used when happy hour begins", async () => {
  const app = await startApp({ restaurant: true, now: '2026-06-10T13:51:00-05:00' });
  app.sandbox.clock.set('2026-06-10T13:48:00-05:00');
  const priceInBag = () => app.read(app.select.bag.items)[0]?.price;
  app.add('mini-pork');
  const happyHourPrice = priceInBag();
  await price(app);
  expect(priceInBag()).toBeGreaterThan(happyHourPrice ?? 0);

  app.setNow('2026-06-10T14:00:00-05:00');
  app.dispatch({ type: 'anything' });
  expect(priceInBag()).toBe(happyHourPrice);
});

test.each<[string, (app: App) => void, object]>([
  [
    'a sold-out product',
    ({ sandbox }) => sandbox.catalog.setUnavailable('hearth-classic'),
    { error_category: 'Checkout Error - Unavailable Item' },
  ],
  [
    'a bag over the limit',
    (app) => app.add('hearth-classic', { quantity: 60 }),
    { error_category: 'Bag Error - Max Total Exceeds', error_code: '' },
  ],
  [
    'a server that breaks down',
    ({ sandbox }) => sandbox.faults.add(TALLY, { status: 500, body: { code: 'X1', message: 'Down' } }),
    { error_category: 'Checkout Error', error_code: 'X1', error_description: 'Down', error_description_vendor: 'Down' },
  ],
])('%s is reported once', async (_, spoil, event) => {
  const app = await startMervos();
  spoil(app);
  await price(app);

  expect(eventsNamed('errors')).toMatchObject([event]);
});

test('if there is no response, a lost connection is reported', async () => {
  const app = await startMervos({ keys: { API_CALL_TIMEOUT: '25000' } });
  const runOut = holdTimers('Timeout', 25_000);
  app.sandbox.faults.add(TALLY, { isHeld: true });
  const pricing = price(app);
  await app.until(() => app.sandbox.requests(TALLY).length);
  await runOut();
  await pricing;

  expect(eventsNamed('errors')).toMatchObject([
    { error_category: 'Checkout Error', error_description: expect.stringContaining('connection was interrupted') },
  ]);
});

test.each([
  ['pricing', 'POST /bag/tally', 503, 'DOWN', ['pricing_failure']],
  ['a refused dish', 'POST /bag/tally', 400, undefined, []],
  ['the promo codes', 'POST /customer/rewards/apply', 503, 'GENERIC', ['promo_code_failure', 'pricing_failure']],
])('a failure that keeps everybody from ordering is logged: %s', async (_, route, status, code, names) => {
  const app = await startMervos();
  await applyPromoCode(app, 'SAVE10');
  await app.signIn();
  const reasonCode = app.core.TALLY_EXCEPTION_CODE.PRODUCT_AVAILABILITY_EXCEPTION_CODE;
  const data = status === 400 ? { errors: [{ reasonCode, productId: 'hearth-classic' }] } : undefined;
  const body = { status: 'error', code: 'DOWN', message: 'No card 4111 of Kim', data };
  app.sandbox.faults.add(route, { status, body, times: 9 });
  await price(app);

  const isOutage = ([name]: unknown[]) => /^(pricing|promo_code)_failure$/.test(String(name));
  const facts = { 'payload.status': status, 'payload.code': code, 'payload.locationId': '1001' };
  phone.setOnline(false);
  await price(app);
  const records = callsTo('monitoring').filter(isOutage);
  expect(records).toMatchObject(names.map((name) => [name, facts]));
  expect(JSON.stringify(records)).not.toContain('4111');
});

test('a price request that is given up while it waits for the times is no outage', async () => {
  const app = await startMervos();
  // This request uses the times from the start.
  await price(app, { timeSlotsEnabled: true });
  app.sandbox.faults.add('GET /order/PICKUP/timeslots', { isHeld: true });
  const pricing = price(app, { timeSlotsEnabled: true });
  await app.until(() => app.sandbox.faults.heldCount());
  app.dispatch(app.slices.tally.actions.requestNewPrice());
  app.sandbox.faults.release();
  await pricing;

  expect(app.sandbox.requests(TALLY)).toHaveLength(1);
  expect(callsTo('monitoring').map(([name]) => name)).not.toContain('pricing_failure');
});

test.each([
  ['ZAQ', 'rookie-burger'],
  ['Mervos', 'hearth-classic'],
] as const)('after a rejected time, %s reloads the time slots', async (brand, productId) => {
  const app = await startApp({ brand, restaurant: true });
  app.add(productId);
  const code = app.core.TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE;
  app.sandbox.faults.add(TALLY, { status: 400, body: { code } });
  await price(app, { timeSlotsEnabled: true });

  const sinceRefusal = app.actions.slice(app.actions.findIndex(app.endpoints.postTally.matchRejected));
  expect(sinceRefusal.find(app.endpoints.getTimeSlots.matchFulfilled)?.meta.arg.originalArgs).toMatchObject({
    nextAvailableTimeslotEnabled: brand === 'ZAQ',
  });
  expect(eventsNamed('errors')).toMatchObject([{ error_category: 'Checkout Error - Pickup time Unavailable' }]);
});
