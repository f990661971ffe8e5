import { coreSelect, isEmptyRecord, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_COMBO_ITEMS_IN_DEALS,
  BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY,
} from '../../config/features/offers';
import { calculateDealAlert, type DealAlertResult } from '../../utils/offers/dealAlert';
import { flatValidBagItems, flatValidBagItemsWithoutChildItems } from './bagLines';
import { dealById } from './bagOffers';
import { subtotals } from './subtotals';

const { bag, menu, remoteConfig, user } = coreSelect;

/** Whether the bag fulfils the customer's offer with this id, or else the applied promo code. */
export function dealAlertOf(state: RootState, offerId?: string): DealAlertResult {
  const offer = dealById(offerId)(state);
  if (!user.isLoggedIn(state) || !offer || isEmptyRecord(offer)) return { isDealFulfilled: false };

  const isNewOms = remoteConfig.newOMSMigrationFlagEnabled(state);
  const countsComboItems = isNewOms && isBrandIn(BRANDS_WITH_COMBO_ITEMS_IN_DEALS);
  return calculateDealAlert({
    offer,
    flatBagItems: countsComboItems ? flatValidBagItems(state) : flatValidBagItemsWithoutChildItems(state),
    subtotal: subtotals(false)(state),
    products: menu.products(state),
    isLocationApplicable: bag.isDealLocationApplicable(state),
    isPromoCode: !isEmptyRecord(bag.appliedPromoCode(state)),
    discountedPrice: bag.discount(state).discountedPrice,
    isBrandBagUIRelyOnDiscountAPI: isNewOms && isBrandIn(BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY),
  });
}

/** Whether the bag fulfils the deal or promo code that is applied to it. */
export function isDealFulfilled(state: RootState): boolean {
  const [deal] = bag.appliedDiscounts(state);
  return !!deal && dealAlertOf(state, deal.id).isDealFulfilled;
}
