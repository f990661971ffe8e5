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
    // Prefer the price that the back end has rejected. The line's own price may differ, because of a discount.
    const rejectedPrice = change?.requestedPrice ?? line.price;
    // If the back end rejects this line's price again, keep the first `refusedPrice`, because the menu still contains
    // this wrong price.
    const refusedPrice = line.refusedPrice ?? rejectedPrice;
    // Store the back end's price as `namedPrice`. When the bag's prices are updated from the menu, `namedPrice`
    // replaces the menu's wrong price (`refusedPrice`).
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
