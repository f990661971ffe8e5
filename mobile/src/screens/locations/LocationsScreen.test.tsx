import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BURGER, eventsNamed } from '../../../testing/checkout';
import { pause } from '../../../testing/clock';
import { openScreen } from '../../../testing/openScreen';
import { openStoreList, submitSearch, toastTexts } from '../../../testing/openStoreList';
import { eventually } from '../../../testing/showApp';

const MENU = 'GET /menu/products';

/** Presses a store's button, and ends while the server holds back that store's menu. */
async function pickWithSlowMenu({ sandbox, user }: Awaited<ReturnType<typeof openStoreList>>, button: string) {
  const asked = sandbox.requests(MENU).length;
  sandbox.faults.add(MENU, { isHeld: true, times: 1 });
  await user.press(screen.getByTestId(button));
  await eventually(() => expect(sandbox.requests(MENU)).toHaveLength(asked + 1));
}

test('the list starts around the customer and pages, and a pick in a store’s details opens its menu', async () => {
  const { press, read, select, currentRoute, rootRoutes, sandbox } = await openStoreList();

  expect(sandbox.requests('GET /stores')).toHaveLength(1);
  expect(screen.queryByLabelText(/favorite/i)).toBeNull();
  await press('View More');
  expect(read(select.store.list).length).toBeGreaterThan(10);
  expect(screen.queryByText('View More')).toBeNull();

  await press('storeInfo - 1002');
  await press('Order Pickup');

  expect(read(select.user.storeId)).toBe('1002');
  expect(rootRoutes()).toEqual(['APP_TABS']);
  expect(currentRoute()?.name).toBe('MENU');
  expect(eventsNamed('cta_locationorder')).toMatchObject([{ label: '1002' }]);
});

test('an empty list says nothing while a search runs, a failure shows, and the last search wins', async () => {
  const { idle, sandbox, read, select } = await openStoreList();

  submitSearch('Galena');
  await idle();
  expect(screen.getByText('Consider Moving')).toBeOnTheScreen();
  submitSearch('No such place');
  await idle();
  expect(toastTexts()).toEqual([]);

  sandbox.faults.add('GET /stores', { status: 500, times: 1 });
  submitSearch('Chicago');
  await idle();
  expect(screen.getByText(/connection issue/)).toBeOnTheScreen();
  expect(toastTexts()).toEqual([]);

  sandbox.faults.add('GET /stores', { status: 404, times: 1 });
  submitSearch('Chicago');
  await idle();
  expect(screen.getByText('Consider Moving')).toBeOnTheScreen();

  const asked = sandbox.requests('GET /stores').length;
  sandbox.faults.add('GET /stores', { isHeld: true, times: 1 });
  submitSearch('Denver');
  await eventually(() => expect(sandbox.requests('GET /stores')).toHaveLength(asked + 1));
  await eventually(() => expect(screen.queryByText('Consider Moving')).toBeNull());
  submitSearch('New York');
  sandbox.faults.release();
  await idle();
  expect(read(select.store.list)[0]?.contactDetails?.state).toBe('NY');
});

test('a late refresh of the chosen restaurant leaves what was searched for since', async () => {
  const { idle, sandbox, read, select, dispatch, getState } = await openStoreList({ restaurant: true });
  sandbox.faults.add('GET /stores', { isHeld: true, times: 1 });
  const { refreshStore } = jest.requireActual<typeof import('../../store/listeners/location/refreshStore')>(
    '../../store/listeners/location/refreshStore',
  );
  const { queryApi } = jest.requireActual<typeof import('../../store/appStore')>('../../store/appStore');
  const refresh = refreshStore(queryApi, dispatch, getState());
  await eventually(() => expect(sandbox.faults.heldCount()).toBe(1));

  submitSearch('New York');
  await eventually(() => expect(read(select.store.list)[0]?.contactDetails?.state).toBe('NY'));
  sandbox.faults.release();
  await act(async () => void (await refresh?.search));
  await idle();

  expect(read(select.store.list)[0]?.contactDetails?.state).toBe('NY');
});

test('a search elsewhere leaves no store to press, and “View More” continues it if it answered under another page', async () => {
  const { idle, navigate, press, goBack, sandbox, read, select } = await openStoreList();
  sandbox.faults.add('GET /stores', { isHeld: true, times: 1 });
  submitSearch('New York');
  await eventually(() => expect(sandbox.requests('GET /stores')).toHaveLength(2));
  expect(screen.queryByTestId('storeInfo - 1001')).toBeNull();
  await navigate('LEGAL_MESSAGE', { legalMessage: 'Terms apply.' });
  sandbox.faults.release();
  await idle();
  await goBack();

  await press('View More');

  expect(read(select.store.list).length).toBeGreaterThan(10);
  expect(read(select.store.list).filter(({ contactDetails }) => contactDetails?.state !== 'NY')).toEqual([]);
});

