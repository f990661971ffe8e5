/*
 * Tests favorite products and favorite stores in an app with a signed-in customer, against a
 * sandbox back end that can be told to fail. Each visit function mounts the hooks, and actions run
 * through `perform` before the result is read again. The checks compare what the customer notices,
 * such as hearts, toasts and error flags, with the saved list or the requests sent. The store and
 * the recorded toasts carry over from step to step within a test, so the order of its steps
 * matters.
 */
import { phone } from '@corvane/platform/testing';
import { waitFor } from '@testing-library/react-native';
import { eventsNamed } from '../../../testing/checkout';
import { aSelection } from '../../../testing/menuBuilders';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { type App, startApp } from '../../../testing/startApp';

const SAVE_ITEM = 'POST /customer/account/preferences/favorite/item';
const REMOVE_ITEM = 'DELETE /customer/account/preferences/favorite/item';
const SAVE_STORE = 'POST /customer/add/preferences/favorite/locations';
const REMOVE_STORE = 'DELETE /customer/remove/preferences/favorite/locations';

/**
 * Exactly the number of favorites at which the list counts as full.
 */
const FIFTY = Array.from({ length: 50 }, (_, index) => String(index));
const toasts = () => phone.toasts.map(({ text1 }) => text1);

async function asSam() {
  const app = await startApp({ signedIn: 'sam@example.com', restaurant: true });
  // Drops any toasts from the start of the app, so the tests can compare the whole list.
  phone.toasts = [];
  return app;
}

describe('a product’s heart button', () => {
  /** Both buttons have the same choices, but in a different order. */
  async function visitHearts(app: App) {
    const { useFavoriteHook, useFavoriteItemModifiers } = appHooks();
    const products = app.read(app.select.menu.products);
    const group = products['hearth-classic']?.modifiers?.find(({ modifierItems }) =>
      modifierItems?.some(({ modifierProductId }) => modifierProductId === 'with-bacon'),
    );
    const toppings = group?.modifierItems?.slice(-2).map(({ modifierProductId }) => modifierProductId) ?? [];
    // With fewer than two toppings, reversing them for the bag would change nothing, and the tests
    // couldn't show that order is ignored.
    expect(toppings).toHaveLength(2);
    const burger = (...ids: string[]) => ({
      productId: 'hearth-classic',
      displayName: 'Hearth Classic',
      quantity: 1,
      modifierGroups: aSelection(group?.productGroupId ?? '', ...ids),
    });
    const visit = await renderHookOnScreen(app, () => {
      const page = useFavoriteHook(burger(...toppings), 'PDP');
      const bag = useFavoriteHook(burger(...[...toppings].reverse()), 'BAG');
      // Looks the favorite up by the page's hash, to check that the saved choices can be restored
      // from it.
      return { page, bag, restored: useFavoriteItemModifiers(page.favoriteItemPayload.favHashCode, products) };
    });
    const tap = (place: 'page' | 'bag') => {
      // Read at the moment of the tap, so the payload comes from the latest render. An older one
      // could still say that the product isn't saved.
      const heart = visit.result.current[place];
      return heart.onToggleFavorite(heart.favoriteItemPayload);
    };
    const filled = () =>
      (['page', 'bag'] as const).filter((place) => visit.result.current[place].favoriteItemPayload.isAddedToFavorites);
    return { ...visit, tap, filled, toppings };
  }

  test('saves once after a double tap, changes every button for the same choices, and removes from each of them', async () => {
    const app = await asSam();
    const { result, perform, tap, filled, toppings } = await visitHearts(app);

    // Both taps start before a rerender, so both see an unsaved product. Without a guard, the
    // second would send another request.
    await perform(() => Promise.all([tap('page'), tap('page')]));
    expect(app.sandbox.requests(SAVE_ITEM)).toMatchObject([{ status: 200 }]);
    expect(filled()).toEqual(['page', 'bag']);
    // Both hearts fill, but only the tapped one plays its animation.
    expect(result.current).toMatchObject({ page: { showAnimation: true }, bag: { showAnimation: false } });
    const restored = result.current.restored?.modifierGroups?.flatMap(({ modifiers = [] }) => modifiers);
    expect(restored?.map(({ productId }) => productId)).toEqual(expect.arrayContaining(toppings));

    await perform(() => tap('bag'));
    expect(filled()).toEqual([]);

    await perform(() => tap('page'));
    expect(app.read(app.select.favoriteItems.list)).toMatchObject([{ isFavorite: true }]);
    expect(toasts()).toEqual(['Added to Favorite Items', 'Removed from Favorite Items', 'Added to Favorite Items']);
    // Four taps give three vibrations and three toasts, so the ignored half of the double tap is
    // silent too.
    expect(phone.haptics.filter((kind) => kind === 'impactMedium')).toHaveLength(3);
    expect(eventsNamed('favorite').slice(0, 2)).toMatchObject([
      { favorite_name: 'Hearth Classic', favorite_interaction: 'Add', favorite_placement: 'PDP' },
      { favorite_name: 'Hearth Classic', favorite_interaction: 'Remove', favorite_placement: 'BAG' },
    ]);
  });

  // The back end's label contains an HTML entity. It must go back exactly as it came, neither
  // decoded nor replaced by a label built in the app.
  test('saves a favorite again with the label of the back end', async () => {
    const app = await asSam();
    const { perform, tap } = await visitHearts(app);
    await perform(() => tap('page'));
    const [saved] = app.read(app.select.favoriteItems.list) ?? [];
    const body = [{ ...saved, customerFavLabel: 'Classic &amp; Bacon' }];
    // With status 200 this is no failure: it only replaces the answer, so that the next fetch
    // brings the changed label.
    app.sandbox.faults.add('GET /customer/account/preferences/favorite/items', { status: 200, body });
    await perform(() => app.dispatch(app.endpoints.getFavoriteItems.initiate()));

    // This tap removes the favorite and the next saves it again, so the label has to survive the
    // removal.
    await perform(() => tap('page'));
    await perform(() => tap('page'));
    expect(app.sandbox.requests(SAVE_ITEM).at(-1)?.body).toMatchObject({ customerFavLabel: 'Classic &amp; Bacon' });
  });

  test('stays unchanged after a failure, and tells what has failed', async () => {
    const app = await asSam();
    const { result, perform, tap, filled } = await visitHearts(app);

    app.sandbox.faults.add(SAVE_ITEM, { status: 500 });
    await perform(() => tap('page'));
    // The hook reports a failed save through a flag and shows no toast of its own.
    expect([filled(), result.current.page.showAddErrorToast, toasts()]).toEqual([[], true, []]);

    await perform(() => result.current.page.clearErrorToast());
    // This save succeeds, because the fault was used up by the first request. The product has to
    // be a favorite before its removal can fail.
    await perform(() => tap('page'));
    app.sandbox.faults.add(REMOVE_ITEM, { status: 500 });
    await perform(() => tap('page'));
    // After the failed removal the product is still a favorite, so both hearts stay filled.
    expect(filled()).toEqual(['page', 'bag']);
    expect(result.current.page).toMatchObject({
      showAddErrorToast: false,
      showRemoveErrorToast: true,
    });
  });

  test('sends nothing if fifty favorites are saved', async () => {
    const app = await asSam();
    // Added directly to the store, because saving them through the back end would leave requests
    // that the last check doesn't expect.
    for (const id of FIFTY) {
      const item = { productId: id, favHashCode: id, quantity: 1, isFavorite: true };
      app.dispatch(app.slices.favoriteItem.actions.addFavoriteItem(item));
    }
    const { result, perform, tap } = await visitHearts(app);

    await perform(() => tap('page'));
    // A full list raises the same flag as a failed save, but without a request.
    expect([result.current.page.showAddErrorToast, app.sandbox.requests(SAVE_ITEM)]).toEqual([true, []]);
  });
});

