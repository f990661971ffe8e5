import { isDeepEqual, isProductACondiment, type MenuProducts, type Offer } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE } from '../../config/features/offers';
import {
  countOccurrences,
  getDiscountedIds,
  getMissingSteps,
  productIdsOfSteps,
  removeFirstOccurrence,
  repeatSteps,
} from './dealSteps';
import { BUY_X_GET_Y, BUY_X_GET_Y_DEAL_TYPES } from './offerKinds';
import { splitItemsByFulfillment } from './splitItemsByFulfillment';

/**
 * Tells which parts of a deal the bag fulfills. "Buy" stands for the required purchase, "get" for the items that this
 * purchase discounts.
 */
export type DealFulfillment = {
  isBuyIdsFulfilled: boolean;
  isGetIdsFulfilled: boolean;
  /**
   * The bag's product ids that count as the required purchase. For a deal that accepts every product, this list can be
   * empty even if the bag contains the required purchase.
   */
  buyIdsIntersect: string[];
  /** The product ids of the bag's items that can get the discount of a buy-X-get-Y deal. */
  getIdsIntersect: string[];
  isAllItemsAdded: boolean;
  isFulfilledPartially: boolean;
};

type Deal = Pick<Offer, 'type' | 'applicability'>;

/** True if the app compares prices to decide which bag items are the X of a buy-X-get-Y deal. */
export function isBuyItemChosenByPrice({ type, applicability }: Deal): boolean {
  const canAnyProductBeX = !applicability?.buyIds?.length;
  const limitsPriceOfY = !!applicability?.getRestrictions?.getItemValueIsLessThanBuyItemValue;
  return BUY_X_GET_Y.includes(type) && (canAnyProductBeX || limitsPriceOfY);
}

const idsAmong = (ids: readonly string[], wanted: readonly string[]) => ids.filter((id) => wanted.includes(id));

/**
 * True if the bag contains all items that a deal requires ("levels"). For each required item, `alternativesPerItem`
 * lists the products that count. `ids` contains a product's id once for each unit, and each unit counts only once.
 */
export function buyIdsFulFilledLevels(
  ids: readonly string[],
  alternativesPerItem: readonly (readonly string[])[],
): boolean {
  const [alternatives, ...others] = alternativesPerItem;
  if (!alternatives) return true;
  if (ids.length < alternativesPerItem.length) return false;
  // Try each matching product. The first one may be the only match for another required item.
  return [...new Set(idsAmong(ids, alternatives))].some((id) => {
    const unused = [...ids];
    removeFirstOccurrence(id, unused);
    return buyIdsFulFilledLevels(unused, others);
  });
}

/** True if one of the `getIds` occurs at least `count` times in `ids`. Different ids aren't counted together. */
export const isIntersectBuyABGetCIds = (ids: readonly string[], getIds: readonly string[], count: number): boolean =>
  getIds.some((id) => countOccurrences(id, ids) >= count);

function fulfillmentByUnits(deal: Deal, bagIds: readonly string[], products?: MenuProducts): DealFulfillment {
  const { buyIds, getIds, isIncludesAll } = deal.applicability ?? {};
  const comparesPrices = isBuyItemChosenByPrice(deal);
  const split = splitItemsByFulfillment({
    appliedDiscount: deal,
    type: deal.type,
    allBagItems: comparesPrices ? bagIds.filter((id) => !isProductACondiment(products?.[id])) : bagIds,
    priceExtractor: (id) => products?.[id]?.defaultPrice,
    itemIdExtractor: (id) => id,
    discountedProductsIds: productIdsOfSteps(getIds),
    affectedProductIds: productIdsOfSteps(buyIds),
  });

  const getUnits = [...split.discountedItems, ...split.unusedGetItems];
  const buyUnits = [...split.unassignedUnappliedBuyItems, ...split.assignedBuyItems];
  const isPaidFor = !comparesPrices || split.assignedBuyItems.length > 0;
  // A burger alone earns no discount in "Buy a burger, get a cheaper one free". Count it as the required purchase
  // anyway, so that the app can suggest the deal.
  const countsCandidates = !isPaidFor && !isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE);
  const buyIdsIntersect = comparesPrices && !countsCandidates ? split.assignedBuyItems : buyUnits;
  const getIdsIntersect = comparesPrices ? split.discountedItems : getUnits;
  const missing = getMissingSteps(deal, { buyIdsIntersect, getIdsIntersect }, bagIds);
  const hasBuySteps = missing.missingToBuy.length === 0;
  const hasGetSteps = missing.missingToGet.length === 0;
  const coversBag = !!isIncludesAll && split.splitBagItems.length > 0;

  return {
    isBuyIdsFulfilled: coversBag || (hasBuySteps && isPaidFor),
    isGetIdsFulfilled: coversBag || hasGetSteps || (comparesPrices && getUnits.length > 0),
    buyIdsIntersect,
    getIdsIntersect,
    isAllItemsAdded: hasBuySteps && hasGetSteps,
    isFulfilledPartially: hasBuySteps || hasGetSteps,
  };
}

