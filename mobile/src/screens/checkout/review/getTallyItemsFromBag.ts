import type { ChildLine, PricedLine, PriceType } from '@corvane/core';

type Line = ChildLine & { priceType?: PriceType };

/** The bag's lines in the shape of priced lines, for the time until the back end has priced them. */
export const getTallyItemsFromBag = (lines: readonly Line[] = []): PricedLine[] =>
  lines.map(({ lineItemId = 0, productId, price = 0, priceType, quantity, modifierGroups = [], childItems }) => ({
    lineItemId,
    productId,
    price,
    priceType,
    quantity,
    modifierGroups,
    childItems: getTallyItemsFromBag(childItems),
  }));