describe('a favorite store', () => {
  function visitStores(app: App) {
    const { useFavoriteLocation, useFavoriteLocationError } = appHooks();
    return renderHookOnScreen(app, () => {
      const calls = useFavoriteLocation();
      // Joins both hooks in one result, so an error from a call reaches `errorData` in the same
      // render.
      return { ...calls, ...useFavoriteLocationError(calls.error, calls.resetErrorCache, false) };
    });
  }

  test('is saved and removed, each with a toast', async () => {
    const app = await asSam();
    const { result, perform } = await visitStores(app);
    const ids = () => app.read(app.select.favoriteLocations.locationIds);

    await perform(() => result.current.saveFavoriteLocation('1002'));
    // The option replaces the usual toast, which is why a store is announced with the text for
    // items below.
    await perform(() => result.current.saveFavoriteLocation('1003', { toastMessage: 'favorite.addedToFavorite' }));
    // The newest favorite comes first.
    expect(ids()).toEqual(['1003', '1002']);

    await perform(() => result.current.removeFavoriteLocation('1002'));
    expect(ids()).toEqual(['1003']);
    expect(toasts()).toEqual([
      'Added to Favorite Locations',
      'Added to Favorite Items',
      expect.stringMatching(/removed/i),
    ]);
  });

  test('isn’t changed by a failure, whose message stays until it is closed', async () => {
    const app = await asSam();
    const { result, perform } = await visitStores(app);
    await perform(() => result.current.saveFavoriteLocation('1002'));

    app.sandbox.faults.add(REMOVE_STORE, { status: 500 });
    await perform(() => result.current.removeFavoriteLocation('1002'));
    expect(result.current.errorData).toMatchObject({ isError: true, errorMessage: expect.stringMatching(/remove/i) });

    app.sandbox.faults.add(SAVE_STORE, { status: 500 });
    await perform(() => result.current.saveFavoriteLocation('1003'));
    // The later failure replaces the message about the removal, although nobody has closed that
    // one.
    expect(result.current.errorData.errorMessage).toMatch(/add/i);
    // The single toast belongs to the first, successful save. Neither failure adds one or changes
    // the list.
    expect([app.read(app.select.favoriteLocations.locationIds), toasts().length]).toEqual([['1002'], 1]);

    await perform(() => result.current.removeError());
    expect(result.current.errorData).toEqual({ isError: false });
  });

  // With fifty stores saved, a refused save is expected, so the customer gets no general error
  // message.
  test('reports no failure while the list is full', async () => {
    const app = await asSam();
    const { addFavoriteLocationItem } = app.slices.favoriteLocation.actions;
    for (const id of FIFTY) app.dispatch(addFavoriteLocationItem({ id, createdDate: '2026-01-01' }));
    const { result, perform } = await visitStores(app);

    app.sandbox.faults.add(SAVE_STORE, { status: 400 });
    await perform(() => result.current.saveFavoriteLocation('1003'));
    expect(result.current.errorData.isError).toBe(false);
    // The error is also cleared without a call to `removeError`, but possibly in a later update,
    // hence the wait.
    await waitFor(() => expect(result.current.error).toBeUndefined());
  });
});
