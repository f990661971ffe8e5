import type { Offer } from '@corvane/core';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { excludesOwnItems } from '../../../utils/offers/dealAlert';
import { BUY_X_GET_Y } from '../../../utils/offers/offerKinds';
import { isOfferOver } from '../../../utils/offers/usableOffers';
import { useStableWhilePressing } from '../PressTracker';

/** True for a buy-X-get-Y deal without X: any purchase earns its item. */
export const isEarnedByAnyPurchase = (offer?: Pick<Offer, 'type' | 'applicability'>) =>
  BUY_X_GET_Y.includes(offer?.type) && !offer?.applicability?.buyIds?.length;

/**
 * Returns what the bag shows about a deal or promo code. `message` says why it gives no discount yet. If `offersItems`
 * is true, the bag shows a link to the items that are missing for the deal.
 */
export function useBagDeals(offer: Offer) {
  const message = useTimeDependentSelector((state) => select.bag.getDealAlert(state, offer.id).message);
  const lacks = useTimeDependentSelector((state) => select.bag.getDealAlert(state, offer.id).lacks);
  const isNewOms = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  // True if the customer has to buy something else, but can choose any dish. A link to certain items wouldn't help
  // then.
  const needsAnyPurchase = isEarnedByAnyPurchase(offer) || (isNewOms && excludesOwnItems(offer));
  return {
    appliesHere: useAppSelector(select.bag.isDealLocationApplicable),
    isExpired: useTimeDependentSelector((state) => isOfferOver(offer, select.bag.offerTimeContext(state))),
    message,
    offersItems: useStableWhilePressing(lacks === 'dealItems' || (lacks === 'otherItems' && !needsAnyPurchase)),
  };
}
