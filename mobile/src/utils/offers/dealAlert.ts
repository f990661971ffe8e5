import { type MenuProducts, type Offer, roundPriceToString, roundToCents, sumOf } from '@corvane/core';
import { t } from '../../locales/t';
import { calculateBuyXGetYFulfillment, holdsDealItems, toDealUnits } from './dealFulfillment';
import {
  comparedPriceOf,
  type DealUnit,
  EDealStepType,
  fillSteps,
  getDiscountedIds,
  limitsPriceOfY,
  sortByPrice,
} from './dealSteps';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES, EOfferRestrictions } from './offerKinds';

type Deal = Pick<Offer, 'type' | 'applicability' | 'checkRestrictions' | 'excludeEligSpend'>;

export type DealAlertInput = {
  offer: Deal;
  /** Only available products. Two burgers are `['burger', 'burger']`. Some brands include the items of combos. */
  flatBagItems: readonly string[];
  subtotal: string;
  products?: MenuProducts;
  /** What the bag's dishes cost without modifiers, by product id. By default, the menu's prices. */
  dishPrices?: Record<string, number>;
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

const unitsOf = ({ flatBagItems, products, dishPrices }: DealAlertInput) =>
  toDealUnits(flatBagItems, products, dishPrices);

/**
 * The deal's units that don't count as the other purchase. If it needs `buyCount` units, further ones do count.
 * `defaultCount` is for deals that name no number.
 */
function excludedUnits(input: DealAlertInput, defaultCount: number): DealUnit[] {
  const { offer, products } = input;
  if (!excludesOwnItems(offer)) return [];
  if (BUY_X_GET_Y_DEAL_TYPES.includes(offer.type)) {
    const steps = fillSteps(offer, unitsOf(input), products);
    return steps.flatMap(({ type, unit }) => (type === EDealStepType.GET && unit ? unit : []));
  }
  const { eligibleIds, buyCount = 0, maxRecurrence } = offer.applicability ?? {};
  const ids = getDiscountedIds(eligibleIds);
  const eligible = sortByPrice(unitsOf(input).filter(({ productId }) => ids.includes(productId)));
  return eligible.length < buyCount ? [] : eligible.slice(0, buyCount || maxRecurrence || defaultCount);
}

/** For example, "Only $2.00 more needed to use this deal." `undefined` if the customer spends enough. */
export function moreNeeded(input: DealAlertInput): string | undefined {
  const minimum = minimumOf(input.offer);
  if (!minimum) return undefined;
  const ownSpend = sumOf(excludedUnits(input, 0), ({ price }) => price);
  const shortfall = roundToCents(minimum - Number(input.subtotal) + ownSpend);
  return shortfall > 0 ? t('bag.dealAlert.moreNeeded', { amount: roundPriceToString(shortfall) }) : undefined;
}

/** True if the bag contains the discounted dish, but lacks another dish that the deal requires. */
export function isPurchaseNeededForRewardExcludeEligibleSpends(input: DealAlertInput): boolean {
  const isDish = ({ isCondiment, isComboItem }: DealUnit) => !isCondiment && !isComboItem;
  const excluded = excludedUnits(input, 1);
  return excluded.length > 0 && unitsOf(input).filter(isDish).length <= excluded.filter(isDish).length;
}

function buyXGetYAlert(input: DealAlertInput): DealAlertResult {
  const { offer, flatBagItems, products } = input;
  const progress = calculateBuyXGetYFulfillment(offer, flatBagItems, products);
  const { isAllItemsAdded, isGetIdsFulfilled, isFulfilledPartially, buyIdsIntersect, getIdsIntersect } = progress;
  if (isAllItemsAdded && !isPurchaseNeededForRewardExcludeEligibleSpends(input)) {
    return { ...MET, isFulfilledPartially };
  }
  // `REDEEM_DEAL` has no step for a purchase that can be any dish, so the message must name the price.
  if (isGetIdsFulfilled && limitsPriceOfY(offer) && !offer.applicability?.buyIds?.length) {
    const price = Math.max(...getIdsIntersect.map((id) => comparedPriceOf(id, products) ?? 0));
    const message = t('bag.dealAlert.purchaseTooCheap', { amount: roundPriceToString(price) });
    return { ...unmet(message), isFulfilledPartially };
  }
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
  if (BUY_X_GET_Y_DEAL_TYPES.includes(offer.type)) return buyXGetYAlert(input);
  if (isPurchaseNeededForRewardExcludeEligibleSpends(input)) {
    return unmet(t('bag.dealAlert.noQualifyingItemsForPurchaseNeededDeal'));
  }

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
