/*
 * Tests the configured store through real dispatches: its first state, the removal of marked lines
 * at a restart, the reuse of equal values, and the loading entries. The saved state is restored
 * asynchronously, so the restart test awaits `restored` before it changes or reads the bag. A
 * second store with the same `persistConfig` plays the restarted app and reads what the first one
 * wrote.
 */
import { fileStorage } from '@corvane/platform';
import { aBagLine, aProduct } from '../testing/builders';
import { createTestStore, type TestStore } from '../testing/createTestStore';
import { setBagItems } from './actions/bag';
import { changeLocation_FAILURE, changeLocation_REQUEST, clearChangeLocationError } from './actions/location';
import { refreshMenuCancel } from './actions/menu';
import { bagClearRemovedItemsReducer } from './bagClearRemovedItemsReducer';
import { initialState } from './initialState';

/**
 * Only checks when the state changes, so call this right after creating the store. After the
 * restore, it would wait for another action.
 */
const restored = ({ store }: TestStore) =>
  new Promise<void>((resolve) => store.subscribe(() => store.getState()._persist.rehydrated && resolve()));

test('a new store has every slice under its own key, and is restored a moment later', async () => {
  const app = createTestStore();

  expect(app.getState()).toEqual({
    ...initialState,
    api: expect.anything(),
    _persist: { version: -1, rehydrated: false },
  });
  await restored(app);
});

test('a restart removes the lines that are marked for removal, also unavailable ones', async () => {
  const persistConfig = { storage: fileStorage, whitelist: ['bag'], transforms: [bagClearRemovedItemsReducer()] };
  const before = createTestStore({ persistConfig });
  await restored(before);
  const { markItemsToRemove, setUnavailableItems } = before.slices.bag.actions;
  before.dispatch(setBagItems([aBagLine({ lineItemId: 101 }), aBagLine({ lineItemId: 201 })]));
  before.dispatch(
    setUnavailableItems({ unavailableItems: [aBagLine({ lineItemId: 301 }), aBagLine({ lineItemId: 401 })] }),
  );
  before.dispatch(markItemsToRemove([201, 301]));
  await before.persistor.flush();

  const after = createTestStore({ persistConfig });
  await restored(after);

  expect(after.getState().bag).toMatchObject({
    items: [{ lineItemId: 101 }],
    unavailableItems: [{ lineItemId: 401 }],
    itemsIdsToRemove: [],
  });
});

test('an equal value changes nothing, and a different one is stored as it is', () => {
  const { dispatch, getState, slices } = createTestStore();
  // Like `lines`, builds new objects on each call, so `toBe(before)` only passes if the store
  // keeps its old ones.
  const menuOf = (price: number, loadedAt: string) => ({
    products: { burger: aProduct({ id: 'burger', defaultPrice: price }), fries: aProduct({ id: 'fries' }) },
    loadedAt: new Date(loadedAt),
  });
  const lines = () => [aBagLine({ lineItemId: 101 }), aBagLine({ lineItemId: 201 })];
  dispatch(slices.menu.actions.setMenu(menuOf(5, '2026-06-10')));
  dispatch(setBagItems(lines()));
  const before = getState();

  dispatch(slices.menu.actions.setProducts(menuOf(5, '2026-06-10').products));
  dispatch(setBagItems(lines()));
  expect(getState()).toBe(before);

  const newMenu = menuOf(6, '2026-06-11');
  dispatch(slices.menu.actions.setMenu(newMenu));
  dispatch(slices.bag.actions.removeMarkedItem(101));
  const { menu, bag } = getState();
  expect(menu).toEqual({ ...before.menu, ...newMenu });
  expect(menu.products).toBe(newMenu.products);
  expect(bag.items[0]).toBe(before.bag.items[1]);
});

test('the loading state changes with the suffix of the actions', () => {
  const { dispatch, getState } = createTestStore();
  // Each step starts from the state that the previous one left, so their order matters. For
  // example, clearing the error keeps `meta: 1` from the failure before it.
  const steps = [
    [refreshMenuCancel({ msg: '' }), undefined],
    [changeLocation_REQUEST(), { status: true }],
    [changeLocation_FAILURE('closed'), { status: false, error: 'closed' }],
    [changeLocation_REQUEST(), { status: true }],
    [
      { type: 'location/changeLocation_FAILURE', payload: 'closed', meta: 1 },
      { status: false, error: 'closed', meta: 1 },
    ],
    [clearChangeLocationError(), { status: false, meta: 1 }],
    [
      { type: 'location/changeLocation_CANCEL', meta: 2 },
      { status: false, meta: 2 },
    ],
    [{ type: 'location/changeLocation_SUCCESS' }, { status: false }],
  ] as const;

  for (const [action, entry] of steps) {
    dispatch(action);
    // `toEqual` treats an undefined entry like a missing one, so the first step expects that
    // `menu/refreshCancel` adds nothing.
    expect(getState().loading).toEqual({ 'location/changeLocation': entry });
  }
});
