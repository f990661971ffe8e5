import type { BagLine } from '../../domain/records/bagLine';

const withQuantity = (lines: readonly BagLine[], lineItemId: number, change: (quantity: number) => number) =>
  lines.map((line) => (line.lineItemId === lineItemId ? { ...line, quantity: change(line.quantity) } : line));

/** If `amount` is missing or 0, adds one unit. */
export const incrementItemQuantity = (lines: readonly BagLine[], lineItemId: number, amount?: number): BagLine[] =>
  withQuantity(lines, lineItemId, (quantity) => quantity + (amount || 1));

/** Always keeps at least one unit. */
export const decrementItemQuantity = (lines: readonly BagLine[], lineItemId: number): BagLine[] =>
  withQuantity(lines, lineItemId, (quantity) => Math.max(1, quantity - 1));

/** Repeats each id by its quantity: `['tea', 'tea', 'burger']`. If several lines have the id, the first one counts. */
export function createProductsItems(
  productIds: readonly string[],
  lines: readonly Pick<BagLine, 'productId' | 'quantity'>[],
): string[] {
  return productIds.flatMap((id) => {
    const quantity = lines.find(({ productId }) => productId === id)?.quantity ?? 0;
    return Number.isInteger(quantity) ? Array.from({ length: quantity }, () => id) : [];
  });
}
