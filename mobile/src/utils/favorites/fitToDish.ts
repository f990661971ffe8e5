import {
  collectDefaultProductModifiers,
  createSelectedChildProduct,
  type FilledChildSlot,
  fillModifiers,
  getFlatProducts,
  isItemEqual,
  type MenuProducts,
  type NewBagLine,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { lacksChoice } from '../product/groupsToChoose';
import { modifierOnDish } from '../product/modifierItems';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[] };

/**
 * `filterSelectedModifiers` leaves a favourite without the default that the customer took out of a group of at most one. The line
 * has to name it, or it would come with the dish again.
 */
function removedFrom(dishId: string, groupId: string, products?: MenuProducts): SelectedModifier[] {
  const group = fillModifiers(products?.[dishId], products).find(({ productGroupId }) => productGroupId === groupId);
  if (group?.maxQuantity !== 1 || group.minQuantity) return [];
  return collectDefaultProductModifiers(group.modifierItems).map((modifier) => ({ ...modifier, quantity: 0 }));
}

/** An entry of quantity 0 stays: it takes off what the dish comes with. */
function offeredGroups({ productId, modifierGroups }: Part, products?: MenuProducts): SelectedModifierGroup[] {
  const dish = products?.[productId];
  return (modifierGroups ?? []).map((group) => ({
    ...group,
    modifiers: (group.modifiers?.length ? group.modifiers : removedFrom(productId, group.productId, products))
      .filter((chosen) => !chosen.quantity || modifierOnDish(dish, group.productId, chosen.productId))
      .map((chosen) => withOfferedModifiers(chosen, products)),
  }));
}

const withOfferedModifiers = <Saved extends Part>(part: Saved, products?: MenuProducts): Saved =>
  part.modifierGroups ? { ...part, modifierGroups: offeredGroups(part, products) } : part;

function fillSlot(slot: FilledChildSlot, position: number, { childItems }: NewBagLine, products?: MenuProducts) {
  const offered = getFlatProducts([slot]);
  const saved = childItems?.[position];
  if (saved && offered.some(({ id }) => id === saved.productId)) return withOfferedModifiers(saved, products);
  const instead = offered.find(({ id }) => id === slot.defaultProductId) ?? offered[0];
  return instead ? createSelectedChildProduct(instead) : [];
}

/**
 * Fits a saved favourite to what its dish offers today. A modifier that is gone is left out, and a combo's item gives
 * way to the default of its slot. Only one that `isAsSaved` may be sold without a look at it.
 */
export function fitToDish(saved: NewBagLine, products?: MenuProducts, slots: readonly FilledChildSlot[] = []) {
  const fitted = withOfferedModifiers(saved, products);
  const line = saved.childItems
    ? { ...fitted, childItems: slots.flatMap((slot, position) => fillSlot(slot, position, saved, products)) }
    : fitted;
  const parts = line.childItems ?? [line];
  return { line, isAsSaved: isItemEqual(line, saved) && !parts.some((part) => lacksChoice(part, products)) };
}
