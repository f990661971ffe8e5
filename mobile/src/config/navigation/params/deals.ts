import type { MissingStep } from '../../../utils/offers/dealSteps';

/**
 * The parameters of the screen on which the customer chooses a deal's items. This can take several steps: for example,
 * first the item to buy, and then the free one.
 */
export type RedeemDealParams = {
  /** The id of the customer's offer. If there is no offer with this id, the bag's promo code is used as the deal. */
  id?: string;
  /** The index of the first step to show. */
  initialStep?: number;
  /** The page ignores this, and reads `initialStep` instead. */
  step?: number;
  /** The steps for which the bag still lacks items. */
  remainingProductsToSelect?: MissingStep[];
  /** True if a suggestion in the bag opened the screen. The last step then also applies the offer. */
  isAutosuggest?: boolean;
  /** If true, the page has the white header of the edit screens, such as the one for a product's modifiers. */
  isNobixReward?: boolean;
  /**
   * True if a single step is enough, for example because the bag lacks only one item. The button of this step then adds
   * the items to the bag, instead of opening another step.
   */
  isOneSuggestedScreen?: boolean;
  /** How many items the customer still has to buy for the deal. The page ignores this. */
  buyIdsToSelect?: number;
  /** How many of the deal's free or discounted items the customer still has to choose. The page ignores this. */
  getIdsToSelect?: number;
};

export type DealsRouteParams = {
  /**
   * `redeemsOnline` means that the customer wants to redeem the deal in the app. If they already have a code to redeem
   * it at the counter, the page may ask for a confirmation at once.
   */
  DEAL_DETAILS: { id: string; redeemsOnline?: boolean };
  REDEEM_DEAL: RedeemDealParams;
};
