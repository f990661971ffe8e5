import { isProductACondiment, type MenuProducts, type Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  comparedPriceOf,
  EDealStepType,
  fillSteps,
  getDiscountedIds,
  leaveOutByPrice,
  type MissingStep,
} from './dealSteps';
import { BUY_X_GET_Y_DEAL_TYPES } from './offerKinds';

/**
 * Tells which parts of a deal the bag fulfills. "Buy" stands for the required purchase, "get" for the items that this
 * purchase discounts.
 */
export type DealFulfillment = {
  isBuyIdsFulfilled: boolean;
  isGetIdsFulfilled: boolean;
  /** The bag's product ids that count as the required purchase. */
  buyIdsIntersect: string[];
  /** The product ids of the bag's items that can get the discount of a buy-X-get-Y deal. */
  getIdsIntersect: string[];
  isAllItemsAdded: boolean;
  /** True if the bag can suggest the deal. At Nobix, the whole purchase or all discounted items must be there. */
  isFulfilledPartially: boolean;
};

type Deal = Pick<Offer, 'type' | 'applicability'>;

const fillFromBag = (deal: Deal, bagIds: readonly string[], products?: MenuProducts) =>
  fillSteps(
    deal,
    bagIds.map((productId) => ({
      productId,
      price: comparedPriceOf(productId, products),
      isCondiment: isProductACondiment(products?.[productId]),
    })),
  );

/** Tells which parts of a buy-X-get-Y deal the bag fulfills. `bagIds` contains one product id for each unit. */
export function calculateBuyXGetYFulfillment(
  deal: Deal,
  bagIds: readonly string[] = [],
  products?: MenuProducts,
): DealFulfillment {
  const steps = fillFromBag(deal, bagIds, products);
  const idsFor = (wanted: EDealStepType) =>
    steps.flatMap(({ type, unit }) => (type === wanted && unit ? unit.productId : []));
  const isFull = (wanted: EDealStepType) => steps.every(({ type, unit }) => type !== wanted || unit);
  const isBuyIdsFulfilled = isFull(EDealStepType.BUY);
  const isGetIdsFulfilled = isFull(EDealStepType.GET);
  return {
    isBuyIdsFulfilled,
    isGetIdsFulfilled,
    buyIdsIntersect: idsFor(EDealStepType.BUY),
    getIdsIntersect: idsFor(EDealStepType.GET),
    isAllItemsAdded: isBuyIdsFulfilled && isGetIdsFulfilled,
    isFulfilledPartially: isBrandIn(BRAND_IDS.Nobix)
      ? isGetIdsFulfilled || (isBuyIdsFulfilled && !!deal.applicability?.buyIds?.length)
      : steps.some(({ unit }) => unit),
  };
}

/** Returns what the customer must still choose for a buy-X-get-Y deal. Leaves out a purchase that can be any dish. */
export function getMissingSteps(deal: Deal, bagIds: readonly string[], products?: MenuProducts) {
  const steps = fillFromBag(deal, bagIds, products);
  const bought = steps.flatMap(({ type, unit }) => (type === EDealStepType.BUY && unit ? unit.productId : []));
  const missing = steps
    .filter(({ menuIds, unit }) => menuIds && !unit)
    .map(({ unit: _, ...step }): MissingStep => leaveOutByPrice(step, deal, bought, products));
  return {
    missingToBuy: missing.filter(({ type }) => type === EDealStepType.BUY),
    missingToGet: missing.filter(({ type }) => type === EDealStepType.GET),
  };
}

/** Tells whether the bag contains enough products for a deal such as "Two for $5". */
export function calculateBuyXAndYFulfillment({ applicability }: Deal, bagIds: readonly string[] = []): DealFulfillment {
  const eligibleIds = getDiscountedIds(applicability?.eligibleIds);
  const eligible = bagIds.filter((id) => eligibleIds.includes(id));
  const isFulfilled = eligible.length >= (applicability?.buyCount ?? 1);
  return {
    isBuyIdsFulfilled: isFulfilled,
    isGetIdsFulfilled: true,
    buyIdsIntersect: eligible,
    getIdsIntersect: [],
    isAllItemsAdded: isFulfilled,
    isFulfilledPartially: eligible.length > 0 && !isFulfilled,
  };
}

/**
 * Tells which parts of a deal the bag fulfills, for all types of deals. `bagIds` contains one product id for each unit.
 */
export const dealFulfillmentOf = (deal: Deal, bagIds: readonly string[], products?: MenuProducts): DealFulfillment =>
  BUY_X_GET_Y_DEAL_TYPES.includes(deal.type)
    ? calculateBuyXGetYFulfillment(deal, bagIds, products)
    : calculateBuyXAndYFulfillment(deal, bagIds);

/**
 * True if the bag contains enough of the products that the deal names. Other conditions, such as a minimum amount, may
 * still be unmet.
 */
export function holdsDealItems(deal: Deal, bagIds: readonly string[], products?: MenuProducts): boolean {
  if (!BUY_X_GET_Y_DEAL_TYPES.includes(deal.type)) {
    return !!deal.applicability?.isIncludesAll || calculateBuyXAndYFulfillment(deal, bagIds).isBuyIdsFulfilled;
  }
  const { missingToBuy, missingToGet } = getMissingSteps(deal, bagIds, products);
  return missingToBuy.length + missingToGet.length === 0;
}

/** True if `ids` contains an item for each list. Each unit counts only once. @public */
export function buyIdsFulFilledLevels(ids: readonly string[], lists: readonly (readonly string[])[]): boolean {
  const buyIds = lists.map((menuIds) => ({ menuIds: menuIds.map((menuId) => ({ menuId })) }));
  const deal = { applicability: { buyIds, buyCount: lists.length } };
  return lists.length === 0 || calculateBuyXGetYFulfillment(deal, ids).isBuyIdsFulfilled;
}

/** True if one of the `getIds` occurs at least `count` times in `ids`. Different ids aren't counted together. @public */
export const isIntersectBuyABGetCIds = (ids: readonly string[], getIds: readonly string[], count: number): boolean =>
  getIds.some((id) => ids.filter((other) => other === id).length >= count);
