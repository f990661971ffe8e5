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

/** An entry of quantity 0 stays: it takes off what the dish comes with. So does "No onions", also where the dish never has any. */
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
 * Fits a saved favourite to what its dish offers today. A modifier that is gone is left out, and a combo's item gives
 * way to the default of its slot. Only one that `isAsSaved` may be sold without a look at it.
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
