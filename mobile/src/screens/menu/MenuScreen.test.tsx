/*
 * Tests the menu in the running app against a simulated backend: categories, quick adds,
 * favorites, links, and loading after a change of restaurant. Most tests open a screen with
 * `openScreen`, whose `before` option prepares the sandbox's catalog, faults or flags. They then
 * press elements or dispatch actions, and check the screen, the route, the store or the logged
 * events. After a dispatch, `app.idle()` lets the app settle, because the expectations would
 * otherwise see the state in between.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { eventsNamed, priceBag } from '../../../testing/checkout';
import { holdTimers, pause } from '../../../testing/clock';
import { openScreen } from '../../../testing/openScreen';
import { eventually, showApp } from '../../../testing/showApp';
import { startApp } from '../../../testing/startApp';
import { BRAND_IDS } from '../../config/brandIds';

/**
 * Strips the matched prefix from the test ids, so `categoryName - Meals` gives `Meals`.
 * `getAllByTestId` throws if nothing matches, so these helpers never return an empty list.
 */
const namesAfter = (prefix: RegExp) =>
  screen.getAllByTestId(prefix).map(({ props }) => props.testID.replace(prefix, ''));
const categoryNames = () => namesAfter(/^categoryName - /);
const tileNames = () => namesAfter(/^productName - /);

test('a category opens its dishes, a sold-out size is replaced by the next one, and a quick add stops at the limit', async () => {
  const app = await openScreen('MENU', undefined, {
    restaurant: true,
    before(sandbox) {
      // Only the large size of the first fries is left, so their tile must switch to it. The
      // second fries lose all three sizes, so their tile has no replacement to offer.
      for (const id of ['small', 'medium']) sandbox.catalog.setUnavailable(`corkscrew-fries-${id}`);
      for (const id of ['small', 'medium', 'large']) sandbox.catalog.setUnavailable(`skin-on-fries-${id}`);
    },
    // Starts one below the limit: 19 in the bag and one quick add make 20, and then the add button
    // must disappear.
    arrange: ({ add }) => add('corkscrew-fries-large', { quantity: 19 }),
  });
  expect(categoryNames()).not.toContain('Favorites');
  expect(categoryNames()).not.toContain('Morning Croissants');

  await app.press('Category Fries & Sides Container');
  expect(screen.getByTestId('Skin-On Fries - unavailable')).toBeOnTheScreen();
  expect(screen.queryByTestId('Skin-On Fries - add to bag')).toBeNull();
  expect(eventsNamed('select_item')).toMatchObject([{ item_category: 'Fries & Sides' }]);
  // Only the tile that shows another size than usual names its size.
  expect(screen.getByTestId('productSizeLabel')).toHaveTextContent('Large');

  await app.press('Corkscrew Fries - add to bag');
  expect(app.lines()).toEqual(['101: 20 corkscrew-fries-large']);
  expect(eventsNamed('add_to_cart')).toHaveLength(1);
  await eventually(() => expect(screen.getAllByText('Large')).toHaveLength(2));
  expect(screen.queryByTestId('Corkscrew Fries - add to bag')).toBeNull();

  await app.press('Corkscrew Fries - view item');
  expect(app.currentRoute()?.params).toMatchObject({ id: 'corkscrew-fries-large', from: 'Fries & Sides', index: 1 });
});

test('a category closes when the order’s time moves outside its hours, and its bag lines contain these hours', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: true, now: '2026-06-10T09:00:00-05:00' });
  await app.press('Category Morning Croissants Container');
  await app.press('Early Bird Croissant - add to bag');
  expect(app.read(app.select.bag.itemsWithValidity)[0]?.categoryValidity).toHaveLength(1);

  // 16:00 UTC is 11:00 at the offset of -05:00 used above. The clock isn't moved, so it is the
  // order's time that closes the category.
  await act(() => app.dispatch(app.core.setFulfillmentTimeAction('2026-06-10T16:00:00.000Z')));
  await app.idle();

  expect(app.currentRoute()?.name).toBe('MENU');
});

test('an open category stays open when the customer returns to a restaurant whose menu loads again', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: true });
  await app.press('Category Meals Container');
  // Goes to 1002 and then to 1001, and lets the app settle after each change, so the open page has
  // to survive both of them.
  for (const id of ['1002', '1001']) {
    await act(() => app.dispatch(app.core.changeOrderPlace({ store: app.sandbox.catalog.storeOf('MERVOS', id) })));
    await app.idle();
  }
  expect(app.currentRoute()?.name).toBe('PRODUCTS');
});

