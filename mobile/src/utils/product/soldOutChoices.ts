import type { GroupLimits, MenuProducts, SelectedModifierGroup } from '@corvane/core';
import { isProductAvailable } from './availability';
import { changeModifier } from './changeSelection';
import { quantityOf } from './groupPress';
import { isAvailableWithRelated } from './selectionAvailability';

// Three ways to leave out of a selection what has run out. An entry of quantity 0 always stays: the customer has taken that off,
// and it would come with the dish again as soon as it is back in stock.

type Selection = SelectedModifierGroup[];

/**
 * For ZAQ's pages, by the menu's entry of the dish. A topping that comes with the dish is recorded as taken off, or the next edit
 * would bring it back. What the dish can't do without stays, and so does what it no longer lists: no burger is sold without its meat.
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

/** For the open lists of groups: what has run out stays with the quantity 0, as if the customer had taken it off. */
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

/** For Nobix, which sells a choice only while all of its sizes are in stock. */
export const getAvailableSelectedModifiers = (selection: readonly SelectedModifierGroup[], products: MenuProducts) =>
  selection.map((group) => ({
    ...group,
    modifiers: (group.modifiers ?? []).filter(
      ({ productId, quantity }) => quantity === 0 || isAvailableWithRelated(productId, products),
    ),
  }));
