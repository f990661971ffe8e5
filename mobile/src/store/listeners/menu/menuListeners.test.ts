/*
 * Starts the whole app for each test and checks how the menu, the sold-out products and the bag
 * follow the chosen restaurant, the configuration and the clock. A test changes the sandbox's
 * catalog or adds faults, then picks a restaurant, polls or moves the clock, and reads the result
 * through selectors. Recorded requests and log calls show what the state can't, such as how often
 * something was polled. Tests that hold timers restore the mocks at their end.
 */
import { pickStoreAction } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { holdTimers } from '../../../../testing/clock';
import { type App, NOON, startApp } from '../../../../testing/startApp';

const MENU = 'GET /menu/products';
const AVAILABILITY = 'GET /menu/unavailableMenuItems';

const productOf = ({ read, select }: App, id: string) => read(select.product.byId(id));
/**
 * Flattens the arguments of the calls into one list, so that a test can look for single lines.
 */
const loggedLines = () => callsTo('crashReports', 'log').flat();

/** Polls the sold-out products at once, without waiting for the next interval. */
async function pollAvailability({ dispatch, endpoints, read, select }: App, locationId = read(select.user.storeId)) {
  // `forceRefetch` sends a request even if a response is cached, and without a subscription the
  // helper doesn't keep the cache entry in use. Passing another `locationId` loads a list for a
  // restaurant that isn't chosen.
  await dispatch(endpoints.getUnavailableMenuItems.initiate({ locationId }, { forceRefetch: true, subscribe: false }));
}

// The switch is negative: `false` lets the polling run, while `true` and a missing value both
// prevent it. Prices and bag must come out the same in all three cases.
test.each([
  ['with the scheduler', false, true],
  ['without it', true, false],
  ['with a switch that says nothing', undefined, false],
])(
  '%s, the menu and the bag get each restaurant’s prices, and removed toppings stay removed',
  async (_, isOff, polls) => {
    const app = await startApp({
      restaurant: true,
      before({ appVersion, catalog }) {
        appVersion.setConfig({ disableUnavailableMenuService: isOff });
        catalog.setPrice('hearth-classic', 7.77, '1001');
        catalog.setPrice('hearth-classic', 8.88, '1003');
      },
    });
    // The lines get the ids 101, 201 and 301 in this order. The first is then removed and the
    // second marked for removal, so just the third may remain valid.
    for (const id of ['garden-turkey', 'corkscrew-fries-medium', 'hearth-classic']) app.add(id);
    app.dispatch(app.slices.bag.actions.removeMarkedItem(101));
    app.dispatch(app.slices.bag.actions.markItemsToRemove([201]));

    // Returning to 1001 in the second round means that the price must change back from 8.88 to
    // 7.77, not just be set once.
    for (const [storeId, price] of [
      ['1003', 8.88],
      ['1001', 7.77],
    ] as const) {
      await app.pickRestaurant(storeId);
      expect(productOf(app, 'hearth-classic').defaultPrice).toBe(price);
      expect(app.read(app.select.bag.validBagItems)).toMatchObject([
        { lineItemId: 301, productId: 'hearth-classic', price },
      ]);
    }
    expect(app.sandbox.requests(AVAILABILITY).length > 0).toBe(polls);
    expect(callsTo('analytics', 'logEvent')).toContainEqual([
      expect.any(String),
      expect.objectContaining({ store_id: '1003' }),
    ]);
  },
);

test('a menu without its images is used after five seconds, and the images follow when they have loaded', async () => {
  const app = await startApp();
  const { faults, requests } = app.sandbox;
  // A held request gets no response until `release()`.
  faults.add('GET /menu/images', { isHeld: true });
  const passFiveSeconds = holdTimers('Timeout', 5000);
  // Not awaited yet, because picking the restaurant can't finish while the images are held.
  const isOpened = app.pickRestaurant();
  while (!app.read(app.select.menu.hasProducts)) await passFiveSeconds();
  expect(app.read(app.select.menu.images)).toEqual({});

  // The next load finds the menu unchanged, and doesn't request the images again.
  await app.dispatch(app.endpoints.getMenuData.initiate({ locationId: '1001' }, { forceRefetch: true }));
  faults.release();
  await isOpened;
  expect(app.read(app.select.menu.images)).not.toEqual({});
  // One request in total, although the menu was loaded again while the images were still on their
  // way.
  expect(requests('GET /menu/images')).toHaveLength(1);
  jest.restoreAllMocks();
});

