/*
 * Merges equal lines by adding up their quantities. Lines are grouped by product first, so each
 * one is compared only with the merged lines of its own product.
 */
import { isItemEqual, type NewBagLine, withDetailsOf } from '@corvane/core';
import { LINE_EQUALITY_RULES } from '../../config/constants/bag';
import { groupByKey } from '../product/grouping';

export const isEqualLine = (first: NewBagLine, second: NewBagLine): boolean =>
  isItemEqual(first, second, LINE_EQUALITY_RULES);

/** Also moves lines of the same product next to each other. */
export function mergeEqualBagItems<Line extends NewBagLine>(lines: readonly Line[] = []): Line[] {
  return groupByKey(lines, ({ productId }) => productId).flatMap((linesOfProduct) => {
    const merged: Line[] = [];
    for (const line of linesOfProduct) {
      const position = merged.findIndex((kept) => isEqualLine(kept, line));
      // If nothing matches, `position` is -1 and `equal` is undefined, so the line is added as a
      // new one.
      const equal = merged[position];
      if (equal) merged[position] = { ...withDetailsOf(equal, line), quantity: equal.quantity + line.quantity };
      else merged.push(line);
    }
    return merged;
  });
}
