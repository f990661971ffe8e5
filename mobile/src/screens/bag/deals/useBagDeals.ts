import type { Offer, RootState } from '@corvane/core';
import { shallowEqual } from 'react-redux';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isPurchaseNeededForRewardExcludeEligibleSpends } from '../../../utils/offers/dealAlert';
import { idsOfSteps } from '../../../utils/offers/dealSteps';
import { BUY_X_GET_Y } from '../../../utils/offers/offerKinds';
import { hasOfferEnded, isOutsideOfferHours } from '../../../utils/offers/usableOffers';

/** Such a deal gives its item with any purchase. */
export const hasNoBuyStep = (offer?: Pick<Offer, 'type' | 'applicability'>) =>
  BUY_X_GET_Y.includes(offer?.type) && !offer?.applicability?.buyIds?.length;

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

/** How far the bag meets a deal or a promo code. */
export function useBagDeals(offer: Offer) {
  const { isDealFulfilled, message } = useAppSelector((state) => select.bag.dealAlertOf(state, offer.id), shallowEqual);
  const items = useAppSelector((state) => itemsOf(state, offer), shallowEqual);
  const isExpired = useSelectorAsTimePasses(
    (state) =>
      hasOfferEnded(offer, select.user.storeTimezone(state)) || isOutsideOfferHours(offer, select.user.store(state)),
  );

  // These deals need a further purchase of the customer's choice, which the deal's own item picker cannot offer.
  const needsAnyPurchase = hasNoBuyStep(offer) || items.shouldCheckExcludeEligibleSpendsOffers;
  return {
    appliesHere: useAppSelector(select.bag.isDealLocationApplicable),
    isExpired,
    isDealFulfilled,
    message,
    hasEligibleLine: items.isEligibleItemsAdded,
    asksForPurchase: items.shouldShowAlert,
    areItemsAdded: needsAnyPurchase ? items.hasGetItem || items.isEligibleItemsAdded : isDealFulfilled,
  };
}