test('sold-out products are polled only for the chosen restaurant, at most twice a minute, and the menu less often', async () => {
  const wait = holdTimers('Timeout', 30_000);
  // Both settings have the same value, but after one wait of 30 seconds a second poll is expected
  // and no further menu request.
  const config = { unavailableMenuServiceFrequency: 20, menuRefreshFrequency: 20 };
  const app = await startApp({ restaurant: true, before: ({ appVersion }) => appVersion.setConfig(config) });
  const polls = (storeId: string) =>
    app.sandbox.requests(AVAILABILITY).filter(({ url }) => url.includes(storeId)).length;
  await app.pickRestaurant('1003');
  // Counted after the switch to 1003, so a later poll for 1001 would make the comparison below
  // fail.
  const pollsOfFirst = polls('1001');

  // Set after the first poll for 1003, so the app can learn of it only from the next one.
  app.sandbox.catalog.setUnavailable('hearth-classic', '1003');
  expect(polls('1003')).toBe(1);
  await wait();
  await app.until(() => !productOf(app, 'hearth-classic').isAvailable);

  expect([polls('1001'), polls('1003')]).toEqual([pollsOfFirst, 2]);
  expect(app.sandbox.requests(MENU)).toHaveLength(2);

  // The time passes in the background without a request. Coming back sends the third poll without
  // another wait.
  phone.setAppState('background');
  await wait();
  await app.settled();
  expect(polls('1003')).toBe(2);
  phone.setAppState('active');
  await app.until(() => polls('1003') === 3);

  // Lets the third poll finish first, so that the reset happens during the pause before a fourth.
  await app.settled();
  app.dispatch(app.core.resetSelectedStore());
  await wait();
  await app.settled();
  expect(polls('1003')).toBe(3);
  jest.restoreAllMocks();
});

test('if the start has failed, polling begins when the configuration allows it', async () => {
  const run = await startApp({ restaurant: true });
  run.setNow(Date.parse(NOON) + 31 * 60_000);
  // The faults must be in place before the restart, because they are meant for the requests of the
  // new start.
  run.sandbox.faults.add('GET /appVersion', { status: 404 });
  run.sandbox.faults.add('POST /clearCache', { status: 404 });
  const app = await run.restart();
  const polls = () => app.sandbox.requests(AVAILABILITY).length;
  const pollsBefore = polls();

  // Loading the menu doesn't start the polling by itself. The configuration requested below does.
  await app.dispatch(app.endpoints.refreshMenu.initiate({ locationId: '1001' }));
  await app.settled();
  expect(polls()).toBe(pollsBefore);
  app.dispatch(app.core.refreshApplicationConfig({ platform: 'android', version: '5.2.0' }));
  await app.until(() => polls() > pollsBefore);
});

describe('a list of unavailable products', () => {
  const soldOut = (...ids: string[]) => ({
    status: 200,
    body: { itemUnavailabilityList: ids.map((itemId) => ({ itemId })) },
  });

  test('without a tag is always applied, and ids that aren’t on the menu are ignored', async () => {
    const app = await startApp({ restaurant: true });
    // The second list no longer names the first product, which must therefore become available
    // again.
    for (const id of ['hearth-classic', 'garden-turkey']) {
      app.sandbox.faults.add(AVAILABILITY, soldOut(id, 'unknown'));
      await pollAvailability(app);
    }

    expect(productOf(app, 'hearth-classic').isAvailable).toBe(true);
    expect(productOf(app, 'garden-turkey').isAvailable).toBe(false);
    expect(productOf(app, 'unknown')).toEqual({});
  });

  test('that hasn’t changed doesn’t affect the bag and its discount, even without a tag', async () => {
    const app = await startApp({ brand: 'Nobix', restaurant: true });
    app.add('cruiser-burger');
    // Both polls get the same list. Discount requests are counted after the first has settled, so
    // that only the effect of the repeated list is measured.
    app.sandbox.faults.add(AVAILABILITY, { ...soldOut('cheese-dippers'), times: 2 });
    await pollAvailability(app);
    await app.settled();
    const discounts = app.sandbox.requests('POST /guest/discount').length;
    await pollAvailability(app);
    await app.settled();

    expect(productOf(app, 'cheese-dippers').isAvailable).toBe(false);
    expect(app.sandbox.requests('POST /guest/discount')).toHaveLength(discounts);
  });

  test('is only applied to its own restaurant, and also to a menu that is loaded later', async () => {
    const app = await startApp({ restaurant: true });
    app.sandbox.faults.add(AVAILABILITY, soldOut('hearth-classic'));
    await pollAvailability(app, '1003');
    expect(productOf(app, 'hearth-classic').isAvailable).toBe(true);

    // The restaurant's own request now fails, so the product can be sold out only because of the
    // list received before its menu was loaded.
    app.sandbox.faults.add(AVAILABILITY, { status: 503 });
    await app.pickRestaurant('1003');
    expect(productOf(app, 'hearth-classic').isAvailable).toBe(false);
    expect(loggedLines()).toEqual(expect.arrayContaining(['storeId: 1003', 'unavailable_menu_item_failure']));
  });
});

test('the lines stay in the bag at a restaurant that accepts no orders in the app', async () => {
  const app = await startApp({ restaurant: true });
  app.add('hearth-classic', { quantity: 2 });

  await app.pickRestaurant('1008');
  expect(app.lines()).toEqual(['101: 2 hearth-classic']);
  expect(app.read(app.select.bag.unavailableItems)).toEqual([]);
});