test('the menu stays where the customer has scrolled if the restaurant’s data changes', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: '1001', arrange: ({ add }) => add('hearth-classic') });
  const lists = screen.UNSAFE_getAllByType(ScrollView);
  const scrollTo = lists.find(({ props }) => props.testID === 'categoriesListContainer')?.instance.scrollTo;
  // Forgets the calls made while the screen opened, so the last expectation counts only scrolling
  // caused by the new data.
  scrollTo.mockClear();

  app.sandbox.catalog.changeStore('1001', { additionalFeatures: { prepTime: 25 } });
  await act(async () => phone.setAppState('background'));
  await act(async () => phone.setAppState('active'));
  await app.idle();

  // Proves that the changed data has arrived. Without this, the missing scroll could simply mean
  // that nothing was loaded.
  expect(app.read(app.select.user.storePreparationTime)).toBe(25);
  expect(scrollTo).not.toHaveBeenCalled();
});

test('an open category shows the dishes of the new restaurant after a change of restaurant', async () => {
  const app = await openScreen('MENU', undefined, {
    restaurant: true,
    before({ catalog }) {
      // Keeps the original function, because the replacement below still calls it. Only the Meals
      // of 1001 are cut to two dishes, so more than two tiles after the move to 1002 show that the
      // page has changed its contents.
      const { menuOf } = catalog;
      catalog.menuOf = (brand, storeId) => {
        const menu = menuOf(brand, storeId);
        const categories = menu.categories.map((category) =>
          category.categoryName === 'Meals' ? { ...category, products: category.products?.slice(0, 2) } : category,
        );
        return storeId === '1001' ? { ...menu, categories } : menu;
      };
    },
    arrange: ({ core, dispatch }) => dispatch(core.setFulfillmentTimeAction('2026-06-10T20:00:00.000Z')),
  });
  await app.press('Category Meals Container');
  expect(tileNames()).toHaveLength(2);

  await act(() => app.dispatch(app.core.changeOrderPlace({ store: app.sandbox.catalog.storeOf('MERVOS', '1002') })));
  await app.idle();
  expect(tileNames().length).toBeGreaterThan(2);
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s says that a category without dishes or nested categories is empty',
  async (brand) => {
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      before({ catalog }) {
        const { menuOf } = catalog;
        catalog.menuOf = (...args) => {
          // The first category that isn't nested serves as a model, so the two made-up categories
          // have all the usual fields. They differ in `hasNestedCategories`, which covers both a
          // category for dishes and one for further categories.
          const [model, ...others] = menuOf(...args).categories.filter(({ isNestedCategory }) => !isNestedCategory);
          const emptied = { ...model, products: [], subcategories: [], validityIntervals: [] };
          const dishes = {
            ...emptied,
            id: 'a',
            categoryId: 'a',
            categoryName: 'No Dishes',
            hasNestedCategories: false,
          };
          const nested = {
            ...emptied,
            id: 'b',
            categoryId: 'b',
            categoryName: 'No Categories',
            hasNestedCategories: true,
          };
          return { ...menuOf(...args), categories: [dishes, nested, ...others] };
        };
      },
    });
    for (const name of ['No Dishes', 'No Categories']) {
      await app.press(`Category ${name} Container`);
      expect(screen.getByText('No Items Available')).toBeOnTheScreen();
      await app.goBack();
      // Without this check, a message left over from the first category could satisfy the second
      // round.
      expect(screen.queryByText('No Items Available')).toBeNull();
    }
  },
);

type Fiber = { stateNode?: { isHidden?: boolean } | null; return: Fiber | null };

/** React hides a suspended page but keeps its elements, so the queries still find them. */
function isHiddenByReact(element: object): boolean {
  // Climbs through the parents, because React marks only the outermost elements of a hidden part,
  // and a button inside has no mark of its own. If the climb passes the root, `fiber` is null and
  // the element counts as visible.
  let fiber: Fiber | null = Reflect.get(element, '_fiber');
  while (fiber && !fiber.stateNode?.isHidden) fiber = fiber.return;
  return !!fiber;
}

test('dishes of the previous restaurant can’t be ordered while the new one’s menu loads, or if it fails to load', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'hearth-classic' });
  // One fault serves both halves of the test: the requests first hang, which is the loading state,
  // and fail with 400 once they are released. The high `times` covers repeated requests too.
  app.sandbox.faults.add('GET /menu/products', { isHeld: true, status: 400, times: 99 });
  const shownButtons = () => screen.queryAllByText('Add to Bag').filter((button) => !isHiddenByReact(button));
  expect(shownButtons()).toHaveLength(1);
  const store = app.sandbox.catalog.storeOf('MERVOS', '1003');
  // `void` keeps `act` from waiting for the result of the dispatch, which may not come while the
  // menu request is held.
  await act(async () => void app.dispatch(app.core.changeOrderPlace({ store })));
  expect(shownButtons()).toHaveLength(0);
  expect(screen.queryAllByTestId(/ - add to bag$/)).toEqual([]);

  app.sandbox.faults.release();
  await app.idle();
  // Releasing only lets the held requests fail. The fault itself must go as well, or the retry
  // below would meet it again.
  app.sandbox.faults.clear();
  await app.press('menu tab');
  await app.press(/try again|reload|refresh/i);
  expect(categoryNames()).toContain('Fries & Sides');
});

