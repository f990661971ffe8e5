import type { BagLine } from '../../domain/records/bagLine';
import type { TallyProduct } from '../../domain/records/tally';
import { isItemEqual } from './lineEquality';

const isItself = (line: BagLine, ordered: TallyProduct) =>
  line.lineItemId === ordered.lineItemId && line.productId === ordered.productId;

const isSameFood = (line: BagLine, ordered: TallyProduct) =>
  isItemEqual({ ...ordered, price: line.price, priceType: line.priceType }, line, {
    updateModifierPriceIfUndefined: true,
  });

/**
 * Removes the ordered items from the bag, and returns the other lines. A deal may have split or merged lines since the
 * order was sent. So if an ordered line has too few units left, the rest is taken from equal lines. If the customer has
 * removed the ordered line and added the same food again, the new line stays.
 */
export function withoutOrderedItems(lines: BagLine[], ordered: readonly TallyProduct[], lastSentLineId = 0): BagLine[] {
  const isPartOf = (line: BagLine, part: TallyProduct) =>
    isSameFood(line, part) && (line.lineItemId <= lastSentLineId || lines.some((other) => isItself(other, part)));

  const missing = ordered.map((part) => ({ part, quantity: part.quantity }));
  let left = lines;
  for (const matches of [isItself, isPartOf]) {
    for (const claim of missing) {
      left = left.flatMap((line) => {
        const taken = matches(line, claim.part) ? Math.min(line.quantity, claim.quantity) : 0;
        claim.quantity -= taken;
        if (taken === 0) return line;
        return line.quantity > taken ? { ...line, quantity: line.quantity - taken } : [];
      });
    }
  }
  return left;
}