function buySide(deal: Deal, bagIds: readonly string[]) {
  const { buyIds, buyCount, isIncludesAll } = deal.applicability ?? {};
  if (isIncludesAll) return { buyIdsIntersect: [], isBuyIdsFulfilled: bagIds.length > 0 };

  const needed = buyCount ?? 1;
  const bought = idsAmong(bagIds, productIdsOfSteps(buyIds));
  const buyIdsIntersect = bought.slice(0, buyCount ?? undefined);
  const purchases = repeatSteps(buyIds ?? [], buyCount).map(({ menuIds }) => getDiscountedIds(menuIds));
  const isBuyIdsFulfilled = needed >= 2 ? buyIdsFulFilledLevels(bought, purchases) : buyIdsIntersect.length >= needed;
  return { buyIdsIntersect, isBuyIdsFulfilled };
}

function hasGetSide({ applicability }: Deal, bagIds: readonly string[], getIdsIntersect: readonly string[]): boolean {
  const { buyIds, getIds, buyCount, getCount } = applicability ?? {};
  const buyList = [...new Set(productIdsOfSteps(buyIds))];
  const getList = productIdsOfSteps(getIds);
  const needed = getCount ?? 1;
  const dealSize = (buyCount ?? 1) + needed;

  if (dealSize >= 3 && isDeepEqual(buyList, getList)) return isIntersectBuyABGetCIds(getIdsIntersect, getList, needed);
  const repeatsBuyStep = buyIds?.some(({ menuIds }) => isDeepEqual(getDiscountedIds(menuIds), getList));
  if (dealSize >= 3 && getCount === 1 && repeatsBuyStep) {
    const bought = idsAmong(bagIds, buyList);
    return bought.length >= dealSize && idsAmong(bought, getList).length >= 2;
  }
  return getIdsIntersect.length >= needed;
}

function fulfillmentByIntersection(deal: Deal, bagIds: readonly string[]): DealFulfillment {
  const { buyIdsIntersect, isBuyIdsFulfilled } = buySide(deal, bagIds);
  const remaining = [...bagIds];
  for (const id of buyIdsIntersect.slice(0, deal.applicability?.buyCount ?? 1)) removeFirstOccurrence(id, remaining);
  const getIdsIntersect = idsAmong(remaining, productIdsOfSteps(deal.applicability?.getIds));
  const isGetIdsFulfilled = hasGetSide(deal, bagIds, getIdsIntersect);

  return {
    isBuyIdsFulfilled,
    isGetIdsFulfilled,
    buyIdsIntersect,
    getIdsIntersect,
    isAllItemsAdded: isGetIdsFulfilled && bagIds.length > (deal.applicability?.getCount ?? 1),
    isFulfilledPartially: buyIdsIntersect.length > 0 || getIdsIntersect.length > 0,
  };
}

/** Tells which parts of a buy-X-get-Y deal the bag fulfills. `bagIds` contains one product id for each unit. */
export function calculateBuyXGetYFulfillment(
  deal: Deal,
  bagIds: readonly string[] = [],
  products?: MenuProducts,
): DealFulfillment {
  const needsPrices = isBuyItemChosenByPrice(deal) && !deal.applicability?.isIncludesAll;
  return needsPrices || isBrandIn(BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE)
    ? fulfillmentByUnits(deal, bagIds, products)
    : fulfillmentByIntersection(deal, bagIds);
}

/** Tells whether the bag contains enough products for a deal such as "Two for $5". */
export function calculateBuyXAndYFulfillment({ applicability }: Deal, bagIds: readonly string[] = []): DealFulfillment {
  const eligible = idsAmong(bagIds, getDiscountedIds(applicability?.eligibleIds));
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
  const { isIncludesAll, buyIds } = deal.applicability ?? {};
  const done = dealFulfillmentOf(deal, bagIds, products);
  const namesNothingToBuy = BUY_X_GET_Y_DEAL_TYPES.includes(deal.type) && !buyIds?.length;
  return !!isIncludesAll || (done.isGetIdsFulfilled && (done.isBuyIdsFulfilled || namesNothingToBuy));
}
