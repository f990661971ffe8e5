import type { Offer, OfferKind } from '@corvane/core';
import { type BagUnit, selectDiscountedBagItems, splitOrderItems } from './bagUnits';
import { type DealUnit, EDealStepType, fillSteps } from './dealSteps';
import { BUY_X, BUY_X_GET_Y } from './offerKinds';

/**
 * The units in the bag, grouped by their role in a deal. "Fulfillment" means that the bag fulfills the deal, not pickup
 * or delivery.
 */
export type FulfillmentSplit<Item> = {
  /** All units in the bag, in the sequence of the bag's lines. */
  splitBagItems: Item[];
  discountedItems: Item[];
  /** The units in the bag whose purchase earns the discount on `discountedItems`. */
  assignedBuyItems: Item[];
  /** Units that the deal could discount, but doesn't use at all, not even as the required purchase. */
  unusedGetItems: Item[];
  /** Units whose purchase could earn the discount, but which the deal doesn't use at all. */
  unassignedUnappliedBuyItems: Item[];
};

type SplitRequest<Item> = {
  appliedDiscount?: Pick<Offer, 'applicability'> | null;
  type?: OfferKind;
  allBagItems: readonly Item[];
  priceExtractor: (item: Item) => number | undefined;
  itemIdExtractor: (item: Item) => string;
  /** The ids of the products that the deal can discount. Without ids, it can discount every product. */
  discountedProductsIds?: readonly string[];
  /** The ids of the products that the customer can buy to earn the discount. Without ids, every product counts. */
  affectedProductIds?: readonly string[];
  quantityExtractor?: (item: Item) => number;
  transformItemsAfterSplit?: (item: Item) => Item;
  transformItemAfterCheck?: (unit: BagUnit<Item>) => Item;
  reservedIds?: readonly number[];
};

/** Returns the units that a buy-X-get-Y deal discounts (`gets`), and those whose purchase earns this (`buys`). */
function pairUnits<Unit extends DealUnit>(deal: Pick<Offer, 'applicability'>, units: readonly Unit[]) {
  const limit = deal.applicability?.maxRecurrence || Infinity;
  const gets: Unit[] = [];
  const buys: Unit[] = [];
  let unused = units;
  while (gets.length < limit) {
    const steps = fillSteps(deal, unused);
    if (steps.some(({ unit }) => !unit)) break;
    for (const { type, unit } of steps) if (unit) (type === EDealStepType.GET ? gets : buys).push(unit);
    unused = unused.filter((unit) => !gets.includes(unit) && !buys.includes(unit));
  }
  return { gets, buys };
}

/**
 * Splits the bag into single units, grouped by how they fulfill a deal: as discounted items, as required purchases, or
 * not at all.
 */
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
    productId: itemIdExtractor(unit.item),
    price: priceExtractor(unit.item) ?? undefined,
  }));
  const getPool = selectDiscountedBagItems(units, priceExtractor, itemIdExtractor, discountedProductsIds);
  const buyPool = selectDiscountedBagItems(units, priceExtractor, itemIdExtractor, affectedProductIds);

  function assign() {
    const limit = appliedDiscount?.applicability?.maxRecurrence || undefined;
    if (BUY_X.includes(type)) return { gets: getPool.slice(0, limit), buys: [] };
    return appliedDiscount && BUY_X_GET_Y.includes(type) ? pairUnits(appliedDiscount, units) : { gets: [], buys: [] };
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
