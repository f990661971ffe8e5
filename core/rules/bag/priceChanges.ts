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
    // Use the price that the app has sent (`requestedPrice`), if the back end names it. `line.price` may be lower,
    // because of a discount.
    const rejectedPrice = change?.requestedPrice ?? line.price;
    // `refusedPrice` is the menu's wrong price. Keep it after a second rejection, because the newly rejected price may
    // not be from the menu.
    const refusedPrice = line.refusedPrice ?? rejectedPrice;
    // Store the back end's price as `namedPrice`. When the bag's prices are updated from the menu, `namedPrice`
    // replaces the menu's wrong price (`refusedPrice`).
    return { ...line, price, priceType: undefined, refusedPrice, namedPrice: price };
  });
}
