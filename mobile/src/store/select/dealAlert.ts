import { coreSelect, doesOfferApplyAtStore, isEmptyRecord, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY } from '../../config/features/offers';
import { t } from '../../locales/t';
import { calculateDealAlert, type DealAlertResult, moreNeeded } from '../../utils/offers/dealAlert';
import { isOfferOver, isOutsideOfferHours, nextOfferTimeText } from '../../utils/offers/usableOffers';
import { dealById, hasDealEndTimePassed, offerTimeContext, productIdsForDeals, requestsBestOffer } from './bagOffers';
import { dishPrices, orderableSubtotals } from './subtotals';

const { bag, menu, remoteConfig, user } = coreSelect;

/** If the deal isn't valid yet, `time` tells when it becomes valid, such as "7:00 PM". */
type DealAlert = DealAlertResult & { time?: string };

const countedBag = (state: RootState) => ({
  flatBagItems: productIdsForDeals(state),
  subtotal: orderableSubtotals(false)(state),
  products: menu.products(state),
  dishPrices: dishPrices(state),
});

/** For guests, `isDealFulfilled` is always false. */
export function getDealAlert(state: RootState, offerId?: string): DealAlert {
  // If the customer has no offer with this id, this is the applied promo code.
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
    // Without a response of the discount call, only the deal's conditions count.
    isBrandBagUIRelyOnDiscountAPI:
      isNewOms && isBrandIn(BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY) && !isEmptyRecord(bag.discount(state)),
  });
  const time = isLocationApplicable && !isLeftToPricing ? nextOfferTimeText(offer, use) : undefined;
  return time ? { ...alert, isDealFulfilled: false, message: t('bag.dealAlert.notYet', { time }), time } : alert;
}

/** Always false for guests. */
export function isDealFulfilled(state: RootState): boolean {
  const [deal] = bag.appliedDiscounts(state);
  return !!deal && getDealAlert(state, deal.id).isDealFulfilled;
}

/** For example, "Only $3.00 more needed to use this deal." `undefined` if the promo code isn't valid now. */
export function promoCodeShortfall(state: RootState): string | undefined {
  const offer = bag.appliedPromoCode(state);
  if (!offer || hasDealEndTimePassed(state, offer.id) || isOutsideOfferHours(offer, offerTimeContext(state)))
    return undefined;
  const isLocationApplicable = doesOfferApplyAtStore(offer, user.storeId(state));
  const input = { offer, ...countedBag(state), isLocationApplicable };
  // If the bag lacks the code's own products, spending more on other products wouldn't help.
  return calculateDealAlert(input).lacks === 'otherItems' ? moreNeeded(input) : undefined;
}
