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
import { stockOf } from '../../../utils/bag/lineProblems';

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

/** What these lines cost with their discounts, of which the discount's sum is about the whole bag. */
function discountedPriceOf(lines: readonly BagLine[], state: RootState): number | undefined {
  const { items = [], subTotal, discountedPrice } = bag.discount(state);
  if (discountedPrice === undefined) return undefined;
  const discounted = ({ lineItemId }: BagLine) => items.filter((item) => item.lineItemId === lineItemId);
  const menuPrice = bag.priceOfLines(true)(state)(lines);
  const menuPriceOf = ({ productId, price }: BagLine) => menu.products(state)[productId]?.defaultPrice ?? price;
  // Only what is taken off is counted here, because a combo at 0, as a free one is, would cost what its items cost.
  const sumAt = (priceOf: (line: BagLine) => number) =>
    menuPrice - sumOf(lines, (line) => (menuPriceOf(line) - priceOf(line)) * line.quantity);
  if (bag.isDiscountWorkedOutOnPhone(state)) return sumAt((line) => discounted(line)[0]?.price ?? line.price);

  // A Nobix line holds its discounted price.
  const price = isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS)
    ? sumAt((line) => line.price)
    : menuPrice - sumOf(lines.flatMap(discounted), savingOnLine);
  // What a deal takes off the whole order is on no line.
  const saving = Math.max(0, Number(subTotal) - Number(discountedPrice) - sumOf(items, savingOnLine));
  const { percent } = bag.appliedDiscounts(state)[0]?.applicability ?? {};
  return Math.max(0, price - (percent ? Math.min(saving, (price * percent) / 100) : saving));
}

function sumsOf(state: RootState) {
  const orderable = bag.orderableItems(state);
  const isAllInStock = bag.validBagItems(state).every((line) => stockOf(line, menu.products(state)) === 'inStock');
  return {
    menuSubtotal: Number(roundPriceToString(bag.priceOfLines(true)(state)(orderable))),
    lineSubtotal: Number(roundPriceToString(bag.priceOfLines(false)(state)(orderable))),
    // It may still count a dish that has sold out, and counts nothing for an item that a combo lacks.
    discountedPrice: isAllInStock ? bag.discount(state).discountedPrice : discountedPriceOf(orderable, state),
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
