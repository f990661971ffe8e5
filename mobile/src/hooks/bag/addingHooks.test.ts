/*
 * Drives the bag hooks against an app started by `startApp`. A test renders a hook on a screen,
 * changes the bag or calls the hook, and then checks the result, the bag's lines, the requests
 * that reached the sandbox, the toasts or the logged events. Bag changes after rendering go
 * through `perform`, and `result.current` is read again afterwards, because a render can replace
 * what the hook returned.
 */
import { callsTo, phone } from '@corvane/platform/testing';
import { waitFor } from '@testing-library/react-native';
import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { simulateNavigator } from '../../../testing/simulateNavigator';
import { type App, startApp } from '../../../testing/startApp';

const RECOMMENDATION = 'POST /recommendation';

/**
 * Marking works by line id, so the products' lines are looked up first. Lines must already be in
 * the bag, or nothing is marked.
 */
function markForRemoval({ dispatch, read, select, slices }: App, ...productIds: string[]) {
  const lines = read(select.bag.items).filter(({ productId }) => productIds.includes(productId));
  dispatch(slices.bag.actions.markItemsToRemove(lines.map(({ lineItemId }) => lineItemId)));
}

test('without a store, an addition opens the store list; with a store, the dish is added to the bag', async () => {
  const app = await startApp();
  const { top } = simulateNavigator();
  const { result, perform } = await renderHookOnScreen(app, appHooks().useAddToBag);
  const addition = app.core.addToBagQuick({ productId: 'hearth-classic', price: 5, quantity: 1 });

  await perform(() => result.current.handleAddToBag(addition));
  expect(top()).toMatchObject({ name: 'LOCATIONS_STACK', params: { screen: 'LOCATIONS' } });
  await perform(() => app.pickRestaurant());
  // Choosing a store doesn't complete the earlier addition. The customer has to add the dish
  // again, which then gives one unit and not two.
  expect(app.lines()).toEqual([]);

  await perform(() => result.current.handleAddToBag(addition));
  expect(app.lines()).toEqual(['101: 1 hearth-classic']);
});

describe('the limit of a product', () => {
  test('includes its other sizes, and lines that are marked for removal', async () => {
    const app = await startApp({ restaurant: true });
    const { useMoreProductsDisabled, useAddProductDisabled, useHasNoDishInBag } = appHooks();
    // The small size is never added here, so `isDisabled` can only change through the other sizes.
    const { result, perform } = await renderHookOnScreen(app, () => ({
      ...useMoreProductsDisabled(),
      isDisabled: useAddProductDisabled('corkscrew-fries-small'),
      isBagEmpty: useHasNoDishInBag(),
    }));
    const FRIES = 'corkscrew-fries-medium';

    await perform(() => app.add(FRIES, { quantity: 18 }));
    expect(result.current).toMatchObject({ maxAllowedPerProduct: 20, isDisabled: false, isBagEmpty: false });
    // Reaching the limit is still allowed, and only exceeding it counts: 18 + 2 = 20 gives false,
    // 18 + 3 = 21 gives true.
    expect([2, 3].map((further) => result.current.isExtrasLimitReached(FRIES, further))).toEqual([false, true]);

    await perform(() => app.add('corkscrew-fries-large', { quantity: 2 }));
    await perform(() => markForRemoval(app, FRIES, 'corkscrew-fries-large'));
    // The 18 medium and 2 large fries still fill the limit of 20 although all are marked, while
    // the check for an empty bag ignores marked lines.
    expect(result.current).toMatchObject({ isDisabled: true, isBagEmpty: true });
    expect([FRIES, 'hearth-classic'].map(result.current.checkIsMaxLimitReached)).toEqual([true, false]);
  });

  test.each([
    ['Mervos', '1001', 50],
    ['Nobix', '3001', Number.POSITIVE_INFINITY],
  ] as const)('is the brand’s limit if a store of %s sets none', async (brand, storeId, limit) => {
    const app = await startApp({
      brand,
      restaurant: true,
      // A limit of 0 counts as not set, so `limitOf` falls back to the brand's
      // `quantityRange.max`.
      before: ({ catalog }) => catalog.changeStore(storeId, { orderLimits: { maxAllowedPerProduct: 0 } }),
    });
    const { result } = await renderHookOnScreen(app, appHooks().useMoreProductsDisabled);
    expect(result.current.maxAllowedPerProduct).toBe(limit);
  });

  test('is announced by Nobix with the addition that reaches it, and not before', async () => {
    const app = await startApp({ brand: 'Nobix', restaurant: true });
    app.add('cruiser-burger', { quantity: 18 });
    const { result, perform } = await renderHookOnScreen(app, appHooks().useMoreProductsDisabled);
    const announcements = () => phone.toasts.flatMap(({ text1 = '' }) => (text1.includes('limit') ? text1 : []));
    const addOne = () =>
      perform(() => {
        // Both calls share one `perform`, so the hook still holds the count from before the
        // addition and adds 1 itself. The first call computes 18 + 1 = 19 and stays silent, the
        // second 19 + 1 = 20 and shows the toast.
        app.add('cruiser-burger');
        result.current.showPopupIfNeeded('cruiser-burger', 'Cruiser Burger');
      });

    await addOne();
    expect(announcements()).toEqual([]);
    await addOne();
    expect(announcements()).toEqual(['Cruiser Burger has reached the maximum limit (20).']);
  });
});

