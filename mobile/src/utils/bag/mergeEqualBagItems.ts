import { isItemEqual, type NewBagLine, withRemovedModifiersOf } from '@corvane/core';
import { LINE_EQUALITY_RULES } from '../../config/constants/bag';
import { groupByKey } from '../product/grouping';

/** The same food at the same price, by this brand's settings. */
export const isSameLine = (first: NewBagLine, second: NewBagLine): boolean =>
  isItemEqual(first, second, LINE_EQUALITY_RULES);

/**
 * Equal lines become the first of them, with the quantities summed and what any of them is without. The lines of a product stand
 * together, in the place of its first one.
 */
export function mergeEqualBagItems<Line extends NewBagLine>(lines: readonly Line[] = []): Line[] {
  return groupByKey(lines, ({ productId }) => productId).flatMap((linesOfProduct) => {
    const merged: Line[] = [];
    for (const line of linesOfProduct) {
      const position = merged.findIndex((kept) => isSameLine(kept, line));
      const equal = merged[position];
      if (equal)
        merged[position] = { ...withRemovedModifiersOf(equal, line), quantity: equal.quantity + line.quantity };
      else merged.push(line);
    }
    return merged;
  });
}
