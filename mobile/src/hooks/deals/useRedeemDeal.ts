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
  /** If true, first removes the bag's old deal, because an order can have only one. */
  replacesApplied?: boolean;
  toast?: string;
  /** If true, opens the page where the customer can add what the bag still lacks for the deal. */
  opensItems?: boolean;
};

/** If the returned function returns true, don't apply the deal: the customer must first cancel its in-store code. */
export function useAskToCancelInstoreCode({ id, userOfferId }: Offer) {
  const { getState } = useStore<StoreState>();
  const isInstoreOn = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG);

  return (): boolean => {
    const code = select.user.userRewards(getState()).instoreRedemptionOffer;
    const isRunning = code?.offerCode === userOfferId && Date.parse(code?.expirationDateTime ?? '') > Date.now();
    const mustCancelCode = isInstoreOn && isRunning;
    // Open the page that cancels the code, or the customer could use the deal in the restaurant and in the app.
    if (mustCancelCode) openDealDetails(id, true);
    return mustCancelCode;
  };
}

/** The caller must log the analytics event, because different buttons log different events. */
export function useRedeemDeal(offer: Offer) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const askAboutCode = useAskToCancelInstoreCode(offer);
  const openMissingItems = useOpenMissingDealItems(offer);

  return ({ replacesApplied, toast, opensItems }: Redemption = {}) => {
    if (askAboutCode()) return;

    const [applied] = select.bag.appliedDiscounts(getState());

    if (applied && replacesApplied) dispatch(slices.bag.actions.removeOfferFromBagAction(applied.id));
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
    if (toast) showToast(toast);
    const stateWithDeal = getState();
    if (opensItems && select.bag.getDealAlert(stateWithDeal, offer.id).lacks) openMissingItems();
  };
}
