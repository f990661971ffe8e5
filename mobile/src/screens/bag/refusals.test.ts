/*
 * Tests a bag whose dish contains an ingredient that the customer refused, at a restaurant where
 * it can't be left out. `fixEverywhere` prepares that restaurant's catalog before the app opens.
 * The first test fills the bag, moves to the restaurant, edits the dish and checks out; the second
 * starts there and adds from the product page.
 */
import { ActionCodes, type ModifierItem, type SelectedModifier, type SelectedModifierGroup } from '@corvane/core';
import { act, screen, within } from '@testing-library/react-native';
import { openBag } from '../../../testing/openBag';
import { SANDBOX_BRAND_IDS } from '../../../testing/orders';
import type { AppOptions } from '../../../testing/startApp';

/**
 * The restaurant of each brand whose catalog `fixEverywhere` changes. The tests must use the same
 * one, or the refusal would still be on offer.
 */
const OTHER = { Mervos: '1046', ZAQ: '2046', Nobix: '3046' };

type Sandbox = Parameters<NonNullable<AppOptions['before']>>[0];

const isRemoval = ({ actionCodes }: ModifierItem) => actionCodes?.[0] === ActionCodes.NO;

/** Makes the ingredient a fixed part of its dish. */
const fixed = (id: string) => (item: ModifierItem) => {
  // An ingredient with nested amounts loses the amount that means removal. One without them gets a
  // minimum and maximum of 1, so it can't be deselected.
  if (item.modifierProductId !== id) return item;
  return item.modifierItems
    ? { ...item, modifierItems: item.modifierItems.filter((amount) => !isRemoval(amount)) }
    : { ...item, minQuantity: 1, maxQuantity: 1 };
};

/** No dish of this restaurant offers the refusal, so its menu doesn't contain the choice "No Cheese" either. */
const fixEverywhere =
  (ingredientId: string, brand: keyof typeof OTHER) =>
  ({ catalog }: Sandbox) => {
    // Reads the products from the brand's sandbox menu but passes the changed groups on with the
    // other restaurant's id.
    for (const { id, modifiers } of Object.values(catalog.menuOf(SANDBOX_BRAND_IDS[brand]).products)) {
      const changed = modifiers?.map((group) => ({
        ...group,
        modifierItems: group.modifierItems?.map(fixed(ingredientId)),
      }));
      catalog.changeProduct(id, { modifiers: changed }, OTHER[brand]);
    }
  };

/**
 * A refusal has two forms: the ingredient itself with quantity 0, or a separate "no" product with
 * quantity 1.
 */
const REFUSED_CHEDDAR = { productId: 'with-cheddar', quantity: 0 };
const NO_CHEESE = { productId: 'no-cheese', quantity: 1 };

test.each([
  ['Mervos', 'cheddar-hearth', 'with-cheddar', REFUSED_CHEDDAR, 'Remove Cheddar', 'Cheddar'],
  ['Mervos', 'cheddar-hearth-meal-medium', 'with-cheddar', REFUSED_CHEDDAR, 'Remove Cheddar', 'Cheddar'],
  ['ZAQ', 'rookie-burger', 'with-cheddar', REFUSED_CHEDDAR, 'Remove Cheddar', 'Cheddar'],
  ['Nobix', 'garage-burger', 'with-cheese', NO_CHEESE, 'No Cheese', 'Cheese'],
  ['Nobix', 'double-cruiser-combo-medium', 'with-cheese', NO_CHEESE, 'No Cheese', 'Cheese'],
] as const)(
  '%s: where %s always contains what the customer has refused, the bag says so, and still after an edit',
  async (brand, dish, ingredientId, refusal: SelectedModifier, refusalText, ingredient) => {
    // Takes out the ingredient's own choice before adding the refusal. Otherwise the group would
    // hold both "with-cheese" and "no-cheese".
    const refuse = (groups: SelectedModifierGroup[] = []) =>
      groups.map((group) => ({
        ...group,
        modifiers: [...(group.modifiers ?? []).filter(({ productId }) => productId !== ingredientId), refusal],
      }));
    const bag = await openBag({ brand, before: fixEverywhere(ingredientId, brand) }, (app) => {
      const { modifierGroups, childItems } = app.read(app.select.product.defaultChoices(dish));
      const [entree, ...others] = childItems ?? [];
      // In a meal or combo the refusal belongs to the first child, the entree, and the other
      // children stay as they are. A single dish has no children, so `items` is undefined and the
      // dish's own groups are used. Just the first group is kept.
      const items = entree && [{ ...entree, modifierGroups: refuse(entree.modifierGroups?.slice(0, 1)) }, ...others];
      app.add(dish, items ? { childItems: items } : { modifierGroups: refuse(modifierGroups?.slice(0, 1)) });
    });
    // A function, so that each check searches the current tree instead of a card from before a
    // render.
    const card = () => within(screen.getByTestId('bagItemContainer').parent?.parent ?? screen.root);

    await act(() => bag.pickRestaurant(OTHER[brand]));
    await bag.idle();
    expect(card().getByText(new RegExp(`${refusalText} Unavailable`))).toBeOnTheScreen();
    await bag.user.press(card().getByText(/^(modify|customize)$/i));
    await bag.idle();
    await bag.press(/^update bag$/i);

    // The pattern allows neighbours in the list, as in "Comes with Bacon, Cheddar here".
    expect(card().getByText(new RegExp(`Comes with (.+, )?${ingredient}(, .+)? here`))).toBeOnTheScreen();
    await bag.press('CheckoutButton');
    // Exactly one entry is expected, so a second pricing would fail the test as well.
    expect(bag.pricings()).toEqual([200]);
  },
);

test.each([
  ['Mervos', 'cheddar-hearth'],
  ['ZAQ', 'rookie-burger'],
] as const)('%s: the page of a favorite without cheddar adds cheddar only with a note', async (brand, dish) => {
  const favorite = {
    productId: dish,
    quantity: 1,
    favHashCode: 'without-cheddar',
    isFavorite: true,
    modifierGroups: [{ productId: 'comes-with', modifiers: [REFUSED_CHEDDAR] }],
  };
  const bag = await openBag(
    { brand, restaurant: OTHER[brand], before: fixEverywhere('with-cheddar', brand) },
    ({ dispatch, slices }) => dispatch(slices.favoriteItem.actions.addFavoriteItem(favorite)),
  );
  // Adds the plain dish first and then the favorite. As the refusal can't be met here, both must
  // end up in one line with quantity 2.
  for (const favHashCode of [undefined, favorite.favHashCode]) {
    await bag.open('SINGLE_PRODUCT_DETAILS', { id: dish, favHashCode });
    await bag.press(/^add to bag$/i);
  }
  await bag.open('BAG_SCREEN', undefined);
  expect(bag.lines()).toEqual([`101: 2 ${dish}`]);
  expect(screen.getByText('Comes with Cheddar here')).toBeOnTheScreen();
});
