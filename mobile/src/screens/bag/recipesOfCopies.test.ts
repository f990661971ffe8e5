import { act, screen } from '@testing-library/react-native';
import { BURGER } from '../../../testing/checkout';
import { aSelection, FIXED } from '../../../testing/menuBuilders';
import { openScreen } from '../../../testing/openScreen';
import { openOrders, SANDBOX_BRAND_IDS } from '../../../testing/orders';
import { eventually } from '../../../testing/showApp';

/** At these restaurants, the burger comes with bacon. */
const OTHER = { Mervos: '1046', ZAQ: '2046', Nobix: '3046' };

const MENU = 'GET /menu/products';

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a note tells that a reordered burger comes with bacon here, and checkout doesn’t wait for the other recipe',
  async (brand) => {
    const items = [{ lineItemId: 101, productId: BURGER[brand], quantity: 1, price: 1 }];
    const app = await openOrders([{ orderStatus: 'FULFILLED', items }], { brand, restaurant: OTHER[brand] });
    const pricings = () => app.sandbox.requests('POST /bag/tally').map(({ status }) => status);

    app.sandbox.faults.add(MENU, { isHeld: true });
    await app.user.press(screen.getByTestId('Button - Reorder'));
    expect(await eventually(() => screen.getByText(/^Comes with .*Bacon, .*Pickles.* here/))).toBeOnTheScreen();
    await app.user.press(screen.getByTestId('CheckoutButton'));
    await eventually(() => expect(pricings()).toEqual([200]));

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
      catalog.changeProduct('luau-burger', { modifiers }, '3001');
    },
  });
  await app.press('Category Favorites Container');
  await app.press('Luau Burger - add to bag');
  await app.open('BAG_SCREEN', undefined);
  expect(screen.getByText(/^Comes with/)).toHaveTextContent('Comes with Cheese here');
});
