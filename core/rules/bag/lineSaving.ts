import type { DiscountLine } from '../../domain/records/offer';
import { sumOf } from '../values/lists';

/** The price without modifiers. A combo without a price of its own costs what its items cost. */
export const unitPriceOf = ({ price, childItems }: DiscountLine) => price || sumOf(childItems, (child) => child.price);

/** Returns 0 for discounts that the app calculates, because they are already subtracted from `price`. */
export function getLineSaving(line: DiscountLine): number {
  const unitPrice = unitPriceOf(line);
  const saving = unitPrice - Number(line.discountedPrice ?? unitPrice);
  return Math.max(0, saving) * (line.discountableQuantity || line.quantity);
}
