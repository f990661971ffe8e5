import type { GroupLimits, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { isProductAvailable } from './availability';
import { changeModifier } from './changeSelection';
import { quantityOf } from './groupPress';
import { isAvailableWithRelated } from './selectionAvailability';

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

/** Sets sold-out modifiers to quantity 0, as if the customer had removed them. */
export function withSoldOutAtZero(selection: Selection, groups: readonly GroupLimits[]): Selection {
  let kept = selection;
  for (const group of groups) {
    for (const item of group.modifierItems ?? []) {
      if (item.isAvailable || quantityOf(kept, group, item) === 0) continue;
      kept = changeModifier(kept, group.productGroupId, item.modifierProductId, { quantity: 0 });
    }
  }
  return kept;
}

/**
 * Returns the selection without sold-out modifiers. Only call this function for Nobix, which sells a modifier only if
 * all its sizes and variants are available.
 */
export const getAvailableSelectedModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts) =>
  selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).filter(
      ({ productId, quantity }) => quantity === 0 || isAvailableWithRelated(productId, products),
    ),
  }));
