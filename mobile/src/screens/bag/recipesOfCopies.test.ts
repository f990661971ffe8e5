/*
 * Checks the note "Comes with … here", which the bag shows when a dish is copied from a place or
 * time whose recipe lacks a part that is fixed here. Copies arise from a reorder, a favorite or a
 * bag moved to another restaurant. The tests create the difference by changing the sandbox catalog
 * in before, or by choosing a restaurant from OTHER. Some also count requests, as the comparison
 * must neither hold up checkout nor load a menu twice.
 */
import { ActionCodes, EOrderStatuses, type ModifierGroup } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { BURGER } from '../../../testing/checkout';
import { aSelection, FIXED } from '../../../testing/menuBuilders';
import { openBag } from '../../../testing/openBag';
import { openScreen } from '../../../testing/openScreen';
import { openOrders, SANDBOX_BRAND_IDS } from '../../../testing/orders';
import { eventually } from '../../../testing/showApp';
import type { AppOptions } from '../../../testing/startApp';

/** At these restaurants, the burger comes with bacon. */
const OTHER = { Mervos: '1046', ZAQ: '2046', Nobix: '3046' };

const MENU = 'GET /menu/products';

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a note tells that a reordered burger comes with bacon here, and checkout doesn’t wait for the other recipe',
  async (brand) => {
    const items = [{ lineItemId: 101, productId: BURGER[brand], quantity: 1, price: 1 }];
    const app = await openOrders([{ orderStatus: 'FULFILLED', items }], { brand, restaurant: OTHER[brand] });
    // Holds one status per pricing request, so [200] means exactly one request, and a successful
    // one.
    const pricings = () => app.sandbox.requests('POST /bag/tally').map(({ status }) => status);

    // Held before the reorder, so the recipe of the order's restaurant stays unknown. The note
    // then has to list fixed parts, bacon and pickles among them, instead of only the difference.
    app.sandbox.faults.add(MENU, { isHeld: true });
    await app.user.press(screen.getByTestId('Button - Reorder'));
    expect(await eventually(() => screen.getByText(/^Comes with .*Bacon, .*Pickles.* here/))).toBeOnTheScreen();
    await app.user.press(screen.getByTestId('CheckoutButton'));
    await eventually(() => expect(pricings()).toEqual([200]));

    // With the other recipe known, the note shrinks to bacon, the one real difference. The late
    // answer must not price the bag again or leave checkout.
    await act(async () => app.sandbox.faults.release());
    await app.idle();
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    expect(screen.getByText(/: Comes with Bacon here$/)).toBeOnTheScreen();
    expect(pricings()).toEqual([200]);
  },
);

test.each([
  ['Mervos', '1001', 'CANCELLED', ['with-roast-beef', 'with-pickles', 'with-sesame-bun']],
  ['Nobix', '3001', 'FULFILLED', ['with-beef-patty', 'with-toasted-bun']],
] as const)(
  '%s: a reorder at the same restaurant tells what has become a fixed part of the dish since',
  async (brand, storeId, orderStatus, ingredients) => {
    const ordered = aSelection('comes-with', ...ingredients);
    const items = [{ lineItemId: 101, productId: BURGER[brand], quantity: 1, price: 1, modifierGroups: ordered }];
    const app = await openOrders([{ orderStatus, items }], {
      brand,
      restaurant: storeId,
      before({ catalog }) {
        // Avocado joins the recipe only in the current menu. The ordered selection lists the
        // ingredients without it, so the difference has to come from the order itself, not from a
        // second restaurant.
        const part = { modifierProductId: 'with-avocado', ...FIXED };
        const { modifiers = [] } = catalog.menuOf(SANDBOX_BRAND_IDS[brand]).products[BURGER[brand]] ?? {};
        const [recipe, ...others] = modifiers;
        if (!recipe) throw new Error('The burger has no recipe');
        const changed = { ...recipe, modifierItems: [...(recipe.modifierItems ?? []), part] };
        catalog.changeProduct(BURGER[brand], { modifiers: [changed, ...others] });
      },
    });
    await app.press(/Reorder$/);
    expect(screen.getByText(/^Comes with/)).toHaveTextContent('Comes with Avocado here');
  },
);

