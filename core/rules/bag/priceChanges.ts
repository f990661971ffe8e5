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
    // Remember the first price that the back end rejected, because the menu still has this price. Use `line.price`
    // last, because it may be discounted.
    const refusedPrice = line.refusedPrice ?? change?.requestedPrice ?? line.price;
    // When the app updates the bag's prices from the menu, `namedPrice` replaces the wrong price (`refusedPrice`).
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
