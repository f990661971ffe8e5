import type { BagLine } from '../../domain/records/bagLine';
import type { TallyProduct } from '../../domain/records/tally';
import { isItemEqual } from './lineEquality';

const isOrderedLine = (line: BagLine, ordered: TallyProduct) =>
  line.lineItemId === ordered.lineItemId && line.productId === ordered.productId;

const isSameFood = (line: BagLine, ordered: TallyProduct) =>
  isItemEqual({ ...ordered, price: line.price, priceType: line.priceType }, line, {
    updateModifierPriceIfUndefined: true,
  });

export function withoutOrderedItems(lines: BagLine[], ordered: readonly TallyProduct[], lastSentLineId = 0): BagLine[] {
  function isEqualLine(line: BagLine, item: TallyProduct) {
    // The customer has probably added lines with higher ids after the order.
    const isFromBeforeOrder = line.lineItemId <= lastSentLineId;
    // If the ordered line is still in the bag, a discount may have split it. The second part has a new id.
    const mayBeSecondPart = lines.some((other) => isOrderedLine(other, item));
    return isSameFood(line, item) && (isFromBeforeOrder || mayBeSecondPart);
  }

  const itemsToRemove = ordered.map((item) => ({ item, quantity: item.quantity }));
  let remainingLines = lines;
  // Compare line ids first, and then contents, because discounts can change a line's id.
  for (const matches of [isOrderedLine, isEqualLine]) {
    for (const toRemove of itemsToRemove) {
      remainingLines = remainingLines.flatMap((line) => {
        const removed = matches(line, toRemove.item) ? Math.min(line.quantity, toRemove.quantity) : 0;
        toRemove.quantity -= removed;
        if (removed === 0) return line;
        return line.quantity > removed ? { ...line, quantity: line.quantity - removed } : [];
      });
    }
  }
  return remainingLines;
}
