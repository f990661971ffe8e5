import {
  type BagDiscount,
  type BagLine,
  deriveEachMinute,
  type RootState,
  roundPriceToString,
  roundToCents,
  savingOnLine,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import {
  BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER,
  BRANDS_WITH_AUTO_DISCOUNTS,
  BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION,
} from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { stockOf } from '../../../utils/bag/lineAvailability';

export type TotalsFacts = {
  /** With every line at the menu's regular price. */
  menuSubtotal: number;
  /** With every line at its own price, which may be a promotional one. */
  lineSubtotal: number;
  discountedPrice?: BagDiscount['discountedPrice'];
  isDealFulfilled: boolean;
  isPromoCodeApplied: boolean;
  isPromoCodeExpired: boolean;
  isNewOms: boolean;
};

function totalOf(facts: TotalsFacts, brand?: string): number {
  const { menuSubtotal, lineSubtotal, discountedPrice, isDealFulfilled, isPromoCodeExpired, isNewOms } = facts;
  const isDiscounted = discountedPrice !== undefined && !isPromoCodeExpired;

  if (isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS, brand)) {
    if (!isNewOms) return Number(discountedPrice ?? lineSubtotal);
    return isDiscounted ? Number(discountedPrice) : lineSubtotal;
  }
  // This discount starts from the regular prices, so what the lines save by themselves comes off as well.
  return isDiscounted && isDealFulfilled
    ? Math.max(0, Number(discountedPrice) - (menuSubtotal - lineSubtotal))
    : lineSubtotal;
}

/** The bag's money before tax and fees. The subtotal less both savings is the total. */
export function calculateBagTotals(facts: TotalsFacts, brand?: string) {
  const subtotal = facts.menuSubtotal;
  const total = roundToCents(totalOf(facts, brand));
  const hasPromoRow = facts.isPromoCodeApplied && isBrandIn(BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION, brand);
  const promoShare = hasPromoRow ? roundToCents(facts.lineSubtotal - total) : 0;
  return {
    subtotal,
    total,
    promoShare,
    discounts: roundToCents(subtotal - (hasPromoRow ? facts.lineSubtotal : total)),
  };
}

const { bag, menu, remoteConfig, user } = select;

/** What can be ordered costs so much with its own discounts. The discount's sum also counts the other lines. */
function discountedPriceOf(lines: readonly BagLine[], state: RootState): number | undefined {
  const { items = [], discountedPrice } = bag.discount(state);
  if (discountedPrice === undefined) return undefined;
  // A Nobix line holds its discounted price.
  if (isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS))
    return sumOf(lines, (line) => bag.unitPriceOf(state)(line) * line.quantity);
  const ids = lines.map(({ lineItemId }) => lineItemId);
  const discounted = items.filter(({ lineItemId }) => ids.includes(lineItemId));
  return bag.priceOfLines(true)(state)(lines) - sumOf(discounted, savingOnLine);
}

/** Of the lines that can be ordered, if only after a change. Checkout waits until the others are removed. */
function sumsOf(state: RootState) {
  const lines = bag.validBagItems(state);
  const orderable = lines.filter((line) => stockOf(line, menu.products(state)) !== 'soldOut');
  return {
    menuSubtotal: Number(roundPriceToString(bag.priceOfLines(true)(state)(orderable))),
    lineSubtotal: Number(roundPriceToString(bag.priceOfLines(false)(state)(orderable))),
    discountedPrice:
      orderable.length === lines.length ? bag.discount(state).discountedPrice : discountedPriceOf(orderable, state),
  };
}

const totalsFacts = (state: RootState): TotalsFacts => ({
  ...sumsOf(state),
  isDealFulfilled: bag.isDealFulfilled(state),
  isPromoCodeApplied: bag.isPromoCodeApplied(state),
  isPromoCodeExpired: bag.hasPromoCodeEnded(state),
  isNewOms: remoteConfig.newOMSMigrationFlagEnabled(state),
});

/** The facts are new at each read, but equal totals stay the same record. */
export const bagTotals = deriveEachMinute([totalsFacts], (facts) => calculateBagTotals(facts));

/** A total equal to the limit counts as above it. A restaurant without a limit gives NaN, which nothing reaches. */
export function isTotalExceeded(state: RootState): boolean {
  const { subtotal, total } = bagTotals(state);
  const ignoresDiscounts = isBrandIn(BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER);
  return (ignoresDiscounts ? subtotal : total) >= user.maxOrderTotalAmount(state);
}
