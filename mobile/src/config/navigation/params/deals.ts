import type { MissingStep } from '../../../utils/offers/dealSteps';

/** The flow in which the customer chooses a deal's items. */
export type RedeemDealParams = {
  /** The id of the customer's offer. When there is no such offer, the bag's promo code stands for the deal. */
  id?: string;
  /** The index of the step that shows first. */
  initialStep?: number;
  step?: number;
  /** The steps that the bag still lacks. */
  remainingProductsToSelect?: MissingStep[];
  /** A suggestion in the bag opened the flow, so its last step also applies the offer. */
  isAutosuggest?: boolean;
  /** Gives the flow the header of a modal page. */
  isNobixReward?: boolean;
  /** The deal needs one more screen only, so the button adds to the bag on any step. */
  isOneSuggestedScreen?: boolean;
  /** How many items to buy, and to get, are still missing. */
  buyIdsToSelect?: number;
  getIdsToSelect?: number;
};

export type DealsRouteParams = {
  /** `redeemsOnline`: the customer has asked to redeem the deal online while its in-store code runs. */
  DEAL_DETAILS: { id: string; redeemsOnline?: boolean };
  REDEEM_DEAL: RedeemDealParams;
};
