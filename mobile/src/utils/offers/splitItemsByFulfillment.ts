import type { MenuProducts, Offer, OfferKind } from '@corvane/core';
import { type BagUnit, selectDiscountedBagItems, splitOrderItems } from './bagUnits';
import { pairUnits } from './dealSteps';
import { BUY_X, BUY_X_GET_Y } from './offerKinds';

/** "Fulfillment" means that the bag fulfills a deal, not pickup or delivery. */
export type FulfillmentSplit<Item> = {
  /** All units, in the order of the bag's lines. */
  splitBagItems: Item[];
  discountedItems: Item[];
  /** The purchase of these units earns the discount on `discountedItems`. */
  assignedBuyItems: Item[];
  /** The deal could discount these units, but doesn't use them at all. */
  unusedGetItems: Item[];
  /** The purchase of these units could earn the discount, but the deal doesn't use them at all. */
  unassignedUnappliedBuyItems: Item[];
};

type SplitRequest<Item> = {
  appliedDiscount?: Pick<Offer, 'applicability'> | null;
  type?: OfferKind;
  allBagItems: readonly Item[];
  priceExtractor: (item: Item) => number | undefined;
  itemIdExtractor: (item: Item) => string;
  /** The products that the deal can discount. Without ids, all products. */
  discountedProductsIds?: readonly string[];
  /** The products whose purchase earns the discount. Without ids, all products. */
  affectedProductIds?: readonly string[];
  quantityExtractor?: (item: Item) => number;
  transformItemsAfterSplit?: (item: Item) => Item;
  transformItemAfterCheck?: (unit: BagUnit<Item>) => Item;
  reservedIds?: readonly number[];
  products?: MenuProducts;
};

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
  products,
}: SplitRequest<Item>): FulfillmentSplit<Item> {
  const units = splitOrderItems(allBagItems, quantityExtractor, reservedIds, transformItemsAfterSplit).map((unit) => ({
    ...unit,
    productId: itemIdExtractor(unit.item),
    price: priceExtractor(unit.item) ?? undefined,
  }));
  const getPool = selectDiscountedBagItems(units, priceExtractor, itemIdExtractor, discountedProductsIds);
  const buyPool = selectDiscountedBagItems(units, priceExtractor, itemIdExtractor, affectedProductIds);

  function assign() {
    const limit = appliedDiscount?.applicability?.maxRecurrence || undefined;
    if (BUY_X.includes(type)) return { gets: getPool.slice(0, limit), buys: [] };
    return appliedDiscount && BUY_X_GET_Y.includes(type)
      ? pairUnits(appliedDiscount, units, products)
      : { gets: [], buys: [] };
  }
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
