import type { DiscountLine } from '../../domain/records/offer';
import { sumOf } from '../values/lists';

/** Returns the price of one unit, without modifiers. A combo without a price of its own costs what its items cost. */
export const unitPriceOf = ({ price, childItems }: DiscountLine) => price || sumOf(childItems, (child) => child.price);

/**
 * Returns how much the discount saves on the whole line. Returns 0 if the app calculated the discount, because `price`
 * is then already reduced.
 */
export function getLineSaving(line: DiscountLine): number {
  const unitPrice = unitPriceOf(line);
  const saving = unitPrice - Number(line.discountedPrice ?? unitPrice);
  return Math.max(0, saving) * (line.discountableQuantity || line.quantity);
}
