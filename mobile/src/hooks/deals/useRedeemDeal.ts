import { addOfferToBagAction, type Offer, type StoreState, toAppliedOffer } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { openDealDetails } from './openDealDetails';
import { useOpenMissingDealItems } from './useOpenMissingDealItems';

type Redemption = {
  /** Takes the bag's applied offer out first. */
  replacesApplied?: boolean;
  toast?: string;
  /** Goes on to what the bag lacks for the deal. */
  opensItems?: boolean;
};

/**
 * One deal must not serve at the counter and online. Gives the function that asks about a code that runs, and says
 * whether it did: in the deal's details, which give up the code before they redeem the deal.
 */
export function useAskAboutInstoreCode({ id, userOfferId }: Offer) {
  const { getState } = useStore<StoreState>();
  const isInstoreOn = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG);

  return (): boolean => {
    const code = select.user.userRewards(getState()).instoreRedemptionOffer;
    const isRunning = code?.offerCode === userOfferId && Date.parse(code?.expirationDateTime ?? '') > Date.now();
    if (isInstoreOn && isRunning) openDealDetails(id, true);
    return isInstoreOn && isRunning;
  };
}

/** Gives the function that puts one of the customer's offers into the bag. Analytics events stay with the caller. */
export function useRedeemDeal(offer: Offer) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const askAboutCode = useAskAboutInstoreCode(offer);
  const openMissingItems = useOpenMissingDealItems(offer);

  return ({ replacesApplied, toast, opensItems }: Redemption = {}) => {
    if (askAboutCode()) return;

    const [applied] = select.bag.appliedDiscounts(getState());

    if (applied && replacesApplied) dispatch(slices.bag.actions.removeOfferFromBagAction(applied.id));
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
    if (toast) showToast(toast);
    // The deal that was applied before may have been for another restaurant, which counts against any deal in its place.
    if (opensItems && select.bag.getDealAlert(getState(), offer.id).lacks) openMissingItems();
  };
}
