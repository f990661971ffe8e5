import {
  type BagDiscount,
  type BagLine,
  deriveEachMinute,
  getLineSaving,
  type RootState,
  roundPriceToString,
  roundToCents,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import {
  BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER,
  BRANDS_WITH_AUTO_DISCOUNTS,
  BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION,
} from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { lineAvailabilityOf } from '../../../utils/bag/lineProblems';

export type TotalsFacts = {
  /** For all lines that can be ordered, at the menu's regular prices. */
  menuSubtotal: number;
  /** Can contain promotional prices, such as happy hour prices. */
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
  // At `Mervos` and `ZAQ`, `discountedPrice` ignores promotional prices, such as happy hour prices.
  const promotionalSaving = menuSubtotal - lineSubtotal;
  return isDiscounted && isDealFulfilled ? Math.max(0, Number(discountedPrice) - promotionalSaving) : lineSubtotal;
}

/** Without tax and fees. */
export function calculateBagTotals(facts: TotalsFacts, brand?: string) {
  const subtotal = facts.menuSubtotal;
  const total = roundToCents(totalOf(facts, brand));
  const hasPromoRow = facts.isPromoCodeApplied && isBrandIn(BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION, brand);
  const promoShare = hasPromoRow ? roundToCents(facts.lineSubtotal - total) : 0;
  return {
    subtotal,
    total,
    /** 0 if the totals have no separate row for the promo code. */
    promoShare,
    discounts: roundToCents(subtotal - (hasPromoRow ? facts.lineSubtotal : total)),
  };
}

const { bag, menu, remoteConfig, user } = select;

/** `undefined` if the bag has no discount. */
function discountedPriceOf(lines: readonly BagLine[], state: RootState): number | undefined {
  const { items = [], subTotal, discountedPrice } = bag.discount(state);
  if (discountedPrice === undefined) return undefined;
  const discounted = ({ lineItemId }: BagLine) => items.filter((item) => item.lineItemId === lineItemId);
  const menuPrice = bag.priceOfLines(true)(state)(lines);
  const menuPriceOf = ({ productId, price }: BagLine) => menu.products(state)[productId]?.defaultPrice ?? price;
  const sumAt = (priceOf: (line: BagLine) => number) => {
    const savingOf = (line: BagLine) => (menuPriceOf(line) - priceOf(line)) * line.quantity;
    return menuPrice - sumOf(lines, savingOf);
  };
  if (bag.isDiscountCalculatedByApp(state)) return sumAt((line) => discounted(line)[0]?.price ?? line.price);

  // At `Nobix` (`BRANDS_WITH_AUTO_DISCOUNTS`), `line.price` already contains the discounts on single lines.
  const price = isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS)
    ? sumAt((line) => line.price)
    : menuPrice - sumOf(lines.flatMap(discounted), getLineSaving);
  // The discount on the whole order, without the discounts on single lines.
  const saving = Math.max(0, Number(subTotal) - Number(discountedPrice) - sumOf(items, getLineSaving));
  const { percent } = bag.appliedDiscounts(state)[0]?.applicability ?? {};
  return Math.max(0, price - (percent ? Math.min(saving, (price * percent) / 100) : saving));
}

function sumsOf(state: RootState) {
  const orderable = bag.orderableItems(state);
  const isAllInStock = bag
    .validBagItems(state)
    .every((line) => lineAvailabilityOf(line, menu.products(state)) === 'inStock');
  return {
    menuSubtotal: Number(roundPriceToString(bag.priceOfLines(true)(state)(orderable))),
    lineSubtotal: Number(roundPriceToString(bag.priceOfLines(false)(state)(orderable))),
    // `bag.discount` may still include lines that can't be ordered.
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

/** Before tax and fees. Returns the same object until an amount changes, so that components don't rerender. */
export const bagTotals = deriveEachMinute([totalsFacts], (facts) => calculateBagTotals(facts));

/** Also true at exactly the limit. False if there is no limit (`NaN`). */
export function isTotalExceeded(state: RootState): boolean {
  const { subtotal, total } = bagTotals(state);
  const ignoresDiscounts = isBrandIn(BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER);
  return (ignoresDiscounts ? subtotal : total) >= user.maxOrderTotalAmount(state);
}
