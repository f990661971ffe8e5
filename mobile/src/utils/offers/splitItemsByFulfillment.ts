import type { Offer, OfferKind } from '@corvane/core';
import { type BagUnit, selectDiscountedBagItems, splitOrderItems } from './bagUnits';
import { BUY_X, BUY_X_GET_Y } from './offerKinds';
import { type Pairing, pairUnits } from './pairUnits';

export type FulfillmentSplit<Item> = {
  /** Every unit, in the order of their ids. */
  splitBagItems: Item[];
  discountedItems: Item[];
  /** The units that pay for the discounted ones. */
  assignedBuyItems: Item[];
  /** Units of get products that are neither discounted nor used to pay for others. */
  unusedGetItems: Item[];
  /** Units of buy products that are neither discounted nor used to pay for others. */
  unassignedUnappliedBuyItems: Item[];
};

type SplitRequest<Item> = {
  appliedDiscount?: Pick<Offer, 'applicability'> | null;
  type?: OfferKind;
  allBagItems: readonly Item[];
  priceExtractor: (item: Item) => number | undefined;
  itemIdExtractor: (item: Item) => string;
  /** The ids of the get products. Without ids, every product is a get product. */
  discountedProductsIds?: readonly string[];
  /** The ids of the buy products. Without ids, every product is a buy product. */
  affectedProductIds?: readonly string[];
  quantityExtractor?: (item: Item) => number;
  transformItemsAfterSplit?: (item: Item) => Item;
  transformItemAfterCheck?: (unit: BagUnit<Item>) => Item;
  reservedIds?: readonly number[];
};

/** Splits the items into units, and decides which of them are discounted and which pay for others. */
export function splitItemsByFulfillment<Item>({
  appliedDiscount,
  type,
  allBagItems,
  priceExtractor,
  itemIdExtractor,
  discountedProductsIds,
  affectedProductIds,
  quantityExtractor = () => 1,
  transformItemsAfterSplit,
  transformItemAfterCheck = ({ item }) => item,
  reservedIds,
}: SplitRequest<Item>): FulfillmentSplit<Item> {
  const units = splitOrderItems(allBagItems, quantityExtractor, reservedIds, transformItemsAfterSplit).map((unit) => ({
    ...unit,
    price: priceExtractor(unit.item) ?? undefined,
  }));
  const getPool = selectDiscountedBagItems(units, priceExtractor, itemIdExtractor, discountedProductsIds);
  const buyPool = selectDiscountedBagItems(units, priceExtractor, itemIdExtractor, affectedProductIds);
  const applicability = appliedDiscount?.applicability;

  const assign = (): Pairing<BagUnit<Item>> => {
    if (BUY_X.includes(type)) return { gets: getPool.slice(0, applicability?.maxRecurrence || undefined), buys: [] };
    return BUY_X_GET_Y.includes(type) ? pairUnits(getPool, buyPool, applicability) : { gets: [], buys: [] };
  };
  const { gets, buys } = assign();
  const assigned = new Set([...gets, ...buys]);
  const itemsOf = (list: readonly BagUnit<Item>[]) => list.map((unit) => transformItemAfterCheck(unit));

  return {
    splitBagItems: itemsOf(units),
    discountedItems: itemsOf(gets),
    assignedBuyItems: itemsOf(buys),
    unusedGetItems: itemsOf(getPool.filter((unit) => !assigned.has(unit))),
    unassignedUnappliedBuyItems: itemsOf(buyPool.filter((unit) => !assigned.has(unit))),
  };
}
