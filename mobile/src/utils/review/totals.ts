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

/** Whether a brand counts promotional and happy-hour prices among its discounts. */
const brandedHappyHourDiscountFactor: Partial<Record<string, number>> = { [BRAND_IDS.Nobix]: 0 };

type Bill = {
  subTotal?: number;
  tax?: number;
  total?: number;
  fees?: readonly Fee[];
  discounts?: readonly TallyDiscount[];
  /** The tip that `total` includes. A priced bag's total includes none. */
  tip?: number;
  /** What promotional and happy-hour prices have taken off the menu's prices. */
  saving?: number;
};

/** The figures of a priced bag or a placed order, as the texts that the review list takes. */
export function getReviewTotals(bill: Bill, brand = BuildConfig.BRAND) {
  const { subTotal = 0, tax = 0, total = 0, tip = 0 } = bill;
  const saving = Math.max(0, roundToCents(bill.saving ?? 0)) * (brandedHappyHourDiscountFactor[brand] ?? 1);
  const offerDiscounts = sumOf(bill.discounts, ({ amount }) => amount);
  const discounts = roundToCents(saving + offerDiscounts);

  // A subtotal that already holds the lower prices gets the saving back, since the discounts row takes it off again.
  const fees = sumOf(bill.fees, ({ amount }) => amount);
  const holdsSaving = roundToCents(subTotal - offerDiscounts + fees + tax + tip) === roundToCents(total);

  return {
    subTotal: roundPriceToString(holdsSaving ? subTotal + saving : subTotal),
    discountsApplied: discounts ? roundPriceToString(discounts) : undefined,
    totalTax: roundPriceToString(tax),
    totalPrice: roundPriceToString(total),
  };
}

function isPromoCodeDiscount({ code, promocode, type, offerType }: TallyDiscount, promoCodeId?: string): boolean {
  if (promocode) return [type, offerType].includes(ETallyDiscountProvidedType.OFFER_CODE);
  return !!promoCodeId && code === promoCodeId;
}

/** Divides the sum of the discounts between the promo code's row and the row of all others. */
export function splitDiscounts(
  discountsApplied: string | undefined,
  offers: readonly TallyDiscount[],
  promoCodeId?: string,
  brand = BuildConfig.BRAND,
) {
  const hasPromoCodeRow = isBrandIn(BRANDS_WITH_PROMOCODE, brand) && !isBrandIn(BRAND_IDS.Nobix, brand);
  const record = hasPromoCodeRow ? offers.find((offer) => isPromoCodeDiscount(offer, promoCodeId)) : undefined;
  const promoCode = record?.amount ?? 0;
  return { promoCode, others: Math.max(0, roundToCents(Number(discountsApplied ?? 0) - promoCode)) };
}

const holdsProduct = (line: PricedLine, id?: string): boolean =>
  line.productId === id ||
  !!line.modifierGroups?.some(({ modifiers }) => modifiers?.some(({ productId }) => productId === id)) ||
  !!line.childItems?.some((child) => holdsProduct(child, id));

/** A discount that names nothing in the order is a discount on its fees. */
function hasFeeDiscount(lines: readonly PricedLine[], offers: readonly TallyDiscount[]): boolean {
  if (offers.some(({ type, appliedItems }) => type === ETallyDiscountProvidedType.POS_DISCOUNT || !appliedItems)) {
    return false;
  }
  return offers
    .flatMap(({ appliedItems = [] }) => appliedItems)
    .some(({ menuItemId, amount }) => !!amount && !lines.some((line) => holdsProduct(line, menuItemId)));
}

const WAIVED_FEE_TYPES = ['TAKEOUT', 'DELIVERY', 'RETAIL_DELIVERY'];

/** The amount that a fee's row shows. */
export function calculateFee(
  { type, amount }: Fee,
  lines: readonly PricedLine[],
  offers: readonly TallyDiscount[],
  brand = BuildConfig.BRAND,
): number {
  const isWaivable = isBrandIn(BRANDS_WITH_DISCOUNT, brand) && WAIVED_FEE_TYPES.includes(type);
  return isWaivable && hasFeeDiscount(lines, offers) ? 0 : amount;
}
