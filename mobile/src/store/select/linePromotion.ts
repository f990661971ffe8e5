/*
 * Finds out which promotion a line of the bag shows. The deal and the happy-hour price are checked
 * separately, and `getLinePromotions` merges the results. If both apply, the name of the automatic
 * discount replaces that of the deal.
 */
import { type BagLine, coreSelect, getPromoCodeText, PriceType, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_AUTO_DISCOUNTS, BRANDS_WITH_DISCOUNT_RECURRENCE } from '../../config/features/offers';
import { isAppliedAsPartOfOffer } from '../../utils/offers/appliedDiscounts';
import { isOfferUsable } from '../../utils/offers/usableOffers';
import { isDealFulfilled } from './dealAlert';

const { bag, remoteConfig, user } = coreSelect;

/** At most one of `offerName`, `promoCodeName` and `autoDiscountName` is set. */
export type LinePromotions = {
  isPromoted: boolean;
  /**
   * Can be true while `isPromoted` is false: the line has the happy-hour price, but no usable
   * automatic discount and no deal.
   */
  isHappyHour: boolean;
  offerName?: string;
  promoCodeName?: string;
  autoDiscountName?: string;
};

/**
 * With `true`, the selector gives a list of line ids, otherwise a single id. The line must match,
 * and the deal must also be fulfilled.
 */
function carriesDeal(state: RootState, { lineItemId }: BagLine): boolean {
  const isPromoLine = isBrandIn(BRANDS_WITH_DISCOUNT_RECURRENCE)
    ? bag.promoLineItemId(true)(state)?.includes(lineItemId)
    : bag.promoLineItemId()(state) === lineItemId;
  return !!isPromoLine && isDealFulfilled(state);
}

function isHappyHourLine(state: RootState, { lineItemId, priceType }: BagLine): boolean {
  if (priceType !== PriceType.HAPPY_HOUR) return false;
  if (isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS) && remoteConfig.newOMSMigrationFlagEnabled(state)) return true;
  // In the other cases, a line whose discount was applied as part of an offer doesn't count as a
  // happy-hour line.
  const discounted = bag.discountBagItems(state).find((line) => line.lineItemId === lineItemId);
  return !isAppliedAsPartOfOffer(true, discounted);
}

function dealNames(state: RootState, line: BagLine): Pick<LinePromotions, 'offerName' | 'promoCodeName'> | undefined {
  // Only the first applied discount can give a line its deal name.
  const [deal] = bag.appliedDiscounts(state);
  if (!deal || !carriesDeal(state, line)) return undefined;

  const promoCode = bag.appliedPromoCode(state);
  if (promoCode && bag.isPromoCodeApplied(state)) {
    return {
      promoCodeName: remoteConfig.newOMSMigrationFlagEnabled(state) ? promoCode.name : getPromoCodeText(promoCode),
    };
  }
  return { offerName: deal.name };
}

export function getLinePromotions(state: RootState, line: BagLine): LinePromotions {
  const isHappyHour = isHappyHourLine(state, line);
  const autoDiscount = user.autoDiscountByProductId(line.productId)(state);
  const hasHappyHourPrice = isHappyHour && isOfferUsable(autoDiscount, user.storeTimezone(state));
  const autoDiscountName = hasHappyHourPrice ? autoDiscount?.name : undefined;
  const deal = dealNames(state, line);

  // `isPromoted` doesn't depend on the names, so a discount with an empty name still counts.
  // Spreading an undefined `deal` adds nothing.
  return { isPromoted: !!deal || hasHappyHourPrice, isHappyHour, ...(autoDiscountName ? { autoDiscountName } : deal) };
}
