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

/** An order may list only a group's extras. The group's defaults would then look as if they had been removed. */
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
  // Only add defaults that still fit. In a group that allows one sauce, the ordered sauce replaces the default.
  const withPlace = getFlatModifiers(getPreservedModifiers(ownGroups, [ordered], [], 'none'));
  return { ...ordered, modifiers: [...modifiers, ...withPlace.filter((modifier) => !isNamed(modifier))] };
}

/** A selection with a fixed part of the dish, such as the meat, lists everything else, too. */
export function listsAllIngredients(
  selection: readonly SelectedModifierGroup[] | undefined,
  groups: readonly AnyModifierGroup[],
): boolean {
  const fixedParts = getBaseModifiersCollection(groups);
  // A removal (quantity 0) can name a part that is only fixed at this restaurant.
  return getFlatModifiers(selection).some(({ productId, quantity }) => quantity && fixedParts[productId]?.minQuantity);
}

/** An order's line may list only extra toppings. But if a group lists some defaults, the others were removed. */
export function withDefaultToppings<Line extends Part>(line: Line, products?: MenuProducts): Line {
  const { productId, modifierGroups, childItems } = line;
  const groups = fillModifiers(products?.[productId], products);
  const isComplete = listsAllIngredients(modifierGroups, groups);
  const complete = (ordered: SelectedModifierGroup) => (isComplete ? ordered : addMissingDefaults(ordered, groups));
  return {
    ...line,
    // Without `modifierGroups`, the line gets all default toppings. An empty list means that the customer wanted none.
    modifierGroups: modifierGroups?.map(complete) ?? collectProductSelectedModifiers(groups),
    ...(childItems && { childItems: childItems.map((child) => withDefaultToppings(child, products)) }),
  };
}
