import type { BagLine } from '../../domain/records/bagLine';
import type { PriceChange } from '../../domain/records/tally';

/** A price named before may be corrected, but the menu goes on giving the one that was refused first. */
export function updateBagItemsPricesBasedOnPriceChangesItems(
  changes: readonly Partial<PriceChange>[],
  lines: readonly BagLine[],
): BagLine[] {
  return lines.map((line) => {
    const change = changes.find(({ productId }) => productId === line.productId);
    const price = change?.actualPrice;
    if (price === undefined) return line;
    // The line's own price may be a discounted one.
    const refusedPrice = line.refusedPrice ?? change?.requestedPrice ?? line.price;
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
