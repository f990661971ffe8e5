/*
 * Checks what the app keeps across a restart and how it treats a stored record that is outdated,
 * from another version or damaged. Some tests use a running app and restart it, while others write
 * a record by hand and launch the app with it. Two helpers build such records in their stored
 * form. The tests then look at the restored state, or at the texts that reached the phone's
 * storage.
 */
import { initialState } from '@corvane/core';
import { aBagLine, anOrder, aStore } from '@corvane/core/testing';
import { fileStorage } from '@corvane/platform';
import { phone } from '@corvane/platform/testing';
import type { Brand } from '../../../../testing/setBuild';
import { placeOrder } from '../../../testing/checkout';
import type { LaunchedApp } from '../../../testing/launch';
import { NOON, relaunch, startApp } from '../../../testing/startApp';

/**
 * The app must look for its record under exactly this key. Otherwise it would start with its
 * initial state, and the handwritten records would have no effect.
 */
const RECORD = 'persist:release_v3.1.0';

afterEach(() => jest.restoreAllMocks());

async function startWithRecord(text: string, brand?: Brand) {
  // The record has to be in place before the launch, because that is when the app restores it.
  await fileStorage.setItem(RECORD, text);
  return relaunch(brand);
}

/**
 * Each section is a JSON text of its own inside the outer JSON object, so { bag: { items: [] } }
 * is stored as {"bag":"{\"items\":[]}"}. Without a version there is no `_persist` entry, and
 * `migrate` then runs all its steps.
 */
function startWithSections(sections: Record<string, unknown>, version?: number, brand?: Brand) {
  const all = version === undefined ? sections : { ...sections, _persist: { version, rehydrated: true } };
  const texts = Object.entries(all).map(([name, section]) => [name, JSON.stringify(section)]);
  return startWithRecord(JSON.stringify(Object.fromEntries(texts)), brand);
}

test('a restart keeps the customer, the restaurant, the menu and the bag, but no removed lines and no price', async () => {
  const before = await startApp({ signedIn: true, restaurant: true });
  for (const productId of ['hearth-classic', 'garden-turkey', 'corkscrew-fries-medium']) before.add(productId);
  await before.dispatch(before.endpoints.postTally.initiate({})).unwrap();
  before.dispatch(before.slices.bag.actions.markItemsToRemove([201]));

  const { read, select, lines } = await before.restart();

  expect(lines()).toEqual(['101: 1 hearth-classic', '301: 1 corkscrew-fries-medium']);
  expect(read(select.bag.itemIdsToRemove)).toEqual([]);
  expect([read(select.user.name), read(select.user.storeId)]).toEqual(['Alex', '1001']);
  expect(read(select.product.byId('hearth-classic')).defaultPrice).toBeGreaterThan(0);
  expect(read(select.tally.tallyOriginal)).toEqual({});
});

test.each([
  ['Mervos', 'hearth-classic'],
  ['Nobix', 'cruiser-burger'],
] as const)(
  '%s stores no card token and no gift card number, even after an order; a valid in-store code is kept',
  async (brand, productId) => {
    const before = await startApp({ brand, signedIn: true, restaurant: true });
    await before.dispatch(before.endpoints.getUserPaymentCards.initiate(undefined)).unwrap();
    const secrets = ['card-everyday', '6006490000000025'];
    // Makes sure that the app really holds these values. Otherwise their absence from the storage
    // would prove nothing.
    for (const secret of secrets) expect(JSON.stringify(before.getState().userData)).toContain(secret);
    before.add(productId);
    const { orderId } = await placeOrder(before);
    const running = { offerCode: 'in-store', offerCustomCode: '123456', expirationDateTime: NOON };
    before.dispatch(before.slices.userData.actions.setInstoreRedemptionOffer(running));
    // Puts the card's token into a second slice, so that the check doesn't depend on `userData`
    // alone.
    before.dispatch(before.slices.payment.actions.chooseCard('card-everyday'));

    const { getState } = await before.restart();

    const written = [...phone.files.values(), ...phone.keyValues.values()].join();
    // The order's ID shows that the state was written after the order, so the missing secrets
    // aren't just due to a missing write.
    expect(written).toContain(orderId);
    for (const secret of secrets) expect(written).not.toContain(secret);
    expect(getState().userData.userRewards.instoreRedemptionOffer).toEqual(running);
  },
);

// The limits are 15 minutes, 30 minutes, 2 hours, 1 day and 7 days.
test.each([
  ['menu', 900],
  ['applicationConfig', 1800],
  ['remoteConfig', 7200],
  ['storeData', 86_400],
  ['rewards', 604_800],
] as const)('%s expires after %i seconds', async (name, seconds) => {
  const loadedAgo = (age: number) => ({
    ...initialState[name],
    loadedAt: new Date(Date.parse(NOON) - age * 1000).toISOString(),
  });
  async function restored(section: object) {
    // Version 4 is the current one, the index of the last of five steps. No migration runs, so
    // only the age can reset the section.
    const { getState, quit } = await startWithSections({ [name]: section }, 4);
    // The first app has to be gone before the next record is written, or it could still overwrite
    // that record.
    await quit();
    return getState()[name];
  }
  // Stops the clock. Otherwise the time that the launch takes would push an age of exactly the
  // limit beyond it.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(NOON));

  // The limit itself still counts as fresh: a menu of 900 seconds is kept, and one of 901 is
  // replaced by the initial state.
  expect(await restored(loadedAgo(seconds))).toEqual(loadedAgo(seconds));
  expect(await restored(loadedAgo(seconds + 1))).toEqual(initialState[name]);
});

