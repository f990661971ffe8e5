import type { BagLine } from '../../domain/records/bagLine';

/** A price named before may be corrected, but the menu goes on giving the one that was refused first. */
export function updateBagItemsPricesBasedOnPriceChangesItems(
  changes: readonly { productId?: string; actualPrice?: number | string }[],
  lines: readonly BagLine[],
): BagLine[] {
  return lines.map((line) => {
    const price = Number(changes.find(({ productId }) => productId === line.productId)?.actualPrice);
    if (Number.isNaN(price)) return line;
    return { ...line, price, priceType: undefined, refusedPrice: line.refusedPrice ?? line.price };
  });
}