describe('recommendations', () => {
  test('are requested once for each change of the bag, and only while the screen has the focus', async () => {
    const app = await startApp({ restaurant: true });
    app.add('hearth-classic', { quantity: 2 });
    app.add('corkscrew-fries-medium');
    markForRemoval(app, 'corkscrew-fries-medium');
    await app.settled();
    const { perform, cover, goBack } = await renderHookOnScreen(app, appHooks().useRequestRecommendedItems);
    const asked = () => app.sandbox.requests(RECOMMENDATION);

    await cover();
    await goBack();
    // The body names a product once per unit and leaves out the marked fries. The array must match
    // in length too, so regaining the focus with an unchanged bag sent no second request.
    expect(asked()).toMatchObject([
      { status: 200, query: { locationId: '1001' }, body: { items: ['hearth-classic', 'hearth-classic'] } },
    ]);

    await cover();
    await perform(() => app.add('garden-turkey'));
    // The bag changed while the screen was covered, so the request waits until the screen has the
    // focus again.
    expect(asked()).toHaveLength(1);
    await goBack();
    expect(asked()).toHaveLength(2);
  });

  // Nobix sends no request even with the switch on, and the Mervos row covers the switch being
  // off.
  test.each([
    ['Nobix', true],
    ['Mervos', false],
  ] as const)('aren’t requested by %s with the switch set to %s', async (brand, showSuggestedSell) => {
    const app = await startApp({
      brand,
      restaurant: true,
      before: ({ flags }) => flags.setRemoteConfig({ showSuggestedSell }),
    });
    await renderHookOnScreen(app, appHooks().useRequestRecommendedItems);
    expect(app.sandbox.requests(RECOMMENDATION)).toEqual([]);
  });
});

test('views and additions are logged with the chosen store', async () => {
  const app = await startApp({ restaurant: true });
  const { result } = await renderHookOnScreen(app, appHooks().useStoreInfoForLogEvents);
  const product = { displayName: 'Burger', productId: 'burger', quantity: 1 };

  result.current.viewPdpWithMParticle(product);
  result.current.logProductAddToBag({ ...product, price: 5 });
  result.current.logMultipleProductsAddToBag([{ ...product, price: 6 }]);

  const attributes = { store_id: '1001', store_name: app.read(app.select.user.storeName) };
  // Logging gives the test nothing to await, so it polls until all three events are there, in the
  // order of the calls. The viewed product has no price and is expected with 0.
  await waitFor(() =>
    expect(callsTo('customerData', 'logCommerceEvent').flat()).toMatchObject(
      [0, 5, 6].map((price) => ({ attributes, products: [{ sku: 'burger', price }] })),
    ),
  );
});
