import type { MissingStep } from '../../../utils/offers/dealSteps';

/**
 * The parameters of the screen where the customer chooses a deal's items step by step. Example: first a burger, then a
 * free drink.
 */
export type RedeemDealParams = {
  /**
   * The id of the customer's offer. If no offer has this id when the page opens, the page shows the deal of the promo
   * code in the bag.
   */
  id?: string;
  /** The index of the first step to show. */
  initialStep?: number;
  /** The page doesn't use this field, but receives it as a part of `SuggestedStep`. Set `initialStep` instead. */
  step?: number;
  /** The deal's steps for which the bag still lacks items. */
  remainingProductsToSelect?: MissingStep[];
  /**
   * True if the bag suggests the deal, but doesn't contain it yet. The page then adds the deal itself to the bag, not
   * only its items.
   */
  isAutosuggest?: boolean;
  /** Only Nobix sets this, to give the page a white header. */
  isNobixReward?: boolean;
  /** If true, the page shows only the step `initialStep`. */
  isOneSuggestedScreen?: boolean;
  /**
   * How many required items are still missing. The page doesn't use this number, but receives it as a part of
   * `SuggestedStep`.
   */
  buyIdsToSelect?: number;
  /** Like `buyIdsToSelect`, but for the deal's free or discounted items. */
  getIdsToSelect?: number;
};

export type DealsRouteParams = {
  /**
   * `redeemsOnline` means that the customer wants to use the deal in the app. The customer may already have a code for
   * the cashier. The page can then ask whether to cancel this code.
   */
  DEAL_DETAILS: { id: string; redeemsOnline?: boolean };
  REDEEM_DEAL: RedeemDealParams;
};
