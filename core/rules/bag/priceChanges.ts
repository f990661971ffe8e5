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
    // Prefer `requestedPrice`, the price that the app has sent. `line.price` can be lower: for some brands, the app
    // sends prices without discounts.
    const rejectedPrice = change?.requestedPrice ?? line.price;
    // After a second rejection, keep the price that was rejected first. It comes from the menu, and the next price
    // update must recognize it as wrong.
    const refusedPrice = line.refusedPrice ?? rejectedPrice;
    // Also store the correct price as `namedPrice`. Otherwise, the next price update from the menu would bring back the
    // rejected price.
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
