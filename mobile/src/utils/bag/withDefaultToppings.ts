import {
  type AnyModifierGroup,
  collectProductSelectedModifiers,
  fillModifiers,
  getPreservedModifiers,
  type MenuProducts,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from './lineContents';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: Part[] };

/**
 * Adds a group's default modifiers if the order lists only extras. If the order lists any default, the customer has
 * removed the missing ones.
 */
function withUnnamedDefaults(
  ordered: SelectedModifierGroup,
  groups: readonly AnyModifierGroup[],
): SelectedModifierGroup {
  const { productId: groupId, modifiers = [] } = ordered;
  const ownGroups = groups.filter(({ productGroupId }) => productGroupId === groupId);
  const isNamed = ({ productId }: SelectedModifier) => modifiers.some((named) => named.productId === productId);
  const usual = getFlatModifiers(collectProductSelectedModifiers(ownGroups));
  if (modifiers.every(({ quantity }) => quantity === 0) || usual.some(isNamed)) return ordered;
  // Add only the defaults that still fit. If a group allows one sauce, for example, the ordered sauce replaces the
  // default sauce.
  const withPlace = getFlatModifiers(getPreservedModifiers(ownGroups, [ordered], [], 'none'));
  return { ...ordered, modifiers: [...modifiers, ...withPlace.filter((modifier) => !isNamed(modifier))] };
}

/**
 * Adds default toppings to a line without `modifierGroups`, and to groups that only list extra toppings. An empty
 * `modifierGroups` stays empty, because the customer wanted no toppings.
 */
export function withDefaultToppings<Line extends Part>(line: Line, products?: MenuProducts): Line {
  const { productId, modifierGroups, childItems } = line;
  const groups = fillModifiers(products?.[productId], products);
  return {
    ...line,
    modifierGroups:
      modifierGroups?.map((ordered) => withUnnamedDefaults(ordered, groups)) ?? collectProductSelectedModifiers(groups),
    ...(childItems && { childItems: childItems.map((child) => withDefaultToppings(child, products)) }),
  };
}
