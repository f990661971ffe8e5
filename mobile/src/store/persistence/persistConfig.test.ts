import { initialState } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { aLine, anOrder, aStore } from '@corvane/core/testing';
import { NOON, relaunch, startApp } from '../../../testing/startApp';

const recordName = () => [...phone.files.keys()].find((name) => name.includes('release_v3.1.0')) ?? '';

/** Runs the app once, so that its file exists, and then puts this text into it. */
async function startWithRecord(text: string) {
  await (await startApp()).quit();
  phone.files.set(recordName(), text);
  return relaunch();
}

function startWithSections(sections: Record<string, unknown>, version?: number) {
  const all = version === undefined ? sections : { ...sections, _persist: { version, rehydrated: true } };
  const texts = Object.entries(all).map(([name, section]) => [name, JSON.stringify(section)]);
  return startWithRecord(JSON.stringify(Object.fromEntries(texts)));
}

test('a restart keeps customer, restaurant, menu and bag, but no removed line, no price and no card', async () => {
  const before = await startApp({ signedIn: true, restaurant: true });
  for (const productId of ['hearth-classic', 'garden-turkey', 'corkscrew-fries-medium']) before.add(productId);
  await before.dispatch(before.endpoints.postTally.initiate({})).unwrap();
  const wallet = await before.dispatch(before.endpoints.getUserPaymentCards.initiate(undefined)).unwrap();
  before.dispatch(before.slices.bag.actions.markItemsToRemove([201]));

  const { read, select, lines } = await before.restart();

  expect(lines()).toEqual(['101: 1 hearth-classic', '301: 1 corkscrew-fries-medium']);
  expect(read(select.bag.itemIdsToRemove)).toEqual([]);
  expect([read(select.user.name), read(select.user.storeId)]).toEqual(['Alex', '1001']);
  expect(read(select.product.byId('hearth-classic')).defaultPrice).toBeGreaterThan(0);
  expect(read(select.tally.tallyOriginal)).toEqual({});
  const file = phone.files.get(recordName());
  expect(file).not.toContain(wallet.cards?.[0]?.token);
  expect(file).not.toContain(wallet.giftCards?.[0]?.number);
});

test.each([
  ['menu', 900],
  ['applicationConfig', 1800],
  ['remoteConfig', 7200],
  ['storeData', 86_400],
  ['rewards', 604_800],
] as const)('%s expires after %i seconds', async (name, seconds) => {
  const loadedAgo = (age: number) => ({ ...initialState[name], loadedAt: new Date(Date.parse(NOON) - age * 1000).toISOString() });
  const restored = async (section: object) => (await startWithSections({ [name]: section }, 4)).getState()[name];

  // The clock runs on while the app starts.
  expect(await restored(loadedAgo(seconds - 30))).toEqual(loadedAgo(seconds - 30));
  expect(await restored(loadedAgo(seconds + 1))).toEqual(initialState[name]);
});

describe('a record of an earlier version', () => {
  const userData = { store: aStore(), userDetails: { firstName: 'Robin' }, userRewards: { yourRewards: { offers: [] } } };
  const bag = { items: [aLine()] };

  test.each([
    [undefined, false, {}],
    [3, false, { offers: [] }],
    [4, true, { offers: [] }],
    [5, true, { offers: [] }],
  ])('version %s keeps the profile; its restaurant and bag: %s', async (version, areKept, yourRewards) => {
    const { read, select } = await startWithSections({ userData, bag, storeData: { storeList: [aStore()] } }, version);

    expect(read(select.user.name)).toBe('Robin');
    expect(read(select.user.yourRewards)).toEqual(yourRewards);
    const kept = [read(select.user.store), read(select.bag.items)[0], read(select.store.list)[0]];
    expect(kept.map(Boolean)).toEqual([areKept, areKept, areKept]);
  });

  test('has its orders gathered into the list, also when it has no customer', async () => {
    const [first, second] = [anOrder({ orderId: 'A' }), anOrder({ orderId: 'B' })];
    const { getState } = await startWithSections({ order: { x: second, orders: [first], page: 2, foo: 1 } }, 0);

    expect(getState().order).toEqual({ orders: [first, second], totalElements: 2, page: 2, totalPages: 1, checkedInOffline: {} });
    expect(getState().userData.isLoggedIn).toBe(false);
  });
});

describe('a damaged record', () => {
  test.each(['{"userData":"{\\"isLogg', '{"bag":"{nonsense"}', 'null'])('%s starts afresh and is replaced', async (text) => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    const { getState, core, dispatch } = await startWithRecord(text);
    expect(getState().bag).toEqual(initialState.bag);

    dispatch(core.pickStoreAction(aStore()));
    const { read, select } = await relaunch();
    expect(read(select.user.storeId)).toBe('1');
  });

  test('loses only the section that is no record', async () => {
    const { read, select } = await startWithSections({ menu: null, userData: 7, bag: { items: [aLine()] } }, 4);

    expect(read(select.menu.products)).toEqual({});
    expect(read(select.user.isLoggedIn)).toBe(false);
    expect(read(select.bag.items)).toHaveLength(1);
  });
});
