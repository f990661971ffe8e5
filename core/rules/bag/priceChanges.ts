import type { BagLine } from '../../domain/records/bagLine';
import type { PriceChange } from '../../domain/records/tally';

/**
 * Sets the prices that the back end has corrected. If a price is corrected again, `refusedPrice` keeps the first
 * rejected price, because this is the price that the menu still contains.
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
