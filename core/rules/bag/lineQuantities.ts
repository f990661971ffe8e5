import type { BagLine } from '../../domain/records/bagLine';

const withQuantity = (lines: readonly BagLine[], lineItemId: number, change: (quantity: number) => number) =>
  lines.map((line) => (line.lineItemId === lineItemId ? { ...line, quantity: change(line.quantity) } : line));

export const incrementItemQuantity = (lines: readonly BagLine[], lineItemId: number, amount?: number): BagLine[] =>
  withQuantity(lines, lineItemId, (quantity) => quantity + (amount || 1));

export const decrementItemQuantity = (lines: readonly BagLine[], lineItemId: number): BagLine[] =>
  withQuantity(lines, lineItemId, (quantity) => Math.max(1, quantity - 1));

/** Returns each product id as many times as the product's first line has units, such as `['a', 'a', 'b']`. */
export function createProductsItems(
  productIds: readonly string[],
  lines: readonly Pick<BagLine, 'productId' | 'quantity'>[],
): string[] {
  return productIds.flatMap((id) => {
    const quantity = lines.find(({ productId }) => productId === id)?.quantity ?? 0;
    return Number.isInteger(quantity) ? Array.from({ length: quantity }, () => id) : [];
  });
}
