import { isEmptyRecord, type RootState } from '@corvane/core';
import { shallowEqual } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_COMBO_ITEMS_IN_DEALS,
  BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY,
} from '../../config/features/offers';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { calculateDealAlert, type DealAlertResult } from '../../utils/offers/dealAlert';

const { bag, menu, remoteConfig, user } = select;

/** Whether the bag fulfils the customer's offer with this id, or else the applied promo code. */
export function dealAlertOf(state: RootState, offerId?: string): DealAlertResult {
  const promoCode = bag.appliedPromoCode(state);
  const offer = bag.dealById(offerId)(state);
  if (!user.isLoggedIn(state) || !offer || isEmptyRecord(offer)) return { isDealFulfilled: false };

  const isNewOms = remoteConfig.newOMSMigrationFlagEnabled(state);
  const countsComboItems = isNewOms && isBrandIn(BRANDS_WITH_COMBO_ITEMS_IN_DEALS);
  return calculateDealAlert({
    offer,
    flatBagItems: countsComboItems ? bag.flatValidBagItems(state) : bag.flatValidBagItemsWithoutChildItems(state),
    subtotal: bag.subtotals(false)(state),
    products: menu.products(state),
    isLocationApplicable: bag.isDealLocationApplicable(state),
    isPromoCode: !isEmptyRecord(promoCode),
    discountedPrice: bag.discount(state).discountedPrice,
    isBrandBagUIRelyOnDiscountAPI: isNewOms && isBrandIn(BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY),
  });
}

export const useDealAlert = ({ offerId }: { offerId?: string }): DealAlertResult =>
  useAppSelector((state) => dealAlertOf(state, offerId), shallowEqual);
