import type { GroupLimits, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { isProductAvailable } from './availability';
import { changeModifier } from './changeSelection';
import { quantityOf } from './groupPress';
import { isAvailableWithRelated } from './selectionAvailability';

// Three ways to remove sold-out modifiers from a selection. Entries with quantity 0 always stay, because they record
// what the customer has removed. Without them, the dish would contain the modifier again as soon as it is back in
// stock.

type Selection = SelectedModifierGroup[];

/**
 * Removes sold-out toppings from a dish's selection. A default topping stays with quantity 0, because otherwise the
 * next edit would add it again. Modifiers that the dish requires stay chosen, so that no burger is sold without its
 * meat. So do modifiers that the dish no longer lists.
 */
export const withoutOptionalSoldOut = (dishId: string, selection: Selection, products: MenuProducts): Selection =>
  selection.map((chosen) => {
    const group = products[dishId]?.modifiers?.find(({ productGroupId }) => productGroupId === chosen.productId);
    const modifiers = chosen.modifiers?.flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      const stays = !item || !!item.minQuantity || modifier.quantity === 0;
      if (stays || isProductAvailable(modifier.productId, products)) return modifier;
      return item.defaultQuantity && !group?.minQuantity ? { ...modifier, quantity: 0 } : [];
    });
    return { ...chosen, modifiers };
  });

/**
 * Sets sold-out modifiers to quantity 0, as if the customer had removed them. Used for the lists in which the customer
 * changes modifiers.
 */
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
 * Removes sold-out modifiers for Nobix, which sells a modifier only if all of its sizes or intensities are in stock.
 */
export const getAvailableSelectedModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts) =>
  selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).filter(
      ({ productId, quantity }) => quantity === 0 || isAvailableWithRelated(productId, products),
    ),
  }));
