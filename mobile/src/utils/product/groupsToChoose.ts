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

// Changes here affect product pages, the bag and favorites.

/** A change of the menu can leave a group with too many choices. */
function hasTooMany(group: AnyModifierGroup, contents: SelectedModifier[]) {
  const refusalIds = removalIdsOf(group.modifierItems);
  const offeredIds = group.modifierItems?.flatMap((item) => [item.modifierProductId, ...intensityIdsOf(item)]);
  // Don't count choices such as "No onions", or choices that the dish no longer offers.
  const taken = contents.filter(({ productId: id }) => offeredIds?.includes(id) && !refusalIds.includes(id));
  return countUnits(taken) > getGroupMaximum(group);
}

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
  if (!group.modifierItems?.length) return false;
  const contents = contentsOf(selection, group);
  const inStock = contents.filter(isInStock);
  if (countUnits(inStock) < getGroupMinimum(group) || hasTooMany(group, contents)) return true;
  // Some brands ask for another choice, instead of making the dish without the sold-out one.
  const asksForAnother =
    !!group.minQuantity && isShownAsTiles(group) && isBrandIn(BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES);
  return (asksForAnother && inStock.length < contents.length) || inStock.some((item) => lacksChoice(item, products));
}

/** With `products`, also checks for sold-out items and missing nested choices, such as a sauce's heat. */
export function groupsToChoose<Group extends AnyModifierGroup>(
  groups: readonly Group[] = [],
  selection: readonly SelectedModifierGroup[] = [],
  products?: MenuProducts,
): Group[] {
  const isInStock: StockTest = ({ productId }) => !products || isProductAvailable(productId, products);
  return groups.filter((group) => isUnfinished(group, selection, isInStock, products));
}

/** Also true if a group has too many choices. */
export function lacksChoice(
  { productId, modifierGroups = [] }: { productId: string; modifierGroups?: readonly SelectedModifierGroup[] },
  products?: MenuProducts,
): boolean {
  // Choices without an entry in `products`, such as a sauce's heat, count as in stock.
  const isInStock: StockTest = (modifier) => products?.[modifier.productId]?.isAvailable !== false;
  return !!products?.[productId]?.modifiers?.some((group) => isUnfinished(group, modifierGroups, isInStock, products));
}

/** Despite the name, also lists groups with too many choices. */
export function getMissingRequiredModifierGroups(
  groups?: readonly AnyModifierGroup[],
  selection?: readonly SelectedModifierGroup[],
) {
  const missingGroups = groupsToChoose(groups, selection).map(({ displayName = '' }) => displayName);
  return { missingGroups, isRequiredSelectionIncomplete: missingGroups.length > 0 };
}
