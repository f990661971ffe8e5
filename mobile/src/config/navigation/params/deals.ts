import type { MissingStep } from '../../../utils/offers/dealSteps';

/**
 * The parameters of the screen where the customer chooses a deal's items step by step. Example: first a burger, then a
 * free drink.
 */
export type RedeemDealParams = {
  /** The id of the customer's offer. If no offer has this id, the page shows the deal of the promo code in the bag. */
  id?: string;
  /** The index of the first step to show. */
  initialStep?: number;
  /** Unused. `toRedeemDealParams` passes the same value as `initialStep`, and the page only reads `initialStep`. */
  step?: number;
  /** The steps for which the bag still lacks items. */
  remainingProductsToSelect?: MissingStep[];
  /**
   * True if the page was opened from a suggestion in the bag. After the deal's last step, the app also applies the
   * deal.
   */
  isAutosuggest?: boolean;
  /** If true, the page has a white header, like the screens that edit a product. */
  isNobixReward?: boolean;
  /** If true, the page shows only one step, for example because the bag lacks only one item. */
  isOneSuggestedScreen?: boolean;
  /** How many of the deal's required items the customer still has to choose. The page ignores this number. */
  buyIdsToSelect?: number;
  /** How many of the deal's free or discounted items the customer still has to choose. The page ignores this number. */
  getIdsToSelect?: number;
};

export type DealsRouteParams = {
  /**
   * `redeemsOnline` means that the customer wants to use the deal in the app. The page can then ask whether to cancel
   * the deal's code for the cashier.
   */
  DEAL_DETAILS: { id: string; redeemsOnline?: boolean };
  REDEEM_DEAL: RedeemDealParams;
};
