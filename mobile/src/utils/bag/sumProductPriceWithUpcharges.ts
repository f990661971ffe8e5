import { sumOf } from '@corvane/core';

type PricedProduct = {
  price?: number;
  quantity: number;
  /** The rows listed under the product, such as an extra topping. `price` is for one unit of the row. */
  displayItems?: readonly { price?: number; quantity: number }[];
};

/** Returns the price of all units of a product, including the rows listed under it. */
export const sumProductPriceWithUpcharges = ({ price, quantity, displayItems }: PricedProduct): number =>
  ((price ?? 0) + sumOf(displayItems, (row) => (row.price ?? 0) * row.quantity || 0)) * quantity;
