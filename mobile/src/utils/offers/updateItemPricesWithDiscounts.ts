import { roundToCents } from '@corvane/core';

type Line = { lineItemId?: number; price: number };
type Discount = { appliedItems?: readonly { lineItemId?: number; amount?: number | string }[] };

/** The lines at the prices that the customer paid for them. */
export function updateItemPricesWithDiscounts<Priced extends Line>(
  lines: Priced[] | undefined,
  discounts?: readonly Discount[],
): Priced[] | undefined {
  if (!discounts?.length) return lines;
  const savings = discounts.flatMap(({ appliedItems }) => appliedItems ?? []);
  return lines?.map((line) => ({
    ...line,
    price: savings
      .filter(({ lineItemId }) => lineItemId === line.lineItemId)
      .reduce((price, { amount }) => roundToCents(price - Number(amount ?? 0)), line.price),
  }));
}
