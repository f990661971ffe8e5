import { coreSelect, doesOfferApplyAtStore, isEmptyRecord, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY } from '../../config/features/offers';
import { t } from '../../locales/t';
import { calculateDealAlert, type DealAlertResult, moreNeeded } from '../../utils/offers/dealAlert';
import { isOfferOver, isOutsideOfferHours, nextOfferTimeText } from '../../utils/offers/usableOffers';
import { dealById, isDealPastEnd, offerTimeContext, productIdsForDeals, requestsBestOffer } from './bagOffers';
import { orderableSubtotals } from './subtotals';

const { bag, menu, remoteConfig, user } = coreSelect;

/** `time`: from when the offer can be used, if not at the order's time. */
type DealAlert = DealAlertResult & { time?: string };

/** What of the bag counts towards a deal. */
const countedBag = (state: RootState) => ({
  flatBagItems: productIdsForDeals(state),
  subtotal: orderableSubtotals(false)(state),
  products: menu.products(state),
});

/** Whether the order fulfils the customer's offer with this id, or else the applied promo code. */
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

/** Whether the bag fulfils the deal or promo code that is applied to it. */
export function isDealFulfilled(state: RootState): boolean {
  const [deal] = bag.appliedDiscounts(state);
  return !!deal && getDealAlert(state, deal.id).isDealFulfilled;
}

/**
 * What the bag lacks of the promo code's minimum, if nothing else is in the way. This is for a brand whose pricing alone
 * judges the code, and whose guests may use one, too.
 */
export function promoCodeShortfall(state: RootState): string | undefined {
  const offer = bag.appliedPromoCode(state);
  if (!offer || isDealPastEnd(state, offer.id) || isOutsideOfferHours(offer, offerTimeContext(state))) return undefined;
  const isLocationApplicable = doesOfferApplyAtStore(offer, user.storeId(state));
  const input = { offer, ...countedBag(state), isLocationApplicable };
  return calculateDealAlert(input).lacks === 'otherItems' ? moreNeeded(input) : undefined;
}
