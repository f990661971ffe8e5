import { coreSelect, doesOfferApplyAtStore, isEmptyRecord, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY } from '../../config/features/offers';
import { t } from '../../locales/t';
import { calculateDealAlert, type DealAlertResult, moreNeeded } from '../../utils/offers/dealAlert';
import { isOfferOver, isOutsideOfferHours, nextOfferTimeText } from '../../utils/offers/usableOffers';
import { dealById, isDealPastEnd, offerTimeContext, productIdsForDeals, requestsBestOffer } from './bagOffers';
import { orderableSubtotals } from './subtotals';

const { bag, menu, remoteConfig, user } = coreSelect;

/**
 * Whether the order fulfills a deal's conditions, and if not, why. If the deal isn't valid at the order's time, `time`
 * tells when it becomes valid.
 */
type DealAlert = DealAlertResult & { time?: string };

/** Returns the parts of the bag that count towards a deal. */
const countedBag = (state: RootState) => ({
  flatBagItems: productIdsForDeals(state),
  subtotal: orderableSubtotals(false)(state),
  products: menu.products(state),
});

/**
 * Checks whether the order fulfills the conditions of the customer's offer with this id, or else of the applied promo
 * code. If it doesn't, `message` tells the customer why, if the app knows a reason.
 */
export function getDealAlert(state: RootState, offerId?: string): DealAlert {
  const offer = dealById(offerId)(state);
  const use = offerTimeContext(state);
  const isLeftToPricing = requestsBestOffer(state);
  const isOver = !isLeftToPricing && isOfferOver(offer, use);
  if (!user.isLoggedIn(state) || !offer || isEmptyRecord(offer) || isOver) return { isDealFulfilled: false };

  const isNewOms = remoteConfig.newOMSMigrationFlagEnabled(state);
  const isLocationApplicable = bag.isDealLocationApplicable(state);
  const alert = calculateDealAlert({
    offer,
    ...countedBag(state),
    isLocationApplicable,
    isPromoCode: !isEmptyRecord(bag.appliedPromoCode(state)),
    discountedPrice: bag.discount(state).discountedPrice,
    isBrandBagUIRelyOnDiscountAPI: isNewOms && isBrandIn(BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY),
  });
  const time = isLocationApplicable && !isLeftToPricing ? nextOfferTimeText(offer, use) : undefined;
  return time ? { ...alert, isDealFulfilled: false, message: t('bag.dealAlert.notYet', { time }), time } : alert;
}

/** True if the bag fulfills its applied deal or promo code. */
export function isDealFulfilled(state: RootState): boolean {
  const [deal] = bag.appliedDiscounts(state);
  return !!deal && getDealAlert(state, deal.id).isDealFulfilled;
}

/**
 * Returns the text that tells how much the bag lacks for the promo code's minimum amount. `undefined` if the code isn't
 * valid for another reason. Only for brands whose back end alone checks the code.
 */
export function promoCodeShortfall(state: RootState): string | undefined {
  const offer = bag.appliedPromoCode(state);
  if (!offer || isDealPastEnd(state, offer.id) || isOutsideOfferHours(offer, offerTimeContext(state))) return undefined;
  const isLocationApplicable = doesOfferApplyAtStore(offer, user.storeId(state));
  const input = { offer, ...countedBag(state), isLocationApplicable };
  return calculateDealAlert(input).lacks === 'otherItems' ? moreNeeded(input) : undefined;
}