describe('the stored state of an earlier version', () => {
  const userData = {
    store: aStore(),
    userDetails: { firstName: 'Robin' },
    userRewards: { yourRewards: { offers: [] } },
  };
  const bag = { items: [aBagLine()] };

  // Without a version all five steps run, and the second empties the rewards. From version 3 only
  // the last step is due, which drops restaurant, restaurant list and bag but leaves the rewards.
  // For versions 4 and 5 no step remains, so everything is kept.
  test.each([
    [undefined, false, {}],
    [3, false, { offers: [] }],
    [4, true, { offers: [] }],
    // A newer release has stored version 5. Then this release was installed again.
    [5, true, { offers: [] }],
  ])('version %s keeps the profile; its restaurant and bag: %s', async (version, areKept, yourRewards) => {
    const { read, select } = await startWithSections({ userData, bag, storeData: { storeList: [aStore()] } }, version);

    expect(read(select.user.name)).toBe('Robin');
    expect(read(select.user.yourRewards)).toEqual(yourRewards);
    const kept = [read(select.user.store), read(select.bag.items)[0], read(select.store.list)[0]];
    expect(kept.map(Boolean)).toEqual([areKept, areKept, areKept]);
  });

  test('gets its orders moved into a list, even without a customer', async () => {
    const [first, second] = [anOrder({ orderId: 'A' }), anOrder({ orderId: 'B' })];
    // One order is in the list already and the other under a key of its own. From version 0, the
    // step for orders appends the second to the first. It skips `foo`, which is no record, keeps
    // page 2 and fills in one total page.
    const { getState } = await startWithSections({ order: { x: second, orders: [first], page: 2, foo: 1 } }, 0);

    expect(getState().order).toEqual({
      orders: [first, second],
      totalElements: 2,
      page: 2,
      totalPages: 1,
      checkedInOffline: {},
    });
    // The record has no `userData`, so the migration has to start from the initial one instead of
    // failing.
    expect(getState().userData.isLoggedIn).toBe(false);
  });
});

describe('damaged stored state', () => {
  // The three texts break at different depths: the outer JSON is cut off, one section inside valid
  // JSON is unreadable, or the JSON is valid but contains no sections.
  test.each(['{"userData":"{\\"isLogg', '{"bag":"{nonsense"}', 'null'])('%s is reset and replaced', async (text) => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    const { getState, core, dispatch } = await startWithRecord(text);
    expect(getState().bag).toEqual(initialState.bag);

    // Changes the state and launches once more, to show that a readable record has taken the place
    // of the damaged one.
    dispatch(core.pickStoreAction(aStore()));
    const { read, select } = await relaunch();
    expect(read(select.user.storeId)).toBe('1');
  });

  test('gets its missing fields, and loses those of a wrong type', async () => {
    // The first section lacks all its fields, the second has a text where the settings belong, and
    // the bag has one good and one bad field. The bag must keep its line, so the repair works
    // field by field.
    const sections = {
      checkout: {},
      applicationConfig: { config: 'none' },
      bag: { items: [aBagLine()], discount: [] },
    };
    const { checkout, applicationConfig, bag } = (await startWithSections(sections, 4)).getState();

    expect(checkout).toEqual(initialState.checkout);
    expect(applicationConfig).toEqual(initialState.applicationConfig);
    expect(bag).toEqual({ ...initialState.bag, items: [aBagLine()] });
  });

  test('loses only the damaged slice', async () => {
    const { read, select } = await startWithSections({ menu: null, userData: 7, bag: { items: [aBagLine()] } }, 4);

    expect(read(select.menu.products)).toEqual({});
    expect(read(select.user.isLoggedIn)).toBe(false);
    expect(read(select.bag.items)).toHaveLength(1);
  });
});

async function startAsRegular() {
  const app = await startApp({ signedIn: true, restaurant: true });
  await app.dispatch(app.endpoints.getOrders.initiate()).unwrap();
  return app;
}

const listsOf = ({ getState }: Pick<LaunchedApp, 'getState'>) => {
  const { order, userData } = getState();
  return [order.orders, userData.userRewards.yourRewards?.offers];
};

test('a change of the bag doesn’t write the menu, orders or offers again, and an interrupted write keeps the old bag', async () => {
  const first = await startAsRegular();
  const lists = listsOf(first);
  // Empty lists would make the later check meaningless, because nothing of them could be written
  // in any case.
  expect(lists.map((list) => list?.length)).not.toContain(0);
  const app = await first.restart();
  expect(listsOf(app)).toEqual(lists);
  app.add('hearth-classic');
  // Writes the bag with its first product completely. This is the state that has to survive the
  // interrupted write below.
  await app.save();

  // Keeps the original method, bound to its map. Calling `phone.files.set` inside the mock would
  // call the mock itself without end.
  const set = phone.files.set.bind(phone.files);
  const write = jest.spyOn(phone.files, 'set').mockImplementation((name, text) => {
    // Leaves only the first 100 characters of the text and then fails, like an app that is killed
    // in the middle of writing.
    set(name, text.slice(0, 100));
    throw new Error('Killed');
  });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  app.add('garden-turkey');
  await app.quit();
  // The mock records the full texts it was given, not the shortened ones, so they show everything
  // the app tried to write.
  const written = write.mock.calls.map(([, text]) => text).join();
  expect(written).toContain('garden-turkey');
  // One field name each from the menu, the orders and the offers. If one turns up, that list was
  // written again.
  const ofLists = ['productSizeIcons', 'confirmationNumber', 'userOfferId'];
  expect(ofLists.filter((text) => written.includes(text))).toEqual([]);
  // Lets the restarted app write normally. It also clears the recorded calls, so `written` has to
  // be collected before.
  write.mockRestore();

  expect((await app.restart()).lines()).toEqual(['101: 1 hearth-classic']);
});
