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
    // Keep lines with an id above `lastSentLineId`. The customer has probably added them after the order.
    const isFromBeforeOrder = line.lineItemId <= lastSentLineId;
    // But if the ordered line is still in the bag, a discount may have split it. Then also remove the second part,
    // which has a new id.
    const mayBeSecondPart = lines.some((other) => isOrderedLine(other, item));
    return isSameFood(line, item) && (isFromBeforeOrder || mayBeSecondPart);
  }

  const itemsToRemove = ordered.map((item) => ({ item, quantity: item.quantity }));
  let remainingLines = lines;
  // Find the ordered dishes by their line ids first, and then by their contents. Discounts can change a line's id.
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