test('a product that sells out stays in the Nobix bag as one line, and the menu keeps its automatic discounts', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true });
  app.add('cruiser-burger');
  app.add('cheese-dippers');
  // Read before the burger sells out, to compare the bag's price with it afterwards.
  const { happyHourPrice, defaultPrice = 0 } = productOf(app, 'cheese-dippers');
  app.sandbox.catalog.setUnavailable('cruiser-burger');
  await pollAvailability(app);
  await app.settled();

  expect(productOf(app, 'cruiser-burger').isAvailable).toBe(false);
  expect(productOf(app, 'cheese-dippers').happyHourPrice).toBeCloseTo(defaultPrice - 1);
  expect(app.lines()).toEqual(['101: 1 cruiser-burger', '201: 1 cheese-dippers']);
  expect(app.read(app.select.bag.items)[1]?.price).toBe(happyHourPrice);
});

test('Nobix’s happy-hour prices begin and end with their hours, and end with the last discount', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true });
  const saving = (id: string) => {
    // A product without a happy-hour price counts as saving 0.
    const { defaultPrice = 0, happyHourPrice = defaultPrice } = productOf(app, id);
    return defaultPrice - happyHourPrice;
  };
  const slushSavingAt = (time: string) => {
    app.setNow(`2026-06-10T${time}:00-05:00`);
    // Moving the clock doesn't notify the store. Any action makes the listeners look at the time
    // again.
    app.dispatch({ type: 'anything' });
    return saving('blue-comet-slush-medium');
  };

  expect(['13:59', '14:01', '16:01'].map((time) => slushSavingAt(time) > 0)).toEqual([false, true, false]);
  // It is still 16:01 here, so this discount doesn't end with the slush's hours.
  expect(saving('cheese-dippers')).toBeCloseTo(1);
  app.dispatch(app.slices.userData.actions.resetYourRewards());
  expect(saving('cheese-dippers')).toBe(0);
});

test('Nobix’s automatic discounts are added to a menu that was loaded without them, and expired ones removed from a stored menu', async () => {
  const slush = 'blue-comet-slush-medium';
  // One minute before the slush's discount ends, so the refreshed menu must still get it. At 16:01
  // the restarted app must show the default price again.
  const app = await startApp({ brand: 'Nobix', restaurant: true, now: '2026-06-10T15:59:00-05:00' });
  const { defaultPrice = 0 } = productOf(app, slush);
  app.dispatch(app.slices.menu.actions.setMenu({ products: {}, loadedAt: undefined }));

  await app.dispatch(app.endpoints.refreshMenu.initiate({ locationId: '3001' })).unwrap();
  await app.settled();
  expect(productOf(app, slush).happyHourPrice).toBeLessThan(defaultPrice);

  app.setNow('2026-06-10T16:01:00-05:00');
  expect(productOf(await app.restart(), slush).happyHourPrice).toBe(defaultPrice);
});

test('a Mervos bag has happy-hour prices while its pickup time is in happy hour, even after a restart', async () => {
  const app = await startApp({
    restaurant: true,
    now: '2026-06-10T13:40:00-05:00',
    before: ({ catalog }) => catalog.changeProduct('hearth-classic', { happyHourPrice: 1 }),
  });
  app.add('hearth-classic');
  const priceIn = ({ read, select }: Pick<App, 'read' | 'select'>) => read(select.bag.items)[0]?.price;
  const priceAt = (time: string) => {
    app.setNow(`2026-06-10T${time}:00-05:00`);
    app.dispatch({ type: 'anything' });
    return priceIn(app);
  };

  // The price changes between 13:49 and 13:51 and between 16:49 and 16:51, not on the hour,
  // because the pickup time counts and not the clock.
  expect(['16:49', '16:51', '13:51', '13:49'].map(priceAt)).toEqual([1, 4.99, 1, 4.99]);
  await app.settled();
  // The last price was 4.99, at 13:49. A price of 1 after the restart shows that it was worked out
  // again for the new time.
  app.setNow('2026-06-10T13:51:00-05:00');
  expect(priceIn(await app.restart())).toBe(1);
});

test('a failed load of the menu is reported, but not one that was aborted for another restaurant’s menu', async () => {
  const app = await startApp({ restaurant: true });
  app.sandbox.faults.add(MENU, { isHeld: true });
  // Dispatched directly, because the menu of 1002 is held and waiting for the pick to finish would
  // block the test. The second menu request shows that the load is under way before 1003 replaces
  // it.
  app.dispatch(pickStoreAction(app.sandbox.catalog.storeOf('MERVOS', '1002')));
  await app.until(() => app.sandbox.requests(MENU).length === 2);
  await app.pickRestaurant('1003');
  expect(loggedLines()).not.toContain('menu_refresh_failure');

  // Repeated, so that further attempts fail too. The products must then be empty, rather than
  // those of the previous restaurant.
  app.sandbox.faults.add(MENU, { status: 500, times: 9 });
  await app.pickRestaurant('1005');
  expect(loggedLines()).toEqual(expect.arrayContaining(['locationId: 1005', 'menu_refresh_failure']));
  expect(app.read(app.select.menu.products)).toEqual({});
});
