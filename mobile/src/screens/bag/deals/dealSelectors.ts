import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { isOfferedOnline, isOfferOver } from '../../../utils/offers/usableOffers';

const { bag, user } = select;

/** If no restaurant is selected, the offer must be valid everywhere. */
const hasUsableOffers = (state: RootState) => bag.usableOffers(state).length > 0;

/** "Redeemed" means applied to the bag. `undefined` if a promo code is applied instead. */
export function redeemedReward(state: RootState) {
  const applied = bag.appliedDiscounts(state);
  return applied.length === 1 && !bag.isPromoCodeApplied(state) ? applied[0] : undefined;
}

/** Also true if the offer isn't available online any more. */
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

/** Also true without a deal. `ZAQ` ignores the deal here, because checkout checks the deal. */
export function isDealUsableHere(state: RootState): boolean {
  const checkoutValidatesDeal = isBrandIn(ENABLE_PROMO_UI_BRANDS);
  return !user.isStoreOffline(state) && (checkoutValidatesDeal || bag.isDealLocationApplicable(state));
}

const hasDealsToRedeem = (state: RootState) => user.isLoggedIn(state) && hasUsableOffers(state);

/** For an empty bag, use `showsDealsInEmptyBag`. */
export const showsDealsInBag = (state: RootState) =>
  hasDealsToRedeem(state) && (isBrandIn(BRAND_IDS.Mervos) ? !bag.hasAppliedOffer(state) : user.acceptsAppOrders(state));

export const showsDealsInEmptyBag = (state: RootState) =>
  hasDealsToRedeem(state) &&
  (isBrandIn(BRAND_IDS.Nobix) || (!bag.hasAppliedOffer(state) && user.orderAheadAvailable(state)));
