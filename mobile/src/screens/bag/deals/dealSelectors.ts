import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { isOfferedOnline, isOfferOver } from '../../../utils/offers/usableOffers';

const { bag, user } = select;

/**
 * True if the customer can still use an offer at the selected restaurant. If no restaurant is selected, the offer must
 * be valid everywhere.
 */
export const hasUsableOffers = (state: RootState) => bag.usableOffers(state).length > 0;

/**
 * Returns the deal or reward that is applied to the bag (here called "redeemed"). Returns `undefined` if a promo code
 * is applied instead.
 */
export function redeemedReward(state: RootState) {
  const applied = bag.appliedDiscounts(state);
  return applied.length === 1 && !bag.isPromoCodeApplied(state) ? applied[0] : undefined;
}

/** True if the bag's deal or reward can't be used online any more, for example because it has expired. */
export function isRewardExpired(state: RootState): boolean {
  const reward = redeemedReward(state);
  if (!reward) return false;
  const offer = user.offerByUserId(reward.userOfferId)(state);
  const { isDealFulfilled, message } = bag.getDealAlert(state, reward.id);
  const isRefused = !isDealFulfilled && !message;
  return (
    !isOfferedOnline(offer) ||
    isOfferOver(offer, bag.offerTimeContext(state)) ||
    (isRefused && bag.hasDealEndTimePassed(state, reward.id))
  );
}

/**
 * False if the restaurant doesn't accept the bag's deal, or if its ordering system is offline. Otherwise true, even
 * without a deal. At `ZAQ`, ignores the deal, because checkout checks it.
 */
export function isDealUsableHere(state: RootState): boolean {
  const checkoutValidatesDeal = isBrandIn(ENABLE_PROMO_UI_BRANDS);
  return !user.isStoreOffline(state) && (checkoutValidatesDeal || bag.isDealLocationApplicable(state));
}

const hasDealsToRedeem = (state: RootState) => user.isLoggedIn(state) && hasUsableOffers(state);

/** True if the bag shows the row with the customer's deals. For an empty bag, call `showsDealsInEmptyBag` instead. */
export const showsDealsInBag = (state: RootState) =>
  hasDealsToRedeem(state) && (isBrandIn(BRAND_IDS.Mervos) ? !bag.hasAppliedOffer(state) : user.acceptsAppOrders(state));

export const showsDealsInEmptyBag = (state: RootState) =>
  hasDealsToRedeem(state) &&
  (isBrandIn(BRAND_IDS.Nobix) || (!bag.hasAppliedOffer(state) && user.orderAheadAvailable(state)));
