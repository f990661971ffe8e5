import { EOrderStatuses } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { act, cleanupAsync, fireEvent, screen } from '@testing-library/react-native';
import { confirmAddress, orderOutcome, pressPayInStore, priceBag, typeGuestDetails } from '../../../testing/checkout';
import { coldStart, eventually, showApp } from '../../../testing/showApp';
import { relaunch, startApp } from '../../../testing/startApp';

const on = (variable: string) => ({ enabled: true, variables: { [variable]: true } });

describe('start-up', () => {
  test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s loads everything once, and the flags first', async (brand) => {
    const app = await coldStart(brand);
    await app.started();
    // The alert that asks for consent appears late, and must not make the app repeat a request.
    await eventually(() => expect(phone.alerts).toHaveLength(1));
    await app.idle();

    const routes = app.sandbox.requests('').map(({ route }) => route);
    const repeated = routes.filter((route, index) => routes.indexOf(route) !== index);
    expect(routes[0]).toMatch('GET /remote-config');
    expect(routes).toEqual(expect.arrayContaining(['GET /contentful/get-mobile-content-data', 'GET /menu/products']));
    // The version check confirms its response by a second call.
    expect(repeated).toEqual(['GET /appVersion']);
    expect(phone.isSplashHidden).toBe(true);
    // The customer hasn't answered the question about consent yet.
    expect(callsTo('attribution', 'setConsent')).toEqual([]);
    expect(app.getState().checkout.deliveryEnabled).toBe(brand !== 'Mervos');
  });

  test('the home of a ZAQ member loads its content once, and shows the stored top picks until then', async () => {
    const run = await startApp({ brand: 'ZAQ', signedIn: true, restaurant: true });
    const { faults, requests } = run.sandbox;
    const timesAsked = () => requests('GET /contentful/get-mobile-content-data').length;
    const before = timesAsked();

    faults.add('GET /menu/products', { isHeld: true, times: 1 });
    const app = await showApp(await run.restart());
    await eventually(() => expect(faults.heldCount()).toBe(1));
    expect(screen.getByText('Stadium Nachos')).toBeOnTheScreen();
    faults.release();

    await app.started();
    expect(timesAsked()).toBe(before + 1);
  });

  test('Nobix shows a loader until the menu has loaded, or an error, and follows the link that started the app after a retry', async () => {
    const run = await startApp({ brand: 'Nobix', restaurant: true });
    // The stored menu is too old after 15 minutes.
    run.setNow(Date.now() + 16 * 60_000);
    run.sandbox.faults.add('GET /menu/products', { isHeld: true, status: 404, times: 99 });
    phone.initialLink = 'nobix://open?$locationId=3002';
    const app = await showApp(await relaunch('Nobix'));
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    expect(screen.queryByTestId('menu tab')).toBeNull();
    run.sandbox.faults.release();
    await eventually(() => screen.getByText("We're Sorry"));

    run.sandbox.faults.clear();
    fireEvent.press(screen.getByText('Refresh'));
    await app.started();
    await eventually(() => expect(app.read(app.select.user.storeId)).toBe('3002'));
    expect(app.currentRoute()?.name).toBe('MENU');
  });

  test('after the start of Nobix, neither a late call nor a later failure closes the open screen', async () => {
    phone.permissions.location = 'granted';
    const run = await startApp({ brand: 'Nobix', signedIn: true });
    run.sandbox.faults.add('GET /contentful/alert-banner-data', { isHeld: true });
    const app = await showApp(await run.restart());
    await eventually(() => screen.getByTestId('menu tab'));
    await app.navigate('LOCATIONS_STACK');

    // Let the banner's request finish. Then the app loads the favorites, which must not close the open screen.
    run.sandbox.faults.release();
    await app.idle();
    expect(app.rootRoutes()).toContain('LOCATIONS_STACK');

    run.sandbox.faults.add('GET /contentful/get-mobile-content-data', { status: 404, times: 99 });
    const content = app.endpoints.getAssembledData.initiate(
      { locationId: '', isLoggedIn: true },
      { forceRefetch: true },
    );
    await act(async () => void (await app.dispatch(content)));
    await app.idle();
    expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
  });

  test('Nobix opens with the stored data while the services are down', async () => {
    const run = await startApp({ brand: 'Nobix', restaurant: true });
    run.sandbox.faults.add('', { status: 503, times: 999 });
    const app = await showApp(await run.restart());
    await app.started();

    await app.navigate('MENU_STACK');
    await eventually(() => screen.getByText('Burgers'));
    expect(screen.queryByText("We're Sorry")).toBeNull();
  });

  const leaveAndReturn = () => (['background', 'active'] as const).map(phone.setAppState);
  const loseAndFindNetwork = () => [false, true].map(phone.setOnline);

  test.each([
    ['Nobix', 'the customer', leaveAndReturn],
    ['Nobix', 'the network', loseAndFindNetwork],
    ['Mervos', 'the customer', leaveAndReturn],
    ['ZAQ', 'the network', loseAndFindNetwork],
  ] as const)('a failed start of %s is retried when %s is back', async (brand, _, comeBack) => {
    const app = await coldStart(brand, ({ faults }) => faults.add('', { status: 404, times: 999 }));
    await eventually(() => screen.getByText("We're Sorry"));
    await app.idle();

    app.sandbox.faults.clear();
    await act(async () => void comeBack());
    await app.started();
    expect(screen.queryByText("We're Sorry")).toBeNull();
    expect(app.read(app.select.menu.hasProducts)).toBe(true);
    expect(app.getState().applicationConfig.loadedAt).toBeDefined();
  });

  test('another brand shows its tabs even if the start-up calls fail', async () => {
    const app = await coldStart('Mervos', ({ faults }) => faults.add('GET /menu', { status: 404, times: 99 }));
    await app.started();
    expect(app.currentRoute()?.name).toBe('HOME');
  });
});

