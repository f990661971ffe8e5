import { isProductACondiment, type MenuProducts, type Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  comparedPriceOf,
  type DealUnit,
  EDealStepType,
  fillSteps,
  getDiscountedIds,
  leaveOutByPrice,
  type MissingStep,
} from './dealSteps';
import { BUY_X_GET_Y_DEAL_TYPES } from './offerKinds';

/** "Buy" stands for the required purchase, "get" for the items that this purchase discounts. */
export type DealFulfillment = {
  isBuyIdsFulfilled: boolean;
  isGetIdsFulfilled: boolean;
  /** The bag's products that count as the required purchase. */
  buyIdsIntersect: string[];
  /** The bag's products that can get the discount. */
  getIdsIntersect: string[];
  isAllItemsAdded: boolean;
  /** True if the bag can suggest the deal. At Nobix, the whole purchase or all discounted items must be there. */
  isFulfilledPartially: boolean;
};

type Deal = Pick<Offer, 'type' | 'applicability'>;

/** `dishPrices` has what the bag's dishes cost without modifiers. By default, they have the menu's prices. */
export const toDealUnits = (
  bagIds: readonly string[],
  products?: MenuProducts,
  dishPrices?: Record<string, number>,
): DealUnit[] =>
  bagIds.map((productId) => ({
    productId,
    price: dishPrices?.[productId] ?? comparedPriceOf(productId, products),
    isCondiment: isProductACondiment(products?.[productId]),
    isComboItem: dishPrices && dishPrices[productId] === undefined,
  }));

const fillFromBag = (deal: Deal, bagIds: readonly string[], products?: MenuProducts) =>
  fillSteps(deal, toDealUnits(bagIds, products), products);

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

/** Leaves out a purchase that can be any dish. */
export function getMissingSteps(deal: Deal, bagIds: readonly string[], products?: MenuProducts) {
  const steps = fillFromBag(deal, bagIds, products);
  // If any dish counts as the purchase, the customer can buy a more expensive one.
  const bought = steps.flatMap(({ type, menuIds, unit }) =>
    type === EDealStepType.BUY && menuIds && unit ? unit.productId : [],
  );
  const missing = steps
    .filter(({ menuIds, unit }) => menuIds && !unit)
    .map(({ unit: _, ...step }): MissingStep => leaveOutByPrice(step, deal, bought, products));
  return {
    missingToBuy: missing.filter(({ type }) => type === EDealStepType.BUY),
    missingToGet: missing.filter(({ type }) => type === EDealStepType.GET),
  };
}

/** For a deal such as "Two for $5". */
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

/** For all types of deals. `bagIds` contains one product id for each unit. */
export const dealFulfillmentOf = (deal: Deal, bagIds: readonly string[], products?: MenuProducts): DealFulfillment =>
  BUY_X_GET_Y_DEAL_TYPES.includes(deal.type)
    ? calculateBuyXGetYFulfillment(deal, bagIds, products)
    : calculateBuyXAndYFulfillment(deal, bagIds);

/** Other conditions, such as a minimum amount, may still be unmet. */
export function holdsDealItems(deal: Deal, bagIds: readonly string[], products?: MenuProducts): boolean {
  if (!BUY_X_GET_Y_DEAL_TYPES.includes(deal.type)) {
    return !!deal.applicability?.isIncludesAll || calculateBuyXAndYFulfillment(deal, bagIds).isBuyIdsFulfilled;
  }
  const { missingToBuy, missingToGet } = getMissingSteps(deal, bagIds, products);
  return missingToBuy.length + missingToGet.length === 0;
}

/** Each unit in `ids` counts for only one of the `lists`. @public */
export function buyIdsFulFilledLevels(ids: readonly string[], lists: readonly (readonly string[])[]): boolean {
  const buyIds = lists.map((menuIds) => ({ menuIds: menuIds.map((menuId) => ({ menuId })) }));
  const deal = { applicability: { buyIds, buyCount: lists.length } };
  return lists.length === 0 || calculateBuyXGetYFulfillment(deal, ids).isBuyIdsFulfilled;
}

/** Different `getIds` aren't counted together. @public */
export const isIntersectBuyABGetCIds = (ids: readonly string[], getIds: readonly string[], count: number): boolean =>
  getIds.some((id) => ids.filter((other) => other === id).length >= count);
