import type { ChildLine, PricedLine } from '@corvane/core';

/** The bag's lines in the shape of priced lines, for the time until the back end has priced them. */
export const getTallyItemsFromBag = (lines: readonly ChildLine[] = []): PricedLine[] =>
  lines.map(({ lineItemId = 0, productId, price = 0, quantity, modifierGroups = [], childItems }) => ({
    lineItemId,
    productId,
    price,
    quantity,
    modifierGroups,
    childItems: getTallyItemsFromBag(childItems),
  }));
