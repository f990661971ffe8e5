import { sumOf } from '@corvane/core';

type PricedProduct = {
  price?: number;
  quantity: number;
  /** Each `price` is for one unit of the extra. */
  displayItems?: readonly { price?: number; quantity: number }[];
};

/** Only used in tests. */
export const sumProductPriceWithUpcharges = ({ price, quantity, displayItems }: PricedProduct): number =>
  ((price ?? 0) + sumOf(displayItems, (row) => (row.price ?? 0) * row.quantity || 0)) * quantity;
