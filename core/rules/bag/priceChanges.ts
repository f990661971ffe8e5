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
    // Don't replace an existing `refusedPrice`, because the menu may still contain this price.
    const refusedPrice = line.refusedPrice ?? rejectedPrice;
    // Also store the correct price as `namedPrice`. If the menu still contains the rejected price, the next price
    // update uses `namedPrice` instead.
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
