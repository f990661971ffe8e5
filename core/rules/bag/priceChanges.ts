import type { BagLine } from '../../domain/records/bagLine';
import type { PriceChange } from '../../domain/records/tally';

/** If the back end has rejected a line's price, this line gets the correct price. */
export function updateBagItemsPricesBasedOnPriceChangesItems(
  changes: readonly Partial<PriceChange>[],
  lines: readonly BagLine[],
): BagLine[] {
  return lines.map((line) => {
    const change = changes.find(({ productId }) => productId === line.productId);
    const price = change?.actualPrice;
    if (price === undefined) return line;
    const rejectedPrice = change?.requestedPrice ?? line.price;
    // Keep an earlier `refusedPrice`, or the app could take that rejected price from the menu again.
    const refusedPrice = line.refusedPrice ?? rejectedPrice;
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
