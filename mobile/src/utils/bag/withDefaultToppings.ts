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
 * An order that names bacon on a burger, and nothing that comes with the burger, lists only what was added. One that names a part of
 * what comes with it leaves out what was taken off.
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
  const withPlace = getFlatModifiers(getPreservedModifiers(ownGroups, [ordered], [], 'none'));
  return { ...ordered, modifiers: [...modifiers, ...withPlace.filter((modifier) => !isNamed(modifier))] };
}

/** A line of which nobody knows the toppings counts as the dish comes. With no topping at all, it names no group. */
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
