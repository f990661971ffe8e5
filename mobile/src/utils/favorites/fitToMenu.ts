import {
  type ChildLine,
  createSelectedChildProduct,
  defaultEntryOf,
  type FilledChildSlot,
  getFlatProducts,
  isItemEqual,
  type MenuProducts,
  type NewBagLine,
  type SelectedModifierGroup,
} from '@corvane/core';
import { withRecordedRemovals } from '../bag/withRecordedRemovals';
import { lacksChoice } from '../product/groupsToChoose';
import { itemsBySlot } from '../product/itemsInSlots';
import { modifierOnDish } from '../product/modifierItems';
import { isNeedlessRemoval } from '../product/selectionAvailability';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[] };

/** Removes modifiers that the menu no longer offers for the dish, but keeps removals, such as "No onions". */
const withOfferedModifiers = <Saved extends Part>(part: Saved, products: MenuProducts = {}): Saved => ({
  ...part,
  ...(part.modifierGroups && {
    modifierGroups: part.modifierGroups.map((group) => ({
      ...group,
      modifiers: group.modifiers
        ?.filter(
          (chosen) =>
            // Quantity 0 can stand for a default ingredient that the customer has removed.
            !chosen.quantity ||
            modifierOnDish(products[part.productId], group.productId, chosen.productId) ||
            // Keep "No onions" on a dish without onions. Otherwise, one press couldn't add the favorite.
            isNeedlessRemoval(chosen.productId, products[part.productId], products),
        )
        .map((chosen) => withOfferedModifiers(chosen, products)),
    })),
  }),
});

function fillSlot(slot: FilledChildSlot, saved?: ChildLine, products?: MenuProducts) {
  const offered = getFlatProducts([slot]);
  if (saved && offered.some(({ id }) => id === saved.productId)) {
    return withOfferedModifiers(withRecordedRemovals(saved, products), products);
  }
  const instead = defaultEntryOf(offered, slot);
  return instead ? createSelectedChildProduct(instead) : [];
}

/** For a combo, pass its `slots`. If `isAsSaved` is false, the customer must check the dish before adding it. */
export function fitToMenu(saved: NewBagLine, products?: MenuProducts, slots: readonly FilledChildSlot[] = []) {
  const fitted = withOfferedModifiers(withRecordedRemovals(saved, products), products);
  const items = itemsBySlot(saved.childItems, slots);
  const line = saved.childItems
    ? { ...fitted, childItems: slots.flatMap((slot, position) => fillSlot(slot, items[position], products)) }
    : fitted;
  const parts = line.childItems ?? [line];
  return { line, isAsSaved: isItemEqual(line, saved) && !parts.some((part) => lacksChoice(part, products)) };
}
