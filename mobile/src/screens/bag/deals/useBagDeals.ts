import type { Offer } from '@corvane/core';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { excludesOwnItems } from '../../../utils/offers/dealAlert';
import { BUY_X_GET_Y } from '../../../utils/offers/offerKinds';
import { isOfferOver } from '../../../utils/offers/usableOffers';
import { useStableWhilePressing } from '../StableLinesProvider';

/** For example "Free fries with any purchase". */
const isEarnedByAnyPurchase = (offer?: Pick<Offer, 'type' | 'applicability'>) =>
  BUY_X_GET_Y.includes(offer?.type) && !offer?.applicability?.buyIds?.length;

/** Despite the name, returns the state of one deal or promo code. */
export function useBagDeals(offer: Offer) {
  const message = useTimeDependentSelector((state) => select.bag.getDealAlert(state, offer.id).message);
  const lacks = useTimeDependentSelector((state) => select.bag.getDealAlert(state, offer.id).lacks);
  const isNewOms = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const anyOtherItemCounts = isEarnedByAnyPurchase(offer) || (isNewOms && excludesOwnItems(offer));
  return {
    appliesHere: useAppSelector(select.bag.isDealLocationApplicable),
    isExpired: useTimeDependentSelector((state) => isOfferOver(offer, select.bag.offerTimeContext(state))),
    /** Says why the deal gives no discount. `undefined` if there is nothing to say. */
    message,
    /** True if the bag lacks items for the deal, and `SelectItemsLink` should help to choose them. */
    offersItems: useStableWhilePressing(lacks === 'dealItems' || (lacks === 'otherItems' && !anyOtherItemCounts)),
  };
}