describe('a return to the app', () => {
  async function comeBackAfter(minutes: number, app: Awaited<ReturnType<typeof showApp>>) {
    await act(async () => phone.setAppState('background'));
    jest.setSystemTime(Date.now() + minutes * 60_000);
    await act(async () => phone.setAppState('active'));
    await app.idle();
  }

  test.each(['a member', 'a guest'])('shows %s the new status of their order', async (customer) => {
    const run = await startApp({
      restaurant: true,
      signedIn: customer === 'a member',
      before: ({ catalog }) => catalog.changeStore('1001', { payInStore: true }),
    });
    run.add('hearth-classic');
    typeGuestDetails(run);
    await priceBag(run);
    pressPayInStore(run);
    const orderId = (await orderOutcome(run)).data?.orderId ?? '';
    const app = await showApp(run);
    await app.started();
    run.sandbox.orders.setStatus(orderId, EOrderStatuses.READY_FOR_PICKUP);

    await comeBackAfter(10, app);
    expect(app.read(app.select.order.byId(orderId))?.orderStatus).toBe('READY_FOR_PICKUP');
  });

  test('after a long time refetches the alert of the day', async () => {
    const app = await coldStart('Mervos');
    await app.started();
    app.sandbox.content.showAlert('Closed for the holiday');

    await comeBackAfter(10, app);
    expect(screen.queryByText('Closed for the holiday')).toBeNull();
    await comeBackAfter(600, app);
    expect(screen.getAllByText('Closed for the holiday').length).toBeGreaterThan(0);
  });
});

test('a guest sees the loyalty message, even at the first start of the app', async () => {
  const app = await coldStart('ZAQ', ({ content }) => content.showModal('post-launch-guest'));
  await app.started();
  await eventually(() => expect(app.currentRoute()?.name).toBe('COMMUNICATION_MODAL'));
});

