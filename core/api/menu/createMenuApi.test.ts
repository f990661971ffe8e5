import { clearLoaded, initializeScheduler, refreshMenuFailure, setMenuProducts } from '../../store/actions/menu';
import { setStoreList } from '../../store/actions/storeData';
import { aProduct, aStore, productsOf } from '../../testing/builders';
import { type Visit, visitSandbox } from '../../testing/visitSandbox';
import { toIsoString } from './createMenuLoader';

const MENU = 'GET /menu/products';
const IMAGES = 'GET /menu/images';
const PRODUCT = 'with-bacon';

const load = ({ dispatch, endpoints }: Visit, locationId: string) =>
  dispatch(endpoints.getMenuData.initiate({ locationId }, { forceRefetch: true }));
const menuOf = ({ getState }: Visit) => getState().menu;

async function atFirstStore() {
  const visit = await visitSandbox();
  await visit.enter('1001');
  return visit;
}

test('an unchanged menu is not loaded again, and a changed one is loaded with its new images', async () => {
  const visit = await atFirstStore();
  const first = menuOf(visit);
  expect(first.categories?.length).toBeGreaterThan(0);

  await load(visit, '1001').unwrap();
  expect(menuOf(visit)).toEqual(first);

  visit.sandbox.catalog.setPrice(PRODUCT, 9.99);
  visit.sandbox.faults.add(IMAGES, { status: 200, body: { [PRODUCT]: { image: 'new.png' } } });
  await load(visit, '1001').unwrap();

  expect(visit.statusesOf(MENU)).toEqual([200, 304, 200]);
  expect(visit.sandbox.requests(IMAGES).map(({ query }) => query)).toEqual([
    {},
    { timestamp: toIsoString(first.loadedAt ?? '') },
  ]);
  expect(menuOf(visit).products[PRODUCT]?.defaultPrice).toBe(9.99);
  expect(menuOf(visit).images).toEqual({ ...first.images, [PRODUCT]: { image: 'new.png' } });
});

test.each([
  ['a changed menu', false],
  ['a menu that replaces a stale one', true],
])(
  '%s is used with the old images if the new ones fail to load, and the next load requests them',
  async (_, isStale) => {
    const visit = await atFirstStore();
    const first = menuOf(visit);
    if (isStale) visit.dispatch(clearLoaded());
    visit.sandbox.catalog.setPrice(PRODUCT, 9.99);
    visit.sandbox.faults.add(IMAGES, { status: 404 });

    await load(visit, '1001').unwrap();
    expect(menuOf(visit).products[PRODUCT]?.defaultPrice).toBe(9.99);
    expect(menuOf(visit).images).toEqual(first.images);

    await load(visit, '1001').unwrap();
    const query = isStale ? {} : { timestamp: toIsoString(first.loadedAt ?? '') };
    expect(visit.sandbox.requests(IMAGES).map((request) => request.query)).toEqual([{}, query, query]);
  },
);

test('if the menu fails to load, the call doesn’t wait for the images', async () => {
  const visit = await visitSandbox();
  visit.sandbox.faults.add(MENU, { status: 404 });
  visit.sandbox.faults.add(IMAGES, { isHeld: true });
  expect((await load(visit, '1001')).error).toMatchObject({ status: 404 });
});

test('an ETag is never sent for another restaurant, and a menu without an ETag is always loaded', async () => {
  const visit = await atFirstStore();
  for (const defaultPrice of [1, 2]) {
    const body = { products: productsOf(aProduct({ defaultPrice })), categories: menuOf(visit).categories };
    visit.sandbox.faults.add(MENU, { status: 200, body });
    expect((await load(visit, '1002').unwrap()).products.burger?.defaultPrice).toBe(defaultPrice);
  }
  expect(visit.sandbox.requests(MENU).filter(({ headers }) => 'if-none-match' in headers)).toEqual([]);
});

test.each([
  ['another store', ['1003'], 'MERVOS-1003'],
  ['another store and then the first again', ['1003', '1002'], 'MERVOS-1002'],
])('a late menu is ignored if the customer has selected %s', async (_, later, externalId) => {
  const visit = await atFirstStore();
  visit.sandbox.faults.add(MENU, { isHeld: true });
  const late = load(visit, '1002');
  await visit.until(() => visit.sandbox.faults.heldCount());

  for (const locationId of later) await load(visit, locationId).unwrap();
  visit.sandbox.faults.release();
  await late;
  await visit.until(() => !isResponsePending());
  await visit.settled();
  expect(menuOf(visit).externalId).toBe(externalId);
});

test('the restaurant’s record in the store list decides which menu is requested', async () => {
  const visit = await visitSandbox();
  visit.sandbox.catalog.changeStore('1001', { orderAheadAvailable: false });
  expect((await visit.enter('1001')).externalId).toBe('MERVOS-general');

  visit.dispatch(setStoreList({ storeList: [aStore({ storeId: '1002' })], loadedAt: '' }));
  expect((await load(visit, '1002').unwrap()).externalId).toBe('MERVOS-1002');
});

test('a menu load is retried after a broken connection', async () => {
  const visit = await visitSandbox();
  visit.sandbox.faults.add(MENU, { breakOff: 'before', times: 2 });
  expect((await visit.enter('1001')).externalId).toBe('MERVOS-1001');
});

describe('a refresh of the menu', () => {
  const refresh = ({ dispatch, endpoints }: Visit, includeAutoDiscounts?: boolean) =>
    dispatch(endpoints.refreshMenu.initiate({ locationId: '1001', includeAutoDiscounts }));

  test('keeps an unchanged menu, but removes the prices of ended discounts', async () => {
    const visit = await atFirstStore();
    visit.dispatch(setMenuProducts(productsOf(aProduct({ defaultPrice: 5, happyHourPrice: 2 }))));
    await refresh(visit, true).unwrap();

    expect(visit.statusesOf(MENU)).toEqual([200]);
    expect(menuOf(visit).products.burger?.happyHourPrice).toBe(5);
    expect(visit.actions.filter(initializeScheduler.match)).toHaveLength(1);
  });

  test('loads a changed menu, although the last one is still cached', async () => {
    const visit = await atFirstStore();
    visit.sandbox.catalog.setPrice(PRODUCT, 9.99);
    await refresh(visit).unwrap();

    expect(menuOf(visit).products[PRODUCT]?.defaultPrice).toBe(9.99);
    expect(visit.sandbox.requests(IMAGES)[1]?.query).toEqual({});
  });

  test.each([
    ['POST /clearCache', 'Can not refresh due to cache issue.'],
    [MENU, 'Can not load the menu.'],
  ])('reports a failure of %s', async (route, msg) => {
    const visit = await atFirstStore();
    visit.sandbox.catalog.setPrice(PRODUCT, 9.99);
    visit.sandbox.faults.add(route, { status: 404 });

    expect((await refresh(visit)).error).toMatchObject({ status: 404 });
    expect(visit.actions.find(refreshMenuFailure.match)?.payload.msg).toBe(msg);
  });
});

test('the list of unavailable items is only omitted if it was last sent for the same restaurant', async () => {
  const { dispatch, endpoints } = await visitSandbox();
  const lists = [];
  for (const locationId of ['1001', '1002', '1001']) {
    lists.push(
      await dispatch(endpoints.getUnavailableMenuItems.initiate({ locationId }, { forceRefetch: true })).unwrap(),
    );
  }
  expect(lists.map(({ data }) => data?.locationId)).toEqual(['1001', '1002', undefined]);
  expect(lists[2]?.etag).toBe(lists[0]?.etag);
});
