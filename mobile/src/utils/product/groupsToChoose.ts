import {
  type AnyModifierGroup,
  collectDefaultProductModifiers,
  countUnits,
  getCountedModifiers,
  getGroupMaximum,
  getGroupMinimum,
  intensityIdsOf,
  type MenuProducts,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES } from '../../config/features/menu';
import { isProductAvailable } from './availability';
import { isShownAsTiles } from './groupKinds';
import { removalIdsOf } from './modifierItems';

// What a group of modifiers still asks for. Pages, lists, deals, bag and favourites all ask here.

/**
 * The menu may have lowered the maximum since the choice was made. A dish can always be had without any part of it, and what it no
 * longer offers is no reason to choose fewer of the others.
 */
function hasTooMany(group: AnyModifierGroup, contents: SelectedModifier[]) {
  const refusalIds = removalIdsOf(group.modifierItems);
  const offeredIds = group.modifierItems?.flatMap((item) => [item.modifierProductId, ...intensityIdsOf(item)]);
  const taken = contents.filter(({ productId: id }) => offeredIds?.includes(id) && !refusalIds.includes(id));
  return countUnits(taken) > getGroupMaximum(group);
}

/** What the customer gets. A group that the selection doesn't name is as the dish comes. */
const contentsOf = (selection: readonly SelectedModifierGroup[], group: AnyModifierGroup) =>
  selection.some(({ productId }) => productId === group.productGroupId)
    ? getCountedModifiers(selection, group)
    : collectDefaultProductModifiers(group.modifierItems);

type Stock = (modifier: SelectedModifier) => boolean;

function isUnfinished(
  group: AnyModifierGroup,
  selection: readonly SelectedModifierGroup[],
  isInStock: Stock,
  products?: MenuProducts,
): boolean {
  // Where the menu lists nothing, nothing can be chosen.
  if (!group.modifierItems?.length) return false;
  const contents = contentsOf(selection, group);
  const inStock = contents.filter(isInStock);
  if (countUnits(inStock) < getGroupMinimum(group) || hasTooMany(group, contents)) return true;
  // A recipe without tiles goes without what has run out, like an optional group.
  const asksForAnother =
    !!group.minQuantity && isShownAsTiles(group) && isBrandIn(BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES);
  return (asksForAnother && inStock.length < contents.length) || inStock.some((item) => lacksChoice(item, products));
}

/**
 * The groups that still ask the customer for something: for more items, or fewer, since the menu has changed; for another
 * in place of one that has run out; or for a choice that an item needs, such as the heat of a sauce. Without `products`
 * only the numbers count.
 */
export function groupsToChoose<Group extends AnyModifierGroup>(
  groups: readonly Group[] = [],
  selection: readonly SelectedModifierGroup[] = [],
  products?: MenuProducts,
): Group[] {
  const isInStock: Stock = ({ productId }) => !products || isProductAvailable(productId, products);
  return groups.filter((group) => isUnfinished(group, selection, isInStock, products));
}

/** Whether a dish, or something chosen for one, still asks for a choice. */
export function lacksChoice(
  { productId, modifierGroups = [] }: { productId: string; modifierGroups?: readonly SelectedModifierGroup[] },
  products?: MenuProducts,
): boolean {
  // A choice of a choice need not be a product of the menu, so one that is missing there can still be had.
  const isInStock: Stock = (modifier) => products?.[modifier.productId]?.isAvailable !== false;
  return !!products?.[productId]?.modifiers?.some((group) => isUnfinished(group, modifierGroups, isInStock, products));
}

/** The names of the groups that ask for more items, or for fewer. */
export function getMissingRequiredModifierGroups(
  groups?: readonly AnyModifierGroup[],
  selection?: readonly SelectedModifierGroup[],
) {
  const missingGroups = groupsToChoose(groups, selection).map(({ displayName = '' }) => displayName);
  return { missingGroups, isRequiredSelectionIncomplete: missingGroups.length > 0 };
}
