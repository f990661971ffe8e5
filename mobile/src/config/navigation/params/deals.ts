import type { MissingStep } from '../../../utils/offers/dealSteps';

/** For the screen where the customer chooses a deal's items step by step. */
export type RedeemDealParams = {
  /** If the customer has no offer with this id, the page shows the deal of the promo code in the bag. */
  id?: string;
  initialStep?: number;
  /** Ignored, but a part of `SuggestedStep`. Set `initialStep` instead. */
  step?: number;
  /** The steps for which the bag still lacks items. */
  remainingProductsToSelect?: MissingStep[];
  /** True if the bag doesn't contain the suggested deal yet. The page then also adds the deal itself. */
  isAutosuggest?: boolean;
  /** If true, the page has a white header. */
  isNobixReward?: boolean;
  /** If true, the page only shows the step `initialStep`. */
  isOneSuggestedScreen?: boolean;
  /** Ignored, but a part of `SuggestedStep`. */
  buyIdsToSelect?: number;
  /** Ignored, but a part of `SuggestedStep`. */
  getIdsToSelect?: number;
};

export type DealsRouteParams = {
  /** `redeemsOnline`: the customer wants to use the deal in the app, and may have to cancel a code for the cashier. */
  DEAL_DETAILS: { id: string; redeemsOnline?: boolean };
  REDEEM_DEAL: RedeemDealParams;
};
