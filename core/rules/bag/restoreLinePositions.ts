import type { BagLine } from '../../domain/records/bagLine';
import { findLinesWithSameFood } from './discountLines';

/** If a line moved after a split or merge, the customer could press the button of another line. */
export function restoreLinePositions(
  /** Removed lines, which the bag keeps while the removal can be undone. */
  marked: readonly BagLine[],
  /** The other lines. A discount, for example, may have split or merged some of them. */
  rewritten: readonly BagLine[],
  /** All lines before the split or merge. The result follows their positions. */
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
