import { isItemEqual, type NewBagLine, withRemovedModifiersOf } from '@corvane/core';
import { LINE_EQUALITY_RULES } from '../../config/constants/bag';
import { groupByKey } from '../product/grouping';

/** True if both lines have the same product, choices and price, so that the bag can merge them. */
export const isEqualLine = (first: NewBagLine, second: NewBagLine): boolean =>
  isItemEqual(first, second, LINE_EQUALITY_RULES);

/** Merges equal lines, and adds up their quantities. Lines of the same product are moved next to each other. */
export function mergeEqualBagItems<Line extends NewBagLine>(lines: readonly Line[] = []): Line[] {
  return groupByKey(lines, ({ productId }) => productId).flatMap((linesOfProduct) => {
    const merged: Line[] = [];
    for (const line of linesOfProduct) {
      const position = merged.findIndex((kept) => isEqualLine(kept, line));
      const equal = merged[position];
      if (equal)
        merged[position] = { ...withRemovedModifiersOf(equal, line), quantity: equal.quantity + line.quantity };
      else merged.push(line);
    }
    return merged;
  });
}
