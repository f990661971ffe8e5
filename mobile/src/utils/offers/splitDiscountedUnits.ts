import { type PricedLine, roundToCents, sumOf, type TallyDiscount } from '@corvane/core';
import { groupByKey } from '../product/grouping';

/** All units of the line have the same discount. Without a discount, `saving` is 0. */
export type LineWithSaving = PricedLine & {
  /** The saving on one unit. */
  saving: number;
  discount?: TallyDiscount;
};

function savingsOf(discount: TallyDiscount) {
  const entries = (discount.appliedItems ?? []).map(({ lineItemId, amount, quantity }) => ({
    lineItemId,
    amount: Number(amount ?? 0),
    quantity: quantity || 1,
  }));
  // In the older order system, an entry's `amount` already covers all of its units. `share` corrects this.
  const calculatedTotal = sumOf(entries, ({ amount, quantity }) => amount * quantity);
  const share = Math.min(1, Number(discount.amount ?? calculatedTotal) / calculatedTotal || 1);
  return entries.flatMap(({ lineItemId, amount, quantity }) =>
    Array.from({ length: quantity }, () => ({ lineItemId, amount: amount * share, discount })),
  );
}

function unitsOf(line: PricedLine, savings: ReturnType<typeof savingsOf>): LineWithSaving[] {
  const units = Array.from({ length: line.quantity || 1 }, (): LineWithSaving => ({ ...line, quantity: 1, saving: 0 }));
  const onLine = savings.filter(({ lineItemId }) => lineItemId === line.lineItemId);
  for (const [position, { amount, discount }] of onLine.entries()) {
    // No unit gets a second saving before every unit has one.
    const unit = units[position % units.length];
    if (unit) Object.assign(unit, { saving: roundToCents(unit.saving + amount), discount: unit.discount ?? discount });
  }
  return units;
}

/** For example, two burgers become two lines if only one is discounted. */
export function splitDiscountedUnits(
  lines: readonly PricedLine[] = [],
  discounts: readonly TallyDiscount[] = [],
): LineWithSaving[] {
  const savings = discounts.flatMap(savingsOf);
  return lines.flatMap((line) =>
    groupByKey(unitsOf(line, savings), ({ saving, discount }) => `${saving} ${discount?.code}`).map((equal) => ({
      ...equal[0],
      quantity: equal.length,
    })),
  );
}