test('Nobix asks the customer to choose a restaurant, and never lists hidden sizes, even after a change of time', async () => {
  const app = await openScreen('MENU', undefined, { brand: 'Nobix' });
  await app.press('Category Frozen Treats Container');
  expect(app.currentRoute()?.name).toBe('NESTED_MENU');
  expect(screen.getByTestId('selectLocationMessage container')).toBeOnTheScreen();

  await app.press('Category Shakes Container');
  const names = tileNames();
  // A set drops repeated names, so equal counts mean that no dish has a second tile for another
  // size.
  expect(new Set(names).size).toBe(names.length);

  await act(() => app.dispatch(app.core.setFulfillmentTimeAction('2026-06-10T18:00:00.000Z')));
  await app.idle();
  // Makes sure that the new time was accepted, because an unchanged list would prove nothing
  // otherwise.
  expect(app.read(app.select.checkout.fulfillmentTime)).toBe('2026-06-10T18:00:00.000Z');
  expect(tileNames()).toEqual(names);
});

test('a link to a product opens its page once, and a link to an unknown product only opens the menu', async () => {
  const app = await openScreen('MENU', undefined);
  await app.open('MENU', { productNavObj: { productId: 'hearth-classic-meal-medium' } });
  expect(app.currentRoute()).toMatchObject({
    name: 'COMBO_PRODUCT_DETAILS',
    params: { id: 'hearth-classic-meal-medium' },
  });

  // A single step back must reach the menu. If the link had opened the page twice, the second copy
  // would still be in front.
  await app.goBack();
  expect(app.currentRoute()?.name).toBe('MENU');

  await app.open('MENU', { productNavObj: { productId: 'unknown' } });
  // The undefined `params` show that the unknown product's id doesn't stay on the route.
  expect([app.currentRoute()?.name, app.currentRoute()?.params]).toEqual(['MENU', undefined]);
});

test.each([
  { after: 'a restart, the stored menu', minutes: 10, loads: 0 },
  { after: 'two hours, the first menu that loads', minutes: 121, loads: 1 },
])('after $after shows at once, and stays while the app loads it again', async ({ minutes, loads }) => {
  const run = await startApp({ restaurant: true });
  run.setNow(Date.now() + minutes * 60_000);
  const { faults } = run.sandbox;
  // This fault has neither a status nor a hold, so it just lets `loads` requests through before
  // the next fault applies. After 10 minutes the first request is held, and after 121 minutes the
  // second one.
  faults.add('GET /menu/products', { times: loads });
  faults.add('GET /menu/products', { isHeld: true });

  const app = await showApp(await run.restart());
  await app.navigate('MENU_STACK');
  // The held request proves that the app is loading the menu again, so the categories found below
  // must come from the menu it had before.
  await eventually(() => expect(faults.heldCount()).toBe(1));
  // Gives the screen time to drop the old menu, in case the running request would make it do so.
  await act(() => pause(50));
  expect(categoryNames()).toContain('Meals');
  faults.release();
  await app.idle();
});

test('a menu that failed to load can be loaded again', async () => {
  const app = await openScreen('MENU', undefined, {
    // Only the first request fails, so the retry gets a menu.
    before: (sandbox) => sandbox.faults.add('GET /menu/products', { status: 404, times: 1 }),
  });
  expect(screen.getByText('Unable to get the menu for this store.')).toBeOnTheScreen();

  await app.press(/try again|retry/i);

  expect(categoryNames()).toContain('Meals');
});

test('signing in shows the favourites, which are added as they were saved, and their empty list closes only if it is in front', async () => {
  const app = await openScreen('MENU', undefined, { restaurant: true });
  await act(() => app.dispatch(app.endpoints.getAuth.initiate(undefined)));
  await app.idle();
  await app.press('Category Favorites Container');
  await app.press('Cheddar Hearth - add to bag');
  // Collects the toppings of all modifier groups into one list, so the check doesn't depend on the
  // group that holds the bacon.
  const toppings = app.read(app.select.bag.items)[0]?.modifierGroups?.flatMap(({ modifiers = [] }) => modifiers);
  expect(toppings).toContainEqual(expect.objectContaining({ productId: 'with-bacon', quantity: 1 }));

  await app.press('productContainer - Cheddar Hearth');
  expect(screen.getByTestId('favoritedIcon')).toBeOnTheScreen();
  // Signing out takes the favorites away while a product page covers their list. That page must
  // stay open, and the step back below must then lead to the menu instead of the empty list.
  await act(() => app.dispatch(app.endpoints.logout.initiate()));
  await app.idle();
  expect(app.currentRoute()?.name).toBe('SINGLE_PRODUCT_DETAILS');

  await app.goBack();
  expect(app.currentRoute()?.name).toBe('MENU');
});