describe('an incoming link', () => {
  test.each([
    ['Mervos', '1002'],
    ['Nobix', '3002'],
  ] as const)('%s: a store link closes the open pages, picks the store once and shows the menu', async (brand, id) => {
    const app = await coldStart(brand);
    await app.started();
    await app.navigate('APP_MENU_SCREEN');

    await act(() => phone.openLink(`app://open?$locationId=${id}`));
    await app.idle();
    expect([app.rootRoutes(), app.currentRoute()?.name]).toEqual([['APP_TABS'], 'MENU']);
    expect(app.read(app.select.user.storeId)).toBe(id);
    expect(app.sandbox.requests(`GET /stores/${id}/details`)).toHaveLength(1);
    expect(app.getState().deeplink.clickedDeeplink).toBe(false);

    // The link also works a second time, from another tab.
    await app.navigate('ORDERS_STACK');
    await act(() => phone.openLink(`app://open?$locationId=${id}`));
    await app.idle();
    expect(app.currentRoute()?.name).toBe('MENU');
  });

  test.each([
    ['ZAQ', '2003'],
    ['Nobix', '3002'],
  ] as const)(
    '%s: a store link keeps a delivery from the same store, and tells the customer if another store ends the delivery',
    async (brand, other) => {
      const run = await startApp({ brand, restaurant: true });
      await confirmAddress(run);
      const app = await showApp(run);
      await app.started();
      const { user } = app.select;
      const delivering = app.read(user.storeId);

      await act(() => phone.openLink(`app://open?$locationId=${delivering}`));
      await app.idle();
      expect([app.currentRoute()?.name, app.read(user.storeId), app.read(user.isDelivery)]).toEqual([
        'MENU',
        delivering,
        true,
      ]);

      await act(() => phone.openLink(`app://open?$locationId=${other}`));
      await app.idle();
      expect([app.read(user.storeId), app.read(user.isDelivery)]).toEqual([other, false]);
      expect(phone.toasts.at(-1)?.text1).toBe('Your order is now for pickup');
    },
  );

  test('a store link to an unknown store shows an error, and a store that loads after the customer’s own choice is ignored', async () => {
    const app = await showApp(await startApp({ restaurant: true }));
    await app.started();
    const chosen = () => app.read(app.select.user.storeId);

    await act(() => phone.openLink('app://open?$locationId=9999'));
    await app.idle();
    expect([chosen(), phone.toasts.at(-1)?.text1]).toEqual([
      '1001',
      expect.stringMatching(/restaurant from your link/),
    ]);

    app.sandbox.faults.add('GET /stores/1002/details', { isHeld: true });
    await act(() => phone.openLink('app://open?$locationId=1002'));
    await act(() => app.pickRestaurant('1003'));
    app.sandbox.faults.release();
    await app.idle();
    expect(chosen()).toBe('1003');
  });

  test('a product link that starts Nobix waits until the configuration allows it, even after a failed call', async () => {
    phone.initialLink = 'nobix://open/products?item_id=garage-burger';
    const app = await coldStart('Nobix', ({ faults }) => faults.add('GET /appVersion', { status: 404, times: 99 }));
    await app.started();
    expect(app.currentRoute()?.name).toBe('HOME');

    app.sandbox.faults.clear();
    await act(async () => app.dispatch(app.core.refreshApplicationConfig({ platform: 'android', version: '5.2.0' })));
    await app.idle();
    expect(app.currentRoute()).toMatchObject({ name: 'SINGLE_PRODUCT_DETAILS', params: { id: 'garage-burger' } });
  });

  test('a link to a dish that isn’t in the stored menu waits for the new menu', async () => {
    const run = await startApp({
      restaurant: true,
      before({ catalog, faults }) {
        const { categories, topPicks, products, ...menu } = catalog.menuOf('MERVOS', '1001');
        const { 'hearth-classic': _, ...older } = products;
        const body = { ...menu, products: older, mappedCategories: { categories, topPicks } };
        faults.add('GET /menu/products', { status: 200, times: 1, body });
      },
    });
    await run.settled();
    const restarted = await run.restart();
    expect(restarted.getState().menu.products).not.toHaveProperty('hearth-classic');
    phone.initialLink = 'app://open/products?item_id=hearth-classic';

    const app = await showApp(restarted);
    await app.started();
    expect(app.currentRoute()).toMatchObject({ name: 'SINGLE_PRODUCT_DETAILS', params: { id: 'hearth-classic' } });
  });

  test('a link is followed during the start-up calls, and a newer link replaces it', async () => {
    phone.initialLink = 'app://open/orders';
    const app = await coldStart('Mervos', ({ faults }) => {
      faults.add('GET /menu', { isHeld: true });
      faults.add('GET /contentful', { isHeld: true });
    });
    await eventually(() => expect(app.currentRoute()?.name).toBe('ORDERS_SUMMARY'));

    await act(() => phone.openLink('app://open/products?item_id=hearth-classic'));
    await eventually(() => expect(app.currentRoute()?.name).toBe('MENU'));
    app.sandbox.faults.release();
    await app.started();
    expect(app.currentRoute()?.name).toBe('SINGLE_PRODUCT_DETAILS');
  });

  test('each link that opens the app is followed, even if the JavaScript was still running', async () => {
    phone.initialLink = 'app://open/orders';
    const run = await coldStart('Mervos');
    await eventually(() => expect(run.currentRoute()?.name).toBe('ORDERS_SUMMARY'));
    await run.idle();

    // The back button ends the Android activity, but the JavaScript keeps running.
    await cleanupAsync();
    phone.initialLink = 'app://open/products?item_id=hearth-classic';
    const app = await showApp(run);
    await app.started();
    expect(app.currentRoute()?.name).toBe('SINGLE_PRODUCT_DETAILS');
  });

  test.each([
    ['orders', undefined, 'ORDERS_SUMMARY', ''],
    ['orders', 'BAG_STACK', 'BAG_SCREEN', ''],
    ['orders', 'LEGAL_INFO_STACK', 'LEGAL_INFO', ''],
    ['orders', 'APP_MENU_SCREEN', 'ORDERS_SUMMARY', ''],
    // A customer without a restaurant gets the one in the link.
    ['?$locationId=1002', 'BAG_STACK', 'BAG_SCREEN', '1002'],
  ])('%s waits for the configuration, unless the customer opens %s', async (path, opened, page, storeId) => {
    phone.initialLink = `app://open/${path}`;
    const app = await coldStart('Mervos', ({ faults }) => faults.add('GET /appVersion', { isHeld: true }));
    await eventually(() => expect(app.currentRoute()?.name).toBe('HOME'));

    if (opened) await app.navigate(opened);
    app.sandbox.faults.release();
    await app.idle();
    expect([app.currentRoute()?.name, app.read(app.select.user.storeId)]).toEqual([page, storeId]);
  });

  test.each([
    ['Mervos', 'deals/set-price', 'DEALS_LIST', undefined, 'DEAL_DETAILS'],
    ['Mervos', 'deals/set-price', 'DEALS_LIST', 'ORDERS_STACK', 'ORDERS_SUMMARY'],
    ['Mervos', 'deals/set-price', 'DEALS_LIST', 'APP_MENU_SCREEN', 'DEAL_DETAILS'],
    ['Nobix', 'rewards/set-price', 'USER_REWARDS', undefined, 'BAG_SCREEN'],
  ] as const)(
    '%s: %s waits at %s for the new offers (the customer opens: %s)',
    async (brand, path, list, opened, page) => {
      const run = await startApp({ brand, restaurant: true });
      run.sandbox.faults.add('GET /customer/account/rewards', { status: 400, times: 99 });
      await run.signIn();
      const restarted = await run.restart();
      run.sandbox.faults.clear();
      run.sandbox.faults.add('GET /customer/account/rewards', { isHeld: true });
      phone.initialLink = `app://open/${path}`;

      const app = await showApp(restarted);
      await eventually(() => expect(app.currentRoute()?.name).toBe(list));
      if (opened) await app.navigate(opened);
      run.sandbox.faults.release();
      await app.started();
      if (opened === 'APP_MENU_SCREEN') {
        expect(app.currentRoute()?.name).toBe(opened);
        await act(async () => app.navigationRef.current?.goBack());
        await app.idle();
      }
      expect(app.currentRoute()?.name).toBe(page);
    },
  );

  test('only a link is stored, and replaces a waiting one, but not a start without a link or an error', async () => {
    const app = await startApp();
    const { handleIncomingLink } = jest.requireActual<typeof import('./handleIncomingLink')>('./handleIncomingLink');
    const params = { '+clicked_branch_link': true, '~referring_link': 'https://links.example/a' };

    await app.dispatch(handleIncomingLink({ params }, undefined));
    await app.dispatch(handleIncomingLink({ error: 'timed out' }, undefined));
    expect(app.getState().deeplink).toMatchObject({
      clickedDeeplink: false,
      deepLinkError: { error: true, errorMessage: 'timed out' },
    });

    const isTakenIn = app.dispatch(handleIncomingLink({ params }, 'https://links.example/a'));
    await app.dispatch(handleIncomingLink({ params: { '+clicked_branch_link': false } }, undefined));
    await isTakenIn;
    expect(app.getState().deeplink.deeplinkParams).toMatchObject({
      error: false,
      params,
      uri: 'https://links.example/a',
    });
  });
});

