import {
  type AnyModifierGroup,
  collectProductSelectedModifiers,
  fillModifiers,
  getBaseModifiersCollection,
  getPreservedModifiers,
  type MenuProducts,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from './lineContents';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: Part[] };

/**
 * Adds the default modifiers to a group for which the order lists only extras. Otherwise, the app would treat the
 * defaults as removed.
 */
function addMissingDefaults(
  ordered: SelectedModifierGroup,
  groups: readonly AnyModifierGroup[],
): SelectedModifierGroup {
  const { productId: groupId, modifiers = [] } = ordered;
  const ownGroups = groups.filter(({ productGroupId }) => productGroupId === groupId);
  const isNamed = ({ productId }: SelectedModifier) => modifiers.some((named) => named.productId === productId);
  const usual = getFlatModifiers(collectProductSelectedModifiers(ownGroups));
  const isNothingChosen = modifiers.every(({ quantity }) => quantity === 0);
  const listsDefaults = usual.some(isNamed);
  if (isNothingChosen || listsDefaults) return ordered;
  // Add only the defaults that still fit. If a group allows one sauce, for example, the ordered sauce replaces the
  // default sauce.
  const withPlace = getFlatModifiers(getPreservedModifiers(ownGroups, [ordered], [], 'none'));
  return { ...ordered, modifiers: [...modifiers, ...withPlace.filter((modifier) => !isNamed(modifier))] };
}

/** True if the selection contains a fixed part of the dish, such as the meat. Then it lists everything else, too. */
export function listsAllIngredients(
  selection: readonly SelectedModifierGroup[] | undefined,
  groups: readonly AnyModifierGroup[],
): boolean {
  const fixedParts = getBaseModifiersCollection(groups);
  return getFlatModifiers(selection).some(({ productId }) => fixedParts[productId]?.minQuantity);
}

/**
 * Adds default toppings to an order's line, because the line may list only the extra toppings. But if a group lists
 * some of its defaults, the others count as removed.
 */
export function withDefaultToppings<Line extends Part>(line: Line, products?: MenuProducts): Line {
  const { productId, modifierGroups, childItems } = line;
  const groups = fillModifiers(products?.[productId], products);
  const isComplete = listsAllIngredients(modifierGroups, groups);
  const complete = (ordered: SelectedModifierGroup) => (isComplete ? ordered : addMissingDefaults(ordered, groups));
  return {
    ...line,
    // Without `modifierGroups`, the line gets all default toppings. An empty `modifierGroups` stays empty, because the
    // customer wanted no toppings.
    modifierGroups: modifierGroups?.map(complete) ?? collectProductSelectedModifiers(groups),
    ...(childItems && { childItems: childItems.map((child) => withDefaultToppings(child, products)) }),
  };
}
