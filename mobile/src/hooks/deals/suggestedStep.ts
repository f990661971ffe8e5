import { isEmptyRecord, type MenuProducts, type Offer } from '@corvane/core';
import {
  calculateBuyXAndYFulfillment,
  calculateBuyXGetYFulfillment,
  type DealFulfillment,
  getMissingSteps,
} from '../../utils/offers/dealFulfillment';
import { EDealStepType, type MissingStep } from '../../utils/offers/dealSteps';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES } from '../../utils/offers/offerKinds';

/** What the customer still has to choose for a deal, and at which step the `REDEEM_DEAL` page opens. */
export type SuggestedStep = {
  /** The page asks for items step by step. This is the index of the step that opens first. */
  step: number;
  /** True if the customer sees only one of the deal's steps, for example because the bag lacks only one item. */
  isOneSuggestedScreen: boolean;
  isDealFulfilled: boolean;
  /** The ids of the products in the bag that count towards the deal. At present, only tests read them. */
  autoSuggestionIds: string[];
  /**
   * How many required items the customer must still choose. 0 for a deal on one specific item, which needs no choice.
   */
  buyIdsToSelect: number;
  /** How many free or discounted items the bag still lacks for a buy-X-get-Y deal. 0 for other deals. */
  getIdsToSelect: number;
  /**
   * The deal's steps in which the customer still has to choose items. If `undefined`, the `REDEEM_DEAL` page shows all
   * steps.
   */
  remainingProductsToSelect?: MissingStep[];
};

/** Returns the parameters of the `REDEEM_DEAL` page for this suggestion. The caller must add the deal's id. */
export const toRedeemDealParams = ({ isDealFulfilled: _, autoSuggestionIds: __, ...opening }: SuggestedStep) => ({
  ...opening,
  initialStep: opening.step,
});

type Deal = Pick<Offer, 'type' | 'applicability'>;

export const NOTHING_TO_SELECT: SuggestedStep = {
  step: 0,
  isOneSuggestedScreen: false,
  isDealFulfilled: false,
  autoSuggestionIds: [],
  buyIdsToSelect: 0,
  getIdsToSelect: 0,
};

const progressOf = ({ applicability }: Deal, done: DealFulfillment) => ({
  isDealFulfilled: applicability?.isIncludesAll
    ? done.isAllItemsAdded
    : done.isBuyIdsFulfilled && done.isGetIdsFulfilled,
  autoSuggestionIds: [...done.getIdsIntersect, ...done.buyIdsIntersect],
});

function byEligibleProducts(deal: Deal, bagIds: readonly string[]): SuggestedStep {
  const { buyCount, eligibleIds } = deal.applicability ?? {};
  // If the deal needs one unit of one specific product, the customer has nothing to choose.
  if (BUY_X_AND_Y.includes(deal.type) && buyCount === 1 && eligibleIds?.length === 1) return NOTHING_TO_SELECT;

  const done = calculateBuyXAndYFulfillment(deal, bagIds);
  const missingCount = Math.max(0, (buyCount ?? 1) - done.buyIdsIntersect.length);
  const missing = Array.from({ length: missingCount }, () => ({ type: EDealStepType.BUY, menuIds: eligibleIds }));
  return {
    ...progressOf(deal, done),
    step: done.isBuyIdsFulfilled ? 1 : 0,
    isOneSuggestedScreen: missingCount <= 1,
    buyIdsToSelect: missingCount,
    remainingProductsToSelect: BUY_X_AND_Y.includes(deal.type) && buyCount ? missing : undefined,
    getIdsToSelect: 0,
  };
}

function byBuyAndGetSteps(deal: Deal, bagIds: readonly string[], products?: MenuProducts): SuggestedStep {
  const done = calculateBuyXGetYFulfillment(deal, bagIds, products);
  const { missingToBuy, missingToGet } = getMissingSteps(deal, bagIds, products);
  return {
    ...progressOf(deal, done),
    step: 0,
    isOneSuggestedScreen: missingToBuy.length + missingToGet.length === 1,
    buyIdsToSelect: missingToBuy.length,
    getIdsToSelect: missingToGet.length,
    remainingProductsToSelect: [...missingToBuy, ...missingToGet],
  };
}

/** Returns the step at which the `REDEEM_DEAL` page should open, and how many of the deal's items are still missing. */
export function getSuggestedStep(
  deal: Deal | null | undefined,
  /**
   * Product ids from the bag, one for each unit: two burgers are `['burger', 'burger']`. For some brands, the items
   * inside combos are listed, too.
   */
  bagIds: readonly string[],
  products?: MenuProducts,
): SuggestedStep {
  if (!deal || isEmptyRecord(deal)) return NOTHING_TO_SELECT;
  return BUY_X_GET_Y_DEAL_TYPES.includes(deal.type)
    ? byBuyAndGetSteps(deal, bagIds, products)
    : byEligibleProducts(deal, bagIds);
}
