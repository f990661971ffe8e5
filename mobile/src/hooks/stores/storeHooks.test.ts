import type { StoreInfo } from '@corvane/core';
import { act } from '@testing-library/react-native';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { type App, startApp } from '../../../testing/startApp';
import { aStoreOpen, week } from '../../../testing/storeHours';

const TIMES = 'GET /order/PICKUP/timeslots';
const NEXT_TIME = 'GET /order/next-available-timeslot';
const DOWNTOWN = { latitude: 41.8837, longitude: -87.6324 };

/** In these tests, it is noon. */
const OPEN = aStoreOpen('10:00-22:00');
const CLOSED = aStoreOpen('15:00-22:00');

function visitHeader(app: App) {
  const { useIsCheckoutAvailable, useStoreBanner, useStoreOpenStatus } = appHooks();
  return renderHookOnScreen(app, () => ({
    ...useIsCheckoutAvailable(),
    ...useStoreBanner(),
    isOpen: useStoreOpenStatus(),
  }));
}

const hoursOf = ({ locationHours, services }: StoreInfo) => ({ locationHours, services });

test.each([
  ['Mervos', 'is open', hoursOf(OPEN), true, true, 'futureOrderAvailability'],
  ['Mervos', 'is closed, with orders for later', hoursOf(CLOSED), true, true, 'storeUnavailable'],
  ['Mervos', 'is closed, without them', hoursOf(CLOSED), false, false, 'storeUnavailable'],
  ['Mervos', 'takes no orders ahead', { orderAheadAvailable: false }, true, false, 'noOrderAheadAvailable'],
  ['Nobix', 'is open', hoursOf(OPEN), false, true, 'storeAvailableForOrdering'],
  ['Nobix', 'is closed', hoursOf(CLOSED), false, true, 'storeUnavailable'],
  [
    'Nobix',
    'is open, but not yet for orders ahead',
    hoursOf(aStoreOpen('10:00-22:00', { orderAhead: week('15:00-22:00') })),
    false,
    false,
    'futureOrderAvailability',
  ],
  ['ZAQ', 'is open', hoursOf(OPEN), false, true, 'futureOrderAvailability'],
] as const)('checkout at a store of %s that %s', async (brand, _, change, showFutureOrder, isAvailable, reason) => {
  const app = await startApp({
    brand,
    restaurant: true,
    before({ catalog, flags }) {
      flags.setRemoteConfig({ showFutureOrder });
      for (const storeId of ['1001', '2001', '3001']) catalog.changeStore(storeId, change);
    },
  });
  const { result } = await visitHeader(app);

  expect(result.current).toMatchObject({
    isAvailable,
    reason,
    showBanner: !isAvailable,
    // A closed Nobix restaurant accepts no orders, not even for later.
    showNoTimeslotsBanner: brand === 'Nobix' && reason === 'storeUnavailable',
    shouldShowStoreClosedBanner: brand === 'Mervos' && isAvailable && reason === 'storeUnavailable',
  });
});

test('without a store, checkout is available; if ordering is switched off, it isn’t at any store', async () => {
  const app = await startApp({ before: ({ appVersion }) => appVersion.setConfig({ enableOA: false }) });
  const { result, perform } = await visitHeader(app);
  expect(result.current).toMatchObject({ isAvailable: true, reason: 'noStoreSelected', showBanner: false });

  await perform(() => app.pickRestaurant());
  expect(result.current).toMatchObject({ isAvailable: false, reason: 'noOrderAheadAvailable', showBanner: true });
});

test('the banner tells if a store has stopped delivering', async () => {
  const app = await startApp({ restaurant: true });
  const { result, perform } = await visitHeader(app);
  const { dispatch, endpoints } = app;
  await perform(async () => {
    const place = await dispatch(endpoints.getPlaceLocationDetails.initiate(DOWNTOWN)).unwrap();
    const { placeId, streetNumber, street, city, state, zipCode } = place;
    const address = { addressLine1: `${streetNumber} ${street}`, city, state, zipCode };
    await dispatch(endpoints.validateDeliveryLocationDetails.initiate({ placeId, address })).unwrap();
  });
  expect(result.current.isAvailable).toBe(true);

  const store = app.read(app.select.user.store);
  await perform(() => app.dispatch(app.core.pickStoreAction({ ...OPEN, ...store, isDeliveryEnabled: false })));
  expect(result.current).toMatchObject({
    isAvailable: false,
    reason: 'deliveryDisabled',
    showBanner: true,
    bannerText: expect.stringMatching(/deliver/i),
  });
});

test('after the last pickup of the day, the customer is told that the store takes orders for later', async () => {
  const app = await startApp({
    restaurant: true,
    before: ({ catalog }) => catalog.changeStore('1001', hoursOf(aStoreOpen('10:00-12:30'))),
  });
  const { result, rerender } = await visitHeader(app);
  expect(result.current).toMatchObject({ isOpen: true, shouldShowStoreClosedBanner: false });

  app.setNow('2026-06-10T12:15:00-05:00');
  rerender(undefined);
  expect(result.current).toMatchObject({ isOpen: false, shouldShowStoreClosedBanner: true });
});

describe('ZAQ’s times', () => {
  test.each([
    { when: 'are refused', fault: { status: 400 }, showNoTimeslotsBanner: true },
    { when: 'are lost with the connection', fault: { breakOff: 'before' }, showNoTimeslotsBanner: false },
  ] as const)(
    'if they $when, checkout waits: banner $showNoTimeslotsBanner',
    async ({ fault, showNoTimeslotsBanner }) => {
      const app = await startApp({
        brand: 'ZAQ',
        restaurant: true,
        before: ({ faults }) => [TIMES, NEXT_TIME].map((route) => faults.add(route, { ...fault, times: 99 })),
      });
      const { result } = await visitHeader(app);
      expect(result.current).toMatchObject({
        isAvailable: false,
        reason: 'noTimeslots',
        showBanner: false,
        showNoTimeslotsBanner,
      });
    },
  );

  test('if only the list is missing, the next time can be chosen', async () => {
    const app = await startApp({
      brand: 'ZAQ',
      restaurant: true,
      before: ({ faults }) => faults.add(TIMES, { status: 500, times: 99 }),
    });
    const { result } = await visitHeader(app);
    expect(result.current).toMatchObject({ isAvailable: true, showBanner: false, showNoTimeslotsBanner: false });
    expect(app.read(app.select.checkout.times)).toHaveLength(1);
  });

  test('if only the next time is missing, checkout continues', async () => {
    const app = await startApp({
      brand: 'ZAQ',
      restaurant: true,
      before: ({ faults }) => faults.add(NEXT_TIME, { status: 400, times: 99 }),
    });
    const { result } = await visitHeader(app);
    expect(result.current).toMatchObject({
      isAvailable: true,
      reason: 'noNextAvailableTimeslot',
      showNoTimeslotsBanner: true,
    });
  });
});

test('the pins are the stores that were found, after the nearest one is known, and the list stays the same object', async () => {
  const app = await startApp();
  const [first, second] = [OPEN, { ...OPEN, storeId: '2' }];
  const { result, rerender } = await renderHookOnScreen(app, appHooks().useStorePins);
  act(() => void app.dispatch(app.core.setStoreList({ storeList: [first, second], loadedAt: '' })));
  expect(result.current).toEqual([]);

  rerender(second);
  const pins = result.current;
  expect(pins.map(({ store, isNearest }) => [store.storeId, isNearest])).toEqual([
    ['1', false],
    ['2', true],
  ]);
  rerender(second);
  expect(result.current).toBe(pins);
});
