import type { BagLine } from '../../domain/records/bagLine';
import { findLinesWithSameFood } from './discountLines';

/**
 * Sorts the bag's lines as they were before (`bagLines`), after some were split or merged, for example for a discount.
 * Otherwise lines would move, and the customer could press a button of the wrong line.
 *
 * - `marked`: the lines that are marked for removal. They haven't changed.
 * - `rewritten`: all other lines, after the change.
 */
export function restoreLineOrder(
  marked: readonly BagLine[],
  rewritten: readonly BagLine[],
  bagLines: readonly BagLine[],
): BagLine[] {
  const markedIds = marked.map(({ lineItemId }) => lineItemId);
  const unmarkedLines = bagLines.filter(({ lineItemId }) => !markedIds.includes(lineItemId));

  function formerPlaceOf(line: BagLine): number {
    const sameProduct = unmarkedLines.filter(({ productId }) => productId === line.productId);
    const sameFood = findLinesWithSameFood(line, sameProduct);
    const origins = sameFood.length > 0 ? sameFood : sameProduct;
    const origin = origins.find(({ lineItemId }) => lineItemId === line.lineItemId) ?? origins[0];
    return origin ? bagLines.indexOf(origin) : bagLines.length;
  }

  return [
    ...marked.map((line) => ({ line, place: bagLines.findIndex(({ lineItemId }) => lineItemId === line.lineItemId) })),
    ...rewritten.map((line) => ({ line, place: formerPlaceOf(line) })),
  ]
    .sort((a, b) => a.place - b.place)
    .map(({ line }) => line);
}