test.each([
  { brand: 'Mervos', storeId: '1001', combo: 'turkey-trail-club-meal-large', side: 'skin-on-fries-large' },
  { brand: 'ZAQ', storeId: '2001', combo: 'fast-break-bundle', side: 'potato-puffs-regular' },
  { brand: 'Nobix', storeId: '3001', combo: 'back-seat-wrap', side: 'shoestring-fries-small' },
] as const)('$brand opens a favourite whose side is no longer sold, and adds it with another side', async (row) => {
  const { brand, storeId, combo, side } = row;
  const app = await openScreen('MENU', undefined, {
    brand,
    signedIn: true,
    restaurant: storeId,
    before({ catalog }) {
      // Remove the default side from the combo at this restaurant. The customer's saved favorite contains this side.
      const [entree, sides, drink] = catalog.menuOf(BRAND_IDS[brand]).products[combo]?.childProducts ?? [];
      // Stops the test if the catalog no longer has this combo with three parts, because the setup
      // would otherwise remove nothing.
      if (!entree || !sides || !drink) throw new Error(`${combo} is no combo`);
      // The old default is the first product, which `slice(1)` drops, so the group needs `side` as
      // its new default.
      const otherSides = { ...sides, defaultProductId: side, products: sides.products.slice(1) };
      catalog.changeProduct(combo, { childProducts: [entree, otherSides, drink] }, storeId);
    },
  });
  const name = app.read(app.select.product.byId(combo)).displayName;
  await app.press('Category Favorites Container');
  // The saved choice can't be added as it is, so the tile must offer `modify` in place of the
  // quick add.
  expect(screen.queryByTestId(`${name} - add to bag`)).toBeNull();
  await app.press(`${name} - modify`);
  await app.press(/^Add to Bag/i);

  // Index 1 is the side, in the same order as the entree, sides and drink above.
  expect(app.read(app.select.bag.items)[0]?.childItems?.[1]?.productId).toBe(side);
  expect((await priceBag(app)).error).toBeUndefined();
});

test('experiments reorder the categories and change the tiles’ sizes, labels and prices', async () => {
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    before({ flags }) {
      flags.tryExperiment('menu_categories_flag');
      flags.tryExperiment('plp_cta_flag');
      flags.tryExperiment('default_wing_count');
      flags.tryExperiment('pdp_price_display_enablement');
    },
  });
  expect(categoryNames().indexOf('Wings')).toBeGreaterThan(categoryNames().indexOf('Bundles'));

  await app.press('Category Wings Container');
  // No text on the page may contain a dollar sign, so this covers the prices of all tiles at once.
  expect(screen.queryByText(/\$/)).toBeNull();
  await app.press('Make It Mine, Bone-In Wings');
  expect(app.currentRoute()?.params).toMatchObject({ id: 'bone-in-wings-10' });
});

test('a customer who looks at the breakfast dishes when breakfast ends is told why the menu opens', async () => {
  // Takes hold of the long timeouts before the app starts, so the test can fire them by hand
  // instead of waiting a real minute.
  const nextMinute = holdTimers('Timeout', 10_000, 60_100);
  const app = await openScreen(
    'PRODUCTS',
    ({ read, select }) => {
      const category = read(select.menu.categoriesValid).find(
        ({ categoryName }) => categoryName === 'Morning Croissants',
      );
      if (!category) throw new Error('The menu has no breakfast');
      return { category };
    },
    { restaurant: true, now: '2026-06-10T10:10:00-05:00' },
  );
  expect(app.currentRoute()?.name).toBe('PRODUCTS');

  // Moves the clock from 10:10 to 10:31, past the end of breakfast. The page reacts only when the
  // held timer fires on the next line, so the clock has to change first.
  app.setNow('2026-06-10T10:31:00-05:00');
  await act(() => nextMinute());
  await eventually(() => expect(app.currentRoute()?.name).toBe('MENU'));
  expect(phone.toasts.at(-1)?.text1).toBe('The serving hours of Morning Croissants are over for now.');
  jest.restoreAllMocks();
});
