import {
  ETallyDiscountProvidedType,
  type Fee,
  type PricedLine,
  roundPriceToString,
  roundToCents,
  sumOf,
  type TallyDiscount,
} from '@corvane/core';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_DISCOUNT, BRANDS_WITH_PROMOCODE } from '../../config/features/offers';

/** At Nobix, a bill's `discounts` already include the happy-hour savings. */
const brandedHappyHourDiscountFactor: Partial<Record<string, number>> = { [BRAND_IDS.Nobix]: 0 };

type Bill = {
  subTotal?: number;
  tax?: number;
  total?: number;
  fees?: readonly Fee[];
  discounts?: readonly TallyDiscount[];
  /** Only for a placed order, because the total in checkout doesn't include the tip. */
  tip?: number;
  /** How much promotional and happy-hour prices lower the bill. */
  saving?: number;
};

const textOf = (amount: number | undefined, more = 0) =>
  amount === undefined ? undefined : roundPriceToString(amount + more);

/** Unknown amounts and discounts of $0 are `undefined`. */
export function getReviewTotals(bill: Bill, brand = BuildConfig.BRAND) {
  const { subTotal = 0, tax = 0, total = 0, tip = 0 } = bill;
  const saving = Math.max(0, roundToCents(bill.saving ?? 0)) * (brandedHappyHourDiscountFactor[brand] ?? 1);
  const offerDiscounts = sumOf(bill.discounts, ({ amount }) => amount);
  const discounts = roundToCents(saving + offerDiscounts);

  const fees = sumOf(bill.fees, ({ amount }) => amount);
  // True if `subTotal` is already reduced by `saving`, because the amounts then add up to `total`.
  const holdsSaving = roundToCents(subTotal - offerDiscounts + fees + tax + tip) === roundToCents(total);

  return {
    // `discountsApplied` contains the saving, too, so the totals would otherwise show it twice.
    subTotal: textOf(bill.subTotal, holdsSaving ? saving : 0),
    discountsApplied: discounts || undefined,
    totalTax: textOf(bill.tax),
    totalPrice: textOf(bill.total),
  };
}

const { OFFER_CODE, POS_DISCOUNT, PROMO_CODE } = ETallyDiscountProvidedType;

const isPromoCodeDiscount = ({ promocode, type, offerType }: TallyDiscount): boolean =>
  !!promocode && [type, offerType].some((kind) => kind === OFFER_CODE || kind === PROMO_CODE);

const holdsProduct = (line: PricedLine, id?: string): boolean =>
  line.productId === id ||
  !!line.modifierGroups?.some(({ modifiers }) => modifiers?.some(({ productId }) => productId === id)) ||
  !!line.childItems?.some((child) => holdsProduct(child, id));

/** If a discounted item (`menuItemId`) isn't in the order, it must be a fee. */
const savingOnFees = (lines: readonly PricedLine[], { appliedItems }: TallyDiscount) =>
  sumOf(appliedItems, ({ menuItemId, amount }) => (lines.some((line) => holdsProduct(line, menuItemId)) ? 0 : amount));

function waivesFees(lines: readonly PricedLine[], offers: readonly TallyDiscount[], brand: string): boolean {
  const isUnitemized = ({ type, appliedItems }: TallyDiscount) => type === POS_DISCOUNT || !appliedItems;
  return (
    isBrandIn(BRANDS_WITH_DISCOUNT, brand) &&
    !offers.some(isUnitemized) &&
    offers.some((offer) => savingOnFees(lines, offer) !== 0)
  );
}

const WAIVED_FEE_TYPES = ['TAKEOUT', 'DELIVERY', 'RETAIL_DELIVERY'];

/** 0 if an offer waives the fee. */
export function calculateFee(
  { type, amount }: Fee,
  lines: readonly PricedLine[],
  offers: readonly TallyDiscount[],
  brand = BuildConfig.BRAND,
): number {
  return WAIVED_FEE_TYPES.includes(type) && waivesFees(lines, offers, brand) ? 0 : amount;
}

type DiscountedOrder = {
  items: readonly PricedLine[];
  offers: readonly TallyDiscount[];
  fees?: readonly Fee[];
  discountsApplied?: number;
};

/** Only ZAQ has a row for the promo code. For other brands, `others` includes the promo code's discount. */
export function splitDiscounts(order: DiscountedOrder, brand = BuildConfig.BRAND) {
  const { items, offers, fees, discountsApplied = 0 } = order;
  // A waived fee is already shown as $0.00, so leave its discount out of both rows.
  const hasWaivedFee = fees?.some((fee) => calculateFee(fee, items, offers, brand) !== fee.amount);
  const shownInFees = (offer: TallyDiscount) =>
    hasWaivedFee ? Math.min(offer.amount ?? 0, savingOnFees(items, offer)) : 0;

  const hasPromoCodeRow = isBrandIn(BRANDS_WITH_PROMOCODE, brand) && !isBrandIn(BRAND_IDS.Nobix, brand);
  const record = hasPromoCodeRow ? offers.find(isPromoCodeDiscount) : undefined;
  const promoCode = record ? roundToCents((record.amount ?? 0) - shownInFees(record)) : 0;
  const others = discountsApplied - sumOf(offers, shownInFees) - promoCode;
  return { promoCode, others: Math.max(0, roundToCents(others)) };
}
