import type { BagLine } from '../../domain/records/bagLine';
import { findLinesWithSameFood } from './discountLines';

/**
 * Returns all lines in the bag's order, whatever order a discount has brought. The customer may be about to press the button of one
 * of them. The discount can have split a line under new ids: its parts stand where the line was. `marked` are the lines that it left
 * out, because they are marked for removal.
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
