import type { BagLine } from '../../domain/records/bagLine';
import { findLinesWithSameFood } from './discountLines';

/**
 * Returns the bag's lines in their old order after lines were split or merged. If a line moved suddenly, the customer
 * could press the button of another line.
 */
export function restoreLinePositions(
  /** The lines that the customer has removed. The removal can still be undone, so the bag keeps these lines. */
  marked: readonly BagLine[],
  /** The remaining lines. A discount, for example, may have split or merged some of these lines. */
  rewritten: readonly BagLine[],
  /** The lines before they were split or merged, including the removed lines. The result follows their positions. */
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