test('a change of screen is reported once, and to each service only with its consent', async () => {
  const app = await coldStart('Mervos', ({ flags }) => flags.setExperiments({ moengage_flag: on('moengage_enabled') }));
  await app.started();
  await act(() => app.core.saveConsent({ purposes: { analytics: false, personalization: true } }));
  await eventually(() => expect(callsTo('messaging', 'start')).not.toHaveLength(0));

  await app.navigate('BAG_STACK');
  await app.navigate('SINGLE_PRODUCT_DETAILS', { id: 'first' });
  await app.navigate('SINGLE_PRODUCT_DETAILS', { id: 'second' });
  await app.idle();

  expect(callsTo('analytics', 'logScreenView').flat()).toEqual([
    { screen_name: 'BAG_SCREEN', screen_class: 'BAG_SCREEN' },
    { screen_name: 'SINGLE_PRODUCT_DETAILS', screen_class: 'SINGLE_PRODUCT_DETAILS' },
  ]);
  expect(callsTo('messaging', 'setContext').at(-1)).toEqual([['SINGLE_PRODUCT_DETAILS', 'second']]);
  expect(callsTo('sessionReplay')).toEqual([]);
});

test('the time slots are refetched when the customer or the network comes back, if a store is chosen', async () => {
  const app = await showApp(await startApp());
  await app.started();
  const slotRequests = () => app.actions.filter((action) => app.endpoints.getTimeSlots.matchPending(action)).length;
  async function after(...changes: (() => void)[]) {
    const before = slotRequests();
    for (const change of changes) await act(change);
    await app.idle();
    return slotRequests() - before;
  }
  const leaveAndReturn = [
    () => phone.setAppState('background'),
    () => void jest.setSystemTime(Date.now() + 60_000),
    () => phone.setAppState('active'),
  ];

  expect(await after(...leaveAndReturn)).toBe(0);
  await act(() => app.pickRestaurant());
  expect(await after(...leaveAndReturn)).toBe(1);
  expect(await after(() => phone.setOnline(false))).toBe(0);
  expect(await after(() => phone.setOnline(true))).toBe(1);
});
