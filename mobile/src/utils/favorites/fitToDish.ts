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
 * Removes the modifiers that the dish no longer offers. Entries with quantity 0 stay, because they remove defaults of
 * the dish. Choices such as "No onions" stay too, even if the dish never contains onions.
 */
const withOfferedModifiers = <Saved extends Part>(part: Saved, products: MenuProducts = {}): Saved => ({
  ...part,
  ...(part.modifierGroups && {
    modifierGroups: part.modifierGroups.map((group) => ({
      ...group,
      modifiers: group.modifiers
        ?.filter(
          (chosen) =>
            !chosen.quantity ||
            modifierOnDish(products[part.productId], group.productId, chosen.productId) ||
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
 * Adapts a saved favorite to the current menu. Modifiers that the dish no longer offers are removed, and items that a
 * combo no longer offers are replaced with the default of their slot. If `isAsSaved` is false, something has changed or
 * a choice is missing, so show the dish to the customer before you add it to the bag.
 */
export function fitToDish(saved: NewBagLine, products?: MenuProducts, slots: readonly FilledChildSlot[] = []) {
  const fitted = withOfferedModifiers(withRecordedRemovals(saved, products), products);
  const items = placeInSlots(
    (saved.childItems ?? []).map((item, position) => ({ item, position })),
    slots,
  );
  const line = saved.childItems
    ? { ...fitted, childItems: slots.flatMap((slot, position) => fillSlot(slot, items.get(position)?.item, products)) }
    : fitted;
  const parts = line.childItems ?? [line];
  return { line, isAsSaved: isItemEqual(line, saved) && !parts.some((part) => lacksChoice(part, products)) };
}