test('a search elsewhere that fails gives the listed stores back, and a refresh around the same place keeps them', async () => {
  const { idle, sandbox } = await openStoreList();
  submitSearch('New York');
  await idle();
  const listed = () => screen.queryAllByTestId(/^storeInfo/).length;
  const before = listed();
  expect(before).toBeGreaterThan(1);

  sandbox.faults.add('GET /stores', { isHeld: true, times: 1 });
  await act(() => screen.getByTestId('storeList').props.refreshControl.props.onRefresh());
  await eventually(() => expect(sandbox.faults.heldCount()).toBe(1));
  expect(listed()).toBe(before);
  sandbox.faults.release();
  await idle();

  sandbox.faults.add('GET /stores', { isHeld: true, status: 500, times: 1 });
  fireEvent.press(screen.getByRole('button', { name: /my location/i }));
  await eventually(() => expect(sandbox.faults.heldCount()).toBe(1));
  expect(listed()).toBe(0);
  sandbox.faults.release();
  await idle();
  expect(listed()).toBe(before);
  expect(toastTexts()).toHaveLength(1);
});

test('a store without coordinates has a card but no pin, and leaves the map where it is', async () => {
  const { idle, press, read, select } = await openStoreList();
  submitSearch('Philadelphia');
  await idle();
  const mapPosition = read(select.geolocation.geolocationSelectedOnMap);

  await press('storeListItem - 1045');

  expect(screen.getAllByTestId('mapPin')).toHaveLength(read(select.store.list).length - 1);
  expect(read(select.geolocation.geolocationSelectedOnMap)).toEqual(mapPosition);
});

test('Nobix’s pins show the numbers of the list, also after a search nearby has changed its order', async () => {
  const { press, read, select } = await openStoreList({ brand: 'Nobix' });
  const thirdStore = () => read(select.store.list)[2]?.storeId;
  const pins = () => screen.getAllByTestId('mapPin');
  for (const pin of pins()) fireEvent(pin, 'layout', { nativeEvent: { layout: { height: 42 } } });
  // Wait until Android stops redrawing the pins.
  await act(() => pause(600));
  expect(thirdStore()).toBe('3003');

  phone.position = { latitude: 41.8837, longitude: -87.6284 };
  await press('Use my location');

  expect(thirdStore()).toBe('3004');
  const [highlighted, ...others] = pins();
  expect(highlighted).toHaveTextContent('');
  for (const [index, pin] of others.entries()) expect(pin).toHaveTextContent(`${index + 2}`);
});

test('a press on a card that a store’s details have just covered moves neither map nor highlight', async () => {
  const { user, goBack, read, select } = await openStoreList();
  await user.press(screen.getByTestId('storeListItem - 1002'));
  const mapPosition = read(select.geolocation.geolocationSelectedOnMap);

  const other = screen.getByTestId('storeListItem - 1003');
  await user.press(screen.getByTestId('storeInfo - 1002'));
  await user.press(other);
  await goBack();

  expect(read(select.geolocation.geolocationSelectedOnMap)).toEqual(mapPosition);
  expect(screen.getByTestId(/^highlightedStore/)).toHaveProp('testID', 'highlightedStore - 1002');
});

test('two presses add a reorder’s lines once', async () => {
  const addToBagItems = [{ productId: 'hearth-classic', price: 5, quantity: 1 }];
  const { idle, lines, currentRoute } = await openStoreList({}, { isReordering: true, reorderData: { addToBagItems } });
  const [first, second] = [screen.getByTestId('Pickup - 1001'), screen.getByTestId('Pickup - 1002')];

  await act(async () => {
    fireEvent.press(first);
    await Promise.resolve();
    fireEvent.press(second);
  });
  await idle();

  expect(lines()).toEqual(['101: 1 hearth-classic']);
  expect(currentRoute()?.name).toBe('BAG_SCREEN');
});

test('a reorder is not for another customer who has signed in since', async () => {
  const reorderData = {
    addToBagItems: [{ productId: 'hearth-classic', price: 5, quantity: 1 }],
    customerId: 'earlier-customer',
  };
  const { press, lines } = await openStoreList({ signedIn: true }, { isReordering: true, reorderData });
  await press('Pickup - 1001');
  expect(lines()).toEqual([]);
});

