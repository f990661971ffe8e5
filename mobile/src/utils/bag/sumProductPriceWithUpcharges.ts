import { sumOf } from '@corvane/core';

type PricedProduct = {
  price?: number;
  quantity: number;
  /** The product's extras, such as bacon. Each `price` is for one unit of the extra. */
  displayItems?: readonly { price?: number; quantity: number }[];
};

/**
 * Returns the price of all units of a product, including extras. Only tests call this function. It is kept because
 * `utils/index.ts` exports it.
 */
export const sumProductPriceWithUpcharges = ({ price, quantity, displayItems }: PricedProduct): number =>
  ((price ?? 0) + sumOf(displayItems, (row) => (row.price ?? 0) * row.quantity || 0)) * quantity;
