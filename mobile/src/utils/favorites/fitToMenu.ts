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
import { placeInSlots } from '../product/itemsInSlots';
import { modifierOnDish } from '../product/modifierItems';
import { isNeedlessRemoval } from '../product/selectionAvailability';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[] };

/**
 * Removes modifiers from a saved dish if the menu no longer offers them for this dish. Keeps removals, such as "No
 * onions".
 */
const withOfferedModifiers = <Saved extends Part>(part: Saved, products: MenuProducts = {}): Saved => ({
  ...part,
  ...(part.modifierGroups && {
    modifierGroups: part.modifierGroups.map((group) => ({
      ...group,
      modifiers: group.modifiers
        ?.filter(
          (chosen) =>
            // Keep modifiers with quantity 0. They can stand for default ingredients that the customer has removed.
            !chosen.quantity ||
            modifierOnDish(products[part.productId], group.productId, chosen.productId) ||
            // Keep "No onions" even if the dish has no onions now. Otherwise, the favorite would count as changed, and
            // customers couldn't add it with one press.
            isNeedlessRemoval(chosen.productId, products[part.productId], products),
        )
        .map((chosen) => withOfferedModifiers(chosen, products)),
    })),
  }),
});

function fillSlot(slot: FilledChildSlot, saved?: ChildLine | null, products?: MenuProducts) {
  const offered = getFlatProducts([slot]);
  if (saved && offered.some(({ id }) => id === saved.productId)) {
    return withOfferedModifiers(withRecordedRemovals(saved, products), products);
  }
  const instead = defaultEntryOf(offered, slot);
  return instead ? createSelectedChildProduct(instead) : [];
}

/**
 * Adapts a favorite to the current menu. For a combo, also pass its `slots`. If the returned `isAsSaved` is false, the
 * customer must check the dish before adding it.
 */
export function fitToMenu(saved: NewBagLine, products?: MenuProducts, slots: readonly FilledChildSlot[] = []) {
  const fitted = withOfferedModifiers(withRecordedRemovals(saved, products), products);
  const items = placeInSlots(
    (saved.childItems ?? []).map((item, position) => ({ item, position })),
    slots,
  );
  const line = saved.childItems
    ? { ...fitted, childItems: slots.flatMap((slot, position) => fillSlot(slot, items.get(position)?.item, products)) }
    : fitted;
  const parts = line.childItems ?? [line];
  // `isAsSaved` is false if the favorite had to change, or if the customer still has to choose something.
  return { line, isAsSaved: isItemEqual(line, saved) && !parts.some((part) => lacksChoice(part, products)) };
}
