import { sumOf } from '@corvane/core';

type PricedProduct = {
  price?: number;
  quantity: number;
  /** The rows printed under the product. The `price` of a row is for one unit. */
  displayItems?: readonly { price?: number; quantity: number }[];
};

/** Returns the price of all units of a product, including the rows printed under it. */
export const sumProductPriceWithUpcharges = ({ price, quantity, displayItems }: PricedProduct): number =>
  ((price ?? 0) + sumOf(displayItems, (row) => (row.price ?? 0) * row.quantity || 0)) * quantity;
