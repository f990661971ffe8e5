import {
  collectProductSelectedModifiers,
  fillModifiers,
  type MenuProducts,
  type SelectedModifierGroup,
} from '@corvane/core';

type Part = { productId: string; modifierGroups?: SelectedModifierGroup[]; childItems?: Part[] };

/** A line of which nobody knows the toppings counts as the dish comes. With no topping at all, it names no group. */
export function withUsualToppings<Line extends Part>(line: Line, products?: MenuProducts): Line {
  const { productId, childItems } = line;
  return {
    ...line,
    modifierGroups:
      line.modifierGroups ?? collectProductSelectedModifiers(fillModifiers(products?.[productId], products)),
    ...(childItems && { childItems: childItems.map((child) => withUsualToppings(child, products)) }),
  };
}
