import { ActionCodes, type GroupLimits, type MenuProducts, type SelectedModifierGroup } from '@corvane/core';
import { isProductAvailable } from './availability';
import { changeModifier } from './changeSelection';
import { quantityOf } from './groupPress';

// The functions in this file remove sold-out modifiers from a selection. Entries with quantity 0 stay, because they
// record that the customer or the app has removed a modifier.

type Selection = SelectedModifierGroup[];

/**
 * Removes optional modifiers, such as toppings, if they are sold out. Keeps required ones, because the dish can't be
 * made without them.
 */
export const withoutOptionalSoldOut = (dishId: string, selection: Selection, products: MenuProducts): Selection =>
  selection.map((chosen) => {
    const group = products[dishId]?.modifiers?.find(({ productGroupId }) => productGroupId === chosen.productId);
    const modifiers = chosen.modifiers?.flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      const stays = !item || !!item.minQuantity || modifier.quantity === 0;
      if (stays || isProductAvailable(modifier.productId, products)) {
        const { productId, modifierGroups } = modifier;
        if (!modifierGroups) return modifier;
        // Keep this modifier, but remove its sold-out optional choices, such as a side dish's sauce.
        return { ...modifier, modifierGroups: withoutOptionalSoldOut(productId, modifierGroups, products) };
      }
      const isOptionalDefault = item.defaultQuantity && !group?.minQuantity;
      // Mark a sold-out default topping as removed (quantity 0). Without this entry, a change of the dish's size could
      // add the topping again.
      return isOptionalDefault ? { ...modifier, quantity: 0 } : [];
    });
    return { ...chosen, modifiers };
  });

/** Returns the items of `groups` that are chosen, but sold out, and amounts such as "extra bacon". */
export const soldOutItems = (selection: Selection, groups: readonly GroupLimits[]) =>
  groups.flatMap((group) =>
    (group.modifierItems ?? [])
      .flatMap((item) => [item, ...(item.modifierItems ?? [])])
      // Without the choice "No onions", the dish would contain onions.
      .filter(({ actionCodes }) => actionCodes?.[0] !== ActionCodes.NO)
      .filter((item) => !item.isAvailable && quantityOf(selection, group, item) > 0)
      .map((item) => ({ ...item, groupId: group.productGroupId })),
  );

/** Sets sold-out modifiers to quantity 0, as if the customer had removed them. */
export const withSoldOutAtZero = (selection: Selection, groups: readonly GroupLimits[]): Selection =>
  soldOutItems(selection, groups).reduce(
    (kept, { groupId, modifierProductId }) => changeModifier(kept, groupId, modifierProductId, { quantity: 0 }),
    selection,
  );

/** Returns the selection without sold-out modifiers, even required ones. */
export const getAvailableSelectedModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts) =>
  selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).filter(
      ({ productId, quantity }) => quantity === 0 || isProductAvailable(productId, products),
    ),
  }));
