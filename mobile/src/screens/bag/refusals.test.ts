import { ActionCodes, type ModifierItem, type SelectedModifier, type SelectedModifierGroup } from '@corvane/core';
import { act, screen, within } from '@testing-library/react-native';
import { openBag } from '../../../testing/openBag';
import { SANDBOX_BRAND_IDS } from '../../../testing/orders';

const OTHER = { Mervos: '1046', ZAQ: '2046', Nobix: '3046' };

const isRemoval = ({ actionCodes }: ModifierItem) => actionCodes?.[0] === ActionCodes.NO;

/** Makes the ingredient a fixed part of its dish. */
const fixed = (id: string) => (item: ModifierItem) => {
  if (item.modifierProductId !== id) return item;
  return item.modifierItems
    ? { ...item, modifierItems: item.modifierItems.filter((amount) => !isRemoval(amount)) }
    : { ...item, minQuantity: 1, maxQuantity: 1 };
};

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
    const refuse = (groups: SelectedModifierGroup[] = []) =>
      groups.map((group) => ({
        ...group,
        modifiers: [...(group.modifiers ?? []).filter(({ productId }) => productId !== ingredientId), refusal],
      }));
    const bag = await openBag(
      {
        brand,
        before({ catalog }) {
          // No other dish offers the refusal either, so this restaurant's menu doesn't contain the choice "No Cheese".
          for (const { id, modifiers } of Object.values(catalog.menuOf(SANDBOX_BRAND_IDS[brand]).products)) {
            const changed = modifiers?.map((group) => ({
              ...group,
              modifierItems: group.modifierItems?.map(fixed(ingredientId)),
            }));
            catalog.changeProduct(id, { modifiers: changed }, OTHER[brand]);
          }
        },
      },
      (app) => {
        const { modifierGroups, childItems } = app.read(app.select.product.defaultChoices(dish));
        const [entree, ...others] = childItems ?? [];
        const items = entree && [{ ...entree, modifierGroups: refuse(entree.modifierGroups?.slice(0, 1)) }, ...others];
        app.add(dish, items ? { childItems: items } : { modifierGroups: refuse(modifierGroups?.slice(0, 1)) });
      },
    );
    const card = () => within(screen.getByTestId('bagItemContainer').parent?.parent ?? screen.root);

    await act(() => bag.pickRestaurant(OTHER[brand]));
    await bag.idle();
    expect(card().getByText(new RegExp(`${refusalText} Unavailable`))).toBeOnTheScreen();
    await bag.user.press(card().getByText(/^(modify|customize)$/i));
    await bag.idle();
    await bag.press(/^update bag$/i);

    expect(card().getByText(new RegExp(`Comes with (.+, )?${ingredient}(, .+)? here`))).toBeOnTheScreen();
    await bag.press('CheckoutButton');
    expect(bag.pricings()).toEqual([200]);
  },
);