/** The restaurant's burger comes with bacon. */
const addBacon =
  (storeId: string, burger: string = BURGER.Nobix): AppOptions['before'] =>
  ({ catalog }) => {
    // Changes the burger's first modifier group at one restaurant only. New arrays and objects are
    // built, so the menu that was read isn't changed in place.
    const [recipe, ...others] = catalog.menuOf('NOBIX').products[burger]?.modifiers ?? [];
    const removal = { modifierProductId: 'no-bacon', actionCodes: [ActionCodes.NO] };
    const bacon = { modifierProductId: 'with-bacon', modifierItems: [removal] };
    const changed = { ...recipe, modifierItems: [...(recipe?.modifierItems ?? []), bacon] } as ModifierGroup;
    catalog.changeProduct(burger, { modifiers: [changed, ...others] }, storeId);
  };

test('a note stays if an equal dish is reordered from a restaurant that makes it as here', async () => {
  const orders = ['3002', '3001'].map((storeId) => ({
    orderStatus: 'FULFILLED',
    items: [{ lineItemId: 101, productId: BURGER.Nobix, quantity: 1, price: 1 }],
    storeData: { storeId },
  }));
  const app = await openOrders(orders, { brand: 'Nobix', restaurant: OTHER.Nobix, before: addBacon('3002') });
  // The first round has a note already, so it is the order from 3001, whose burger lacks bacon.
  // The second, from 3002, has the same recipe as here and must not erase the note.
  for (const position of [0, 1]) {
    await app.open('ORDERS_SUMMARY', undefined);
    await app.user.press(screen.getAllByTestId('Button - Reorder')[position] ?? screen.root);
    await app.idle();
    expect(screen.getByText(/^Comes with/)).toHaveTextContent('Comes with Bacon here');
  }
  // Both reorders end in one line with quantity 2, which is why one note has to serve both.
  expect(app.lines()).toEqual([`101: 2 ${BURGER.Nobix}`]);
});

test('two equal burgers of a combo have one note', async () => {
  const visit = { brand: 'Nobix', before: addBacon(OTHER.Nobix, 'compact-burger') } as const;
  const bag = await openBag(visit, (app) => app.add('twin-compact-combo'));
  await act(() => bag.pickRestaurant(OTHER.Nobix));
  await bag.idle();
  // getByText throws on more than one match, so this also fails if each burger has its own note.
  expect(screen.getByText(/^Comes with/)).toHaveTextContent('Comes with Bacon here');
});

test('a reorder from home, before its restaurant is chosen, asks for that restaurant’s menu only once', async () => {
  phone.permissions.location = 'granted';
  const items = [{ lineItemId: 101, productId: BURGER.Nobix, quantity: 1, price: 1 }];
  const app = await openScreen('HOME', undefined, {
    brand: 'Nobix',
    signedIn: 'sam@example.com',
    before: ({ orders }) =>
      orders.give('NOBIX', 'sam@example.com', {
        orderStatus: EOrderStatuses.FULFILLED,
        items,
        storeData: { storeId: '3001' },
      }),
  });
  await app.press(/^recentOrdersButton/);
  const menuCalls = () => app.sandbox.requests(MENU).length;
  const callsBefore = menuCalls();
  await app.press('Order Now - 3001');
  await app.open('BAG_SCREEN', undefined);
  expect(app.lines()).toEqual([`101: 1 ${BURGER.Nobix}`]);
  // The call made to choose the restaurant must also serve the comparison. A separate one for the
  // recipe would make the difference 2.
  expect(menuCalls() - callsBefore).toBe(1);
  expect(screen.queryByText(/^Comes with/)).toBeNull();
});

test('a favorite is compared with the restaurant of the latest order', async () => {
  const app = await openScreen('MENU', undefined, {
    brand: 'Nobix',
    signedIn: true,
    restaurant: '3046',
    before({ catalog }) {
      const groups = catalog.menuOf('NOBIX').products['luau-burger']?.modifiers ?? [];
      const modifiers = groups.map((group) => ({
        ...group,
        modifierItems: group.modifierItems?.filter((item) => item.modifierProductId !== 'with-cheese'),
      }));
      // Cheese is taken out at 3001 only, so the note at 3046 can name it only if the favorite is
      // compared with 3001.
      catalog.changeProduct('luau-burger', { modifiers }, '3001');
    },
  });
  await app.press('Category Favorites Container');
  await app.press('Luau Burger - add to bag');
  await app.open('BAG_SCREEN', undefined);
  expect(screen.getByText(/^Comes with/)).toHaveTextContent('Comes with Cheese here');
});
