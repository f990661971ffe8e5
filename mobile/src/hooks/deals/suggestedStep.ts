import { isEmptyRecord, type MenuProducts, type Offer } from '@corvane/core';
import {
  calculateBuyXAndYFulfillment,
  calculateBuyXGetYFulfillment,
  type DealFulfillment,
  getMissingSteps,
} from '../../utils/offers/dealFulfillment';
import { EDealStepType, type MissingStep } from '../../utils/offers/dealSteps';
import { BUY_X_AND_Y, BUY_X_GET_Y_DEAL_TYPES } from '../../utils/offers/offerKinds';

/** Parameters for the `REDEEM_DEAL` page, which asks step by step for the items that the deal still needs. */
export type SuggestedStep = {
  /** The index of the step that opens first. */
  step: number;
  /** True if the customer sees only one of the deal's steps, for example because the bag lacks only one item. */
  isOneSuggestedScreen: boolean;
  isDealFulfilled: boolean;
  /** The products in the bag that count towards the deal. Only tests read these ids. */
  autoSuggestionIds: string[];
  /** The number of required items that are missing. 0 for a deal on one specific item, which needs no choice. */
  buyIdsToSelect: number;
  /** The number of free or discounted items that are missing for a buy-X-get-Y deal. 0 for other deals. */
  getIdsToSelect: number;
  /** If `undefined`, the `REDEEM_DEAL` page shows all steps. */
  remainingProductsToSelect?: MissingStep[];
};

/** The caller must add the deal's id. */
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
  // The deal needs one unit of one specific product, so there is nothing to choose.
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

export function getSuggestedStep(
  deal: Deal | null | undefined,
  /** One id for each unit: two burgers are `['burger', 'burger']`. For some brands, includes the items in combos. */
  bagIds: readonly string[],
  products?: MenuProducts,
): SuggestedStep {
  if (!deal || isEmptyRecord(deal)) return NOTHING_TO_SELECT;
  return BUY_X_GET_Y_DEAL_TYPES.includes(deal.type)
    ? byBuyAndGetSteps(deal, bagIds, products)
    : byEligibleProducts(deal, bagIds);
}
