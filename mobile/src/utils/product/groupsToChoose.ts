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

// These functions find modifier groups with too few or too many choices. Changes here affect product pages, the bag and
// favorites.

/** True if more items are chosen than the group allows, for example after a change of the menu. */
function hasTooMany(group: AnyModifierGroup, contents: SelectedModifier[]) {
  const refusalIds = removalIdsOf(group.modifierItems);
  const offeredIds = group.modifierItems?.flatMap((item) => [item.modifierProductId, ...intensityIdsOf(item)]);
  // Don't count choices such as "No onions", or choices that the dish no longer offers.
  const taken = contents.filter(({ productId: id }) => offeredIds?.includes(id) && !refusalIds.includes(id));
  return countUnits(taken) > getGroupMaximum(group);
}

/**
 * Returns the modifiers that count towards the group's limits: the chosen ones, or the defaults if the selection
 * doesn't contain the group.
 */
const contentsOf = (selection: readonly SelectedModifierGroup[], group: AnyModifierGroup) =>
  selection.some(({ productId }) => productId === group.productGroupId)
    ? getCountedModifiers(selection, group)
    : collectDefaultProductModifiers(group.modifierItems);

type StockTest = (modifier: SelectedModifier) => boolean;

function isUnfinished(
  group: AnyModifierGroup,
  selection: readonly SelectedModifierGroup[],
  isInStock: StockTest,
  products?: MenuProducts,
): boolean {
  // A group without items can't require a choice.
  if (!group.modifierItems?.length) return false;
  const contents = contentsOf(selection, group);
  const inStock = contents.filter(isInStock);
  if (countUnits(inStock) < getGroupMinimum(group) || hasTooMany(group, contents)) return true;
  // Some brands ask the customer to replace a sold-out choice, instead of making the dish without it.
  const asksForAnother =
    !!group.minQuantity && isShownAsTiles(group) && isBrandIn(BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES);
  return (asksForAnother && inStock.length < contents.length) || inStock.some((item) => lacksChoice(item, products));
}

/**
 * Returns the groups in which the customer must add or remove items, because too few or too many are chosen. With
 * `products`, also checks for sold-out items and missing nested choices, such as a sauce's heat.
 */
export function groupsToChoose<Group extends AnyModifierGroup>(
  groups: readonly Group[] = [],
  selection: readonly SelectedModifierGroup[] = [],
  products?: MenuProducts,
): Group[] {
  const isInStock: StockTest = ({ productId }) => !products || isProductAvailable(productId, products);
  return groups.filter((group) => isUnfinished(group, selection, isInStock, products));
}

/** True if a choice is missing in this dish or modifier. Also true if a group has too many choices. */
export function lacksChoice(
  { productId, modifierGroups = [] }: { productId: string; modifierGroups?: readonly SelectedModifierGroup[] },
  products?: MenuProducts,
): boolean {
  // Some choices, such as a sauce's heat, have no entry in `products`. Count them as in stock.
  const isInStock: StockTest = (modifier) => products?.[modifier.productId]?.isAvailable !== false;
  return !!products?.[productId]?.modifiers?.some((group) => isUnfinished(group, modifierGroups, isInStock, products));
}

/** Returns the names of the groups with too few or too many choices, and whether there are any. */
export function getMissingRequiredModifierGroups(
  groups?: readonly AnyModifierGroup[],
  selection?: readonly SelectedModifierGroup[],
) {
  const missingGroups = groupsToChoose(groups, selection).map(({ displayName = '' }) => displayName);
  return { missingGroups, isRequiredSelectionIncomplete: missingGroups.length > 0 };
}
