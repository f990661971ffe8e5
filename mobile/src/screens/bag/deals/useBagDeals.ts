import { calculateBagDiscountAction, getBagDiscount, type Offer, type RootState } from '@corvane/core';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { useDealAlert } from '../../../hooks/deals/useDealAlert';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isPurchaseNeededForRewardExcludeEligibleSpends } from '../../../utils/offers/dealAlert';
import { idsOfSteps } from '../../../utils/offers/dealSteps';
import { BUY_X_GET_Y } from '../../../utils/offers/offerKinds';
import { isDiscountWorkedOutOnPhone } from './dealSelectors';

/** Such a deal gives its item with any purchase. */
export const hasNoBuyStep = (offer?: Pick<Offer, 'type' | 'applicability'>) =>
  BUY_X_GET_Y.includes(offer?.type) && !offer?.applicability?.buyIds?.length;

/**
 * What the discount depends on, as a text. An answer may split, join and reorder the lines, which must not count as a
 * change, or each answer would start the next call.
 */
export const discountQuestion = (state: RootState) =>
  [
    select.user.storeId(state),
    select.bag.subtotals(true)(state),
    ...select.bag.appliedDiscounts(state).map(({ id }) => id),
    ...[...select.bag.flatValidBagItems(state)].sort(),
  ].join();

function itemsOf(state: RootState, offer: Offer) {
  const units = select.bag.flatValidBagItems(state);
  return {
    hasGetItem: idsOfSteps(offer.applicability?.getIds).some((id) => units.includes(id)),
    ...isPurchaseNeededForRewardExcludeEligibleSpends({
      offer,
      existingBagItems: select.bag.validBagItems(state),
      flatBagItems: units,
      newOMSMigrationFlagEnabled: select.remoteConfig.newOMSMigrationFlagEnabled(state),
    }),
  };
}

/** How far the bag meets a deal or a promo code. Keeps the bag's flag in step, and asks for the discount once it is met. */
export function useBagDeals(offer: Offer) {
  const dispatch = useAppDispatch();
  const { isDealFulfilled, message } = useDealAlert({ offerId: offer.id });
  const items = useAppSelector((state) => itemsOf(state, offer), shallowEqual);
  const isOnPhone = useAppSelector(isDiscountWorkedOutOnPhone);
  const question = useAppSelector(
    (state) => isDealFulfilled && !select.bag.isDiscountAutomatic(state) && discountQuestion(state),
  );

  useEffect(() => {
    dispatch(slices.bag.actions.setDealFulfilled(isDealFulfilled));
  }, [isDealFulfilled, dispatch]);

  useEffect(() => {
    if (question) dispatch(isOnPhone ? calculateBagDiscountAction() : getBagDiscount());
  }, [question, isOnPhone, dispatch]);

  // These deals need a further purchase of the customer's choice, which the deal's own item picker cannot offer.
  const needsAnyPurchase = hasNoBuyStep(offer) || items.shouldCheckExcludeEligibleSpendsOffers;
  return {
    isDealFulfilled,
    message,
    hasEligibleLine: items.isEligibleItemsAdded,
    asksForPurchase: items.shouldShowAlert,
    areItemsAdded: needsAnyPurchase ? items.hasGetItem || items.isEligibleItemsAdded : isDealFulfilled,
  };
}
