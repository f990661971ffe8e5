import {
  isProductACondiment,
  type MenuProducts,
  type Offer,
  roundPriceToString,
  roundToCents,
  sumOf,
} from '@corvane/core';
import { t } from '../../locales/t';
import { calculateBuyXGetYFulfillment, holdsDealItems } from './dealFulfillment';
import { getDiscountedIds } from './dealSteps';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES, EOfferRestrictions, EXCLUDE_ELIGIBLE_SPEND_Y } from './offerKinds';

type Deal = Pick<Offer, 'type' | 'applicability' | 'checkRestrictions' | 'excludeEligSpend'>;

export type DealAlertInput = {
  offer: Deal;
  /** Only available products. Two burgers are `['burger', 'burger']`. Some brands include the items of combos. */
  flatBagItems: readonly string[];
  subtotal: string;
  products?: MenuProducts;
  isLocationApplicable: boolean;
  isPromoCode?: boolean;
  discountedPrice?: string | number;
  /** If true, a deal on a single item is only fulfilled after the back end has returned a lower price. */
  isBrandBagUIRelyOnDiscountAPI?: boolean;
};

export type DealAlertResult = {
  isDealFulfilled: boolean;
  message?: string;
  /** What the bag still needs. `otherItems` can be any food, for example to reach a minimum amount. */
  lacks?: 'dealItems' | 'otherItems';
  /** True if the bag fulfills at least a part of the deal. Only set for buy-X-get-Y deals. */
  isFulfilledPartially?: boolean;
};

const MET: DealAlertResult = { isDealFulfilled: true };
const unmet = (message: string): DealAlertResult => ({ isDealFulfilled: false, message });

/** If true, the deal requires another purchase, and its own items don't count towards the minimum amount. */
export const excludesOwnItems = (offer: Pick<Offer, 'excludeEligSpend'>) =>
  offer.excludeEligSpend === EOfferRestrictions.EXCLUDE_ELIGIBLE_SPEND;
const minimumOf = (offer: Deal) => Number(offer.checkRestrictions?.minimumCheckAmount?.amount) || 0;

function eligibleAmong(productIds: readonly string[], offer: Deal): string[] {
  const eligibleIds = getDiscountedIds(offer.applicability?.eligibleIds);
  return productIds.filter((id) => eligibleIds.includes(id));
}

/** For example, "Only $2.00 more needed to use this deal." `undefined` if the customer spends enough. */
export function moreNeeded({ offer, flatBagItems, subtotal, products }: DealAlertInput): string | undefined {
  const minimum = minimumOf(offer);
  if (!minimum) return undefined;

  const eligibleUnits = eligibleAmong(flatBagItems, offer);
  const buyCount = offer.applicability?.buyCount ?? 0;
  const ownItems = excludesOwnItems(offer) && eligibleUnits.length >= buyCount ? eligibleUnits : [];
  const excluded = ownItems.flatMap((id) => products?.[id] ?? []).slice(0, buyCount);
  const shortfall = roundToCents(minimum - Number(subtotal) + sumOf(excluded, ({ defaultPrice }) => defaultPrice));
  return shortfall > 0 ? t('bag.dealAlert.moreNeeded', { amount: roundPriceToString(shortfall) }) : undefined;
}

/** True if the bag contains the discounted dish, but lacks another dish that the deal requires. */
export function isPurchaseNeededForRewardExcludeEligibleSpends({ offer, flatBagItems, products }: DealAlertInput) {
  const dishes = flatBagItems.filter((id) => !isProductACondiment(products?.[id]));
  return (
    excludesOwnItems(offer) &&
    EXCLUDE_ELIGIBLE_SPEND_Y.includes(offer.type) &&
    eligibleAmong(dishes, offer).length > 0 &&
    dishes.length <= (offer.applicability?.buyCount ?? 1)
  );
}

function buyXGetYAlert({ offer, flatBagItems, products }: DealAlertInput): DealAlertResult {
  const progress = calculateBuyXGetYFulfillment(offer, flatBagItems, products);
  const { isAllItemsAdded, isFulfilledPartially, buyIdsIntersect, getIdsIntersect } = progress;
  if (isAllItemsAdded) return { ...MET, isFulfilledPartially };
  const message =
    buyIdsIntersect.length + getIdsIntersect.length > 0
      ? t('bag.dealAlert.noQualifyingItemsForPurchaseNeededDeal')
      : t('bag.dealAlert.noQualifyingItems');
  return { ...unmet(message), isFulfilledPartially };
}

function judgeBag(input: DealAlertInput): DealAlertResult {
  const { offer, flatBagItems, subtotal, discountedPrice } = input;
  const { buyCount = 0, isIncludesAll } = offer.applicability ?? {};

  if (!input.isLocationApplicable) {
    return unmet(
      input.isPromoCode ? t('bag.dealAlert.locationRestrictionPromoCode') : t('bag.dealAlert.locationRestriction'),
    );
  }
  if (flatBagItems.length === 0) return unmet(t('bag.dealAlert.noQualifyingItems'));

  const eligibleUnits = eligibleAmong(flatBagItems, offer);
  const isForSeveral = BUY_X_AND_Y.includes(offer.type) && buyCount > 1 && eligibleUnits.length > 0;
  if (isForSeveral && eligibleUnits.length < buyCount) return unmet(t('bag.dealAlert.insufficientNumber'));

  const missingAmount = moreNeeded(input);
  if (missingAmount) return unmet(missingAmount);
  if (isPurchaseNeededForRewardExcludeEligibleSpends(input)) {
    return unmet(t('bag.dealAlert.noQualifyingItemsForPurchaseNeededDeal'));
  }

  if (BUY_X_GET_Y_DEAL_TYPES.includes(offer.type)) return buyXGetYAlert(input);
  if (isIncludesAll || isForSeveral) return MET;
  if (eligibleUnits.length === 0) return unmet(t('bag.dealAlert.noQualifyingItems'));
  // The bag contains a product of the deal, so show no message, even if the back end hasn't lowered the price yet.
  return { isDealFulfilled: !input.isBrandBagUIRelyOnDiscountAPI || Number(subtotal) > Number(discountedPrice) };
}

/** For the customer's current bag, use `select.bag.getDealAlert`. */
export function calculateDealAlert(input: DealAlertInput): DealAlertResult {
  const alert = judgeBag(input);
  if (!alert.message) return alert;
  if (!holdsDealItems(input.offer, input.flatBagItems, input.products)) return { ...alert, lacks: 'dealItems' };
  // If the restaurant doesn't accept the deal, no further item could make the deal valid there.
  return input.isLocationApplicable ? { ...alert, lacks: 'otherItems' } : alert;
}
