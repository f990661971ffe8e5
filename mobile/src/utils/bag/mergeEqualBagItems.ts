import { isItemEqual, type NewBagLine, withRemovalsOf } from '@corvane/core';
import { LINE_EQUALITY_RULES } from '../../config/constants/bag';
import { groupByProductId } from '../product/grouping';

/** The same food at the same price, by this brand's settings. */
export const isSameLine = (first: NewBagLine, second: NewBagLine): boolean =>
  isItemEqual(first, second, LINE_EQUALITY_RULES);

/** Equal lines become the first of them, with the quantities summed and what any of them is without. The result is ordered by product. */
export function mergeEqualBagItems<Line extends NewBagLine>(lines: readonly Line[] = []): Line[] {
  return groupByProductId(lines).flatMap((linesOfProduct) => {
    const merged: Line[] = [];
    for (const line of linesOfProduct) {
      const position = merged.findIndex((kept) => isSameLine(kept, line));
      const equal = merged[position];
      if (equal) merged[position] = { ...withRemovalsOf(equal, line), quantity: equal.quantity + line.quantity };
      else merged.push(line);
    }
    return merged;
  });
}
