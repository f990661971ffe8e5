import type { BagLine } from '../../domain/records/bagLine';
import type { PriceChange } from '../../domain/records/tally';

/** Returns the bag's lines. If the back end has rejected a line's price, this line gets the correct price. */
export function updateBagItemsPricesBasedOnPriceChangesItems(
  changes: readonly Partial<PriceChange>[],
  lines: readonly BagLine[],
): BagLine[] {
  return lines.map((line) => {
    const change = changes.find(({ productId }) => productId === line.productId);
    const price = change?.actualPrice;
    if (price === undefined) return line;
    const rejectedPrice = change?.requestedPrice ?? line.price;
    // Keep an earlier `refusedPrice`. The menu may still contain this price, and the app must not use it again.
    const refusedPrice = line.refusedPrice ?? rejectedPrice;
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
