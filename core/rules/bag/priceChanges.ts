import type { BagLine } from '../../domain/records/bagLine';
import type { PriceChange } from '../../domain/records/tally';

/**
 * Replaces prices that the back end has rejected with the corrected ones. As long as the menu still has the rejected
 * price (`refusedPrice`), the app keeps using the corrected one (`namedPrice`).
 */
export function updateBagItemsPricesBasedOnPriceChangesItems(
  changes: readonly Partial<PriceChange>[],
  lines: readonly BagLine[],
): BagLine[] {
  return lines.map((line) => {
    const change = changes.find(({ productId }) => productId === line.productId);
    const price = change?.actualPrice;
    if (price === undefined) return line;
    // Keep the first price that the back end has rejected. If there is none yet, prefer `requestedPrice`, because
    // `line.price` may be discounted and not the price that was sent.
    const refusedPrice = line.refusedPrice ?? change?.requestedPrice ?? line.price;
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
