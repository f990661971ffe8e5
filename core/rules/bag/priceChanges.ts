import type { BagLine } from '../../domain/records/bagLine';
import type { PriceChange } from '../../domain/records/tally';

/**
 * Replaces rejected prices with the back end's corrected ones. `refusedPrice` keeps the first rejected price: as long
 * as the menu has this price, the app uses the corrected one.
 */
export function updateBagItemsPricesBasedOnPriceChangesItems(
  changes: readonly Partial<PriceChange>[],
  lines: readonly BagLine[],
): BagLine[] {
  return lines.map((line) => {
    const change = changes.find(({ productId }) => productId === line.productId);
    const price = change?.actualPrice;
    if (price === undefined) return line;
    // Keep the first rejected price. If there is none yet, prefer `requestedPrice` to the line's own price, which may
    // be discounted.
    const refusedPrice = line.refusedPrice ?? change?.requestedPrice ?? line.price;
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
