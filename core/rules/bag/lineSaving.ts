import type { DiscountLine } from '../../domain/records/offer';
import { sumOf } from '../values/lists';

/** Returns the price of one unit. A combo without a price of its own costs what its items cost. */
export const unitPriceOf = ({ price, childItems }: DiscountLine) => price || sumOf(childItems, (child) => child.price);

/** Returns how much the offers save on this line, for all its discounted units together. */
export function getLineSaving(line: DiscountLine): number {
  const unitPrice = unitPriceOf(line);
  const saving = unitPrice - Number(line.discountedPrice ?? unitPrice);
  return Math.max(0, saving) * (line.discountableQuantity || line.quantity);
}