test.each([
  { brand: 'Mervos', button: 'Pickup - 1002' },
  { brand: 'ZAQ', button: 'Pickup Order - 2002' },
  { brand: 'Nobix', button: 'Order Now - 3002' },
] as const)('$brand’s checkout takes another restaurant at once, and its price when the menu is there', async (row) => {
  phone.permissions.location = 'granted';
  const app = await openScreen('CHECKOUT', undefined, {
    brand: row.brand,
    restaurant: true,
    arrange: ({ add }) => add(BURGER[row.brand]),
  });
  const prices = () => app.sandbox.requests('POST /bag/tally').map(({ body }) => body);
  await app.open('LOCATIONS', { changeLocation: app.core.changeLocation });

  await pickWithSlowMenu(app, row.button);
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'CHECKOUT_STACK']);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(prices()).toHaveLength(1);

  app.sandbox.faults.release();
  await app.idle();
  expect(prices()).toMatchObject([{}, { locationId: app.read(app.select.user.storeId) }]);
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
});

test('Nobix waits for the new menu, then drops the page of a product that it lacks', async () => {
  phone.permissions.location = 'granted';
  const app = await openScreen('MENU', undefined, { brand: 'Nobix', restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'only-at-the-old-store' });
  await app.open('LOCATIONS', {});

  await pickWithSlowMenu(app, 'Order Now - 3002');
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'FULL_LOADER']);
  app.sandbox.faults.release();
  await eventually(() => expect(app.rootRoutes()).toEqual(['APP_TABS']));
  await app.idle();

  expect(app.currentRoute()?.name).toBe('MENU');
});

test('the loader does not wait for a menu that has arrived already', async () => {
  const { rootRoutes } = await openScreen('FULL_LOADER', {}, { brand: 'Nobix', restaurant: true });

  await eventually(() => expect(rootRoutes()).toEqual(['APP_TABS']));
});

test('a phone that does not know its position yet is invited to search, and may try again', async () => {
  const { position } = phone;
  phone.position = undefined;
  const { press } = await openStoreList();
  expect(screen.queryByText('Consider Moving')).toBeNull();
  expect(screen.getByText('Find a Location')).toBeOnTheScreen();

  phone.position = position;
  await press('Use my location');
  expect(screen.getByTestId('Pickup - 1001')).toBeOnTheScreen();
});

describe('the prompt to share the location', () => {
  test('is shown once; after a refusal the location button offers the settings', async () => {
    phone.allowsWhenAsked = false;
    const { press, open, goBack, currentRoute, sandbox } = await openScreen('LOCATIONS', {});
    expect(currentRoute()?.name).toBe('SHARE_LOCATION');

    await press('Continue');
    await goBack();
    await open('LOCATIONS', {});
    expect(currentRoute()?.name).toBe('LOCATIONS');

    await act(() => screen.getByTestId('storeList').props.refreshControl.props.onRefresh());
    expect(sandbox.requests('GET /stores')).toEqual([]);

    await press('Use my location');
    expect(phone.alerts.at(-1)?.title).toBe('Allow Location Access');
  });

  test.each([
    ['denied', 0],
    ['blocked', 1],
  ] as const)('with the permission %s, offers %s ways to say no on an iPhone', async (permission, ways) => {
    phone.permissions.location = permission;
    await openScreen('SHARE_LOCATION', {}, { keys: { PLATFORM_OS: 'ios' } });
    expect(screen.queryAllByText('No Thanks')).toHaveLength(ways);
  });

  test('closes under a message that comes while the system asks', async () => {
    let answer = () => {};
    const onPressRequestLocation = () =>
      new Promise<'granted'>((resolve) => {
        answer = () => resolve('granted');
      });
    const { press, navigate, rootRoutes } = await openScreen('SHARE_LOCATION', { onPressRequestLocation });
    await press('Continue');
    await navigate('LEGAL_MESSAGE', { legalMessage: 'Terms apply.' });

    await act(async () => answer());
    expect(rootRoutes()).toEqual(['APP_TABS', 'LEGAL_MESSAGE']);
  });

  test('leads a new account to the stores nearby', async () => {
    const { press, rootRoutes } = await openScreen('SHARE_LOCATION', {}, { brand: 'Nobix' });

    await press('Continue');

    expect(rootRoutes()).toEqual(['APP_TABS', 'LOCATIONS_STACK']);
    expect(await screen.findByTestId('Order Now - 3001')).toBeOnTheScreen();
  });
});
