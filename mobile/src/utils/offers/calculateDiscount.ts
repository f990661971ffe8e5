import {
  type AppliedOffer,
  type BagDiscount,
  type BagLine,
  type DiscountLine,
  isEmptyRecord,
  type MenuProducts,
  type OfferApplicability,
  type OfferKind,
  PriceType,
  sumOf,
} from '@corvane/core';
import { flattenBagItems } from '../bag/lineContents';
import { selectDiscountedBagItems } from './bagUnits';
import { calculateBuyXGetYFulfillment } from './dealFulfillment';
import { getDiscountedIds, productIdsOfSteps } from './dealSteps';
import { dealUnitPrice } from './dealUnitPrice';
import { groupSplitItems, itemIdExtractor, quantityExtractor, transformItemAfterCheck } from './discountLines';
import { BUY_X, BUY_X_GET_Y } from './offerKinds';
import { splitItemsByFulfillment } from './splitItemsByFulfillment';

type Bag = {
  appliedDiscount?: AppliedOffer | null;
  /** Without sold-out lines, in the format of `convertToDiscountBagItems`. Equal lines are merged. */
  allBagItems: readonly DiscountLine[];
  products?: MenuProducts;
  subTotal: string;
  /** The ids of lines that `allBagItems` leaves out. The other lines get new ids, which must differ from these. */
  reservedIds?: readonly number[];
  autoDiscounts?: readonly Pick<AppliedOffer, 'type' | 'applicability'>[];
  /** If true, percentage deals round the price down to whole cents. */
  locationDiscountDown?: boolean;
};

type Terms = { type?: OfferKind } & Pick<OfferApplicability, 'buyCount' | 'price' | 'percent'>;
type Roles = { discountedProductsIds?: readonly string[]; affectedProductIds?: readonly string[] };

/** Only contains `bagItems` if the applied offer gives no discount. */
export type CalculatedDiscount = BagDiscount & { bagItems: BagLine[] };

const menuPriceOf = ({ productId }: DiscountLine, { products }: Bag) => products?.[productId]?.defaultPrice;

function dealPriceOf(line: DiscountLine, terms: Terms, bag: Bag): number {
  const price = dealUnitPrice({
    regularPrice: menuPriceOf(line, bag) ?? 0,
    offerType: terms.type,
    buyCount: terms.buyCount ?? 1,
    priceDiscount: terms.price,
    percentDiscount: terms.percent,
    locationDiscountDown: bag.locationDiscountDown,
  });
  return Math.max(0, price);
}

/** Each discount takes the cheapest units first. No unit gets two discounts. */
function applyAutoDiscounts(units: readonly DiscountLine[], bag: Bag) {
  let free = units.map((item) => ({ item, lineId: item.lineItemId }));
  const discounted: DiscountLine[] = [];

  for (const { type, applicability } of bag.autoDiscounts ?? []) {
    // For buy-X-get-Y deals, this loop would have to check whether the bag contains X. `BUY_X` has all other types.
    if (!BUY_X.includes(type)) continue;
    const eligibleIds = getDiscountedIds(applicability?.eligibleIds);
    const pool = selectDiscountedBagItems(
      free,
      (line: DiscountLine) => menuPriceOf(line, bag),
      itemIdExtractor,
      eligibleIds,
    );
    const taken = new Set(pool.slice(0, applicability?.maxRecurrence || undefined));
    for (const { item } of taken) {
      const price = dealPriceOf(item, { ...applicability, type }, bag);
      discounted.push({ ...item, price, priceType: PriceType.HAPPY_HOUR });
    }
    free = free.filter((unit) => !taken.has(unit));
  }
  // A line has only one price, so keep units with different prices apart.
  return { autoLines: groupSplitItems(discounted, ({ price }) => price), rest: free.map(({ item }) => item) };
}

// `toFixed` returns "-0.00" for a tiny negative rounding error.
const toPriceText = (amount: number) => amount.toFixed(2).replace(/^-(?=0\.00$)/, '');

/** In other files, call `calculateBagDiscountHelper`, which first checks whether the bag fulfills the offer. */
export function calculateDiscount(bag: Bag & Terms & Roles): CalculatedDiscount {
  const { splitBagItems, discountedItems } = splitItemsByFulfillment<DiscountLine>({
    ...bag,
    priceExtractor: (line) => menuPriceOf(line, bag),
    itemIdExtractor,
    quantityExtractor,
    transformItemsAfterSplit: ({ priceType: _, ...line }) => ({ ...line, quantity: 1 }),
    transformItemAfterCheck,
  });
  const offerLines = groupSplitItems(discountedItems);
  const offerUnitIds = new Set(discountedItems.map(({ lineItemId }) => lineItemId));
  const otherUnits = splitBagItems.filter(({ lineItemId }) => !offerUnitIds.has(lineItemId));
  const { autoLines, rest } = applyAutoDiscounts(otherUnits, bag);

  const atMenuPrice = (line: DiscountLine) => ({ ...line, price: menuPriceOf(line, bag) ?? line.price });
  const bagItems = [...offerLines.map(atMenuPrice), ...autoLines, ...groupSplitItems(rest).map(atMenuPrice)].map(
    ({ menuId: _, ...line }) => line,
  );
  const { appliedDiscount, subTotal } = bag;
  if (!appliedDiscount || offerLines.length === 0) return { bagItems };

  const items = offerLines.map((line) => ({
    ...line,
    price: dealPriceOf(line, bag, bag),
    discountableQuantity: line.quantity,
    offers: [appliedDiscount],
  }));
  const savingOf = (line: DiscountLine) => ((menuPriceOf(line, bag) ?? line.price) - line.price) * line.quantity;
  const saving = sumOf([...autoLines, ...items], savingOf);
  return { discountedPrice: toPriceText(Number(subTotal) - saving), items, bagItems, subTotal };
}

const countUnits = (lines: readonly DiscountLine[], productIds: readonly string[]) =>
  sumOf(lines, ({ productId, quantity }) => (productIds.length === 0 || productIds.includes(productId) ? quantity : 0));

/** Returns the bag's lines, and the discounted total if the applied offer gives a discount. */
export function calculateBagDiscountHelper(bag: Bag): CalculatedDiscount {
  const offer = bag.appliedDiscount;
  if (!offer || isEmptyRecord(offer)) return calculateDiscount(bag);

  const { eligibleIds, buyIds, getIds, buyCount, price, percent } = offer.applicability ?? {};
  const deal = { ...bag, type: offer.type, buyCount, price, percent };
  if (BUY_X.includes(offer.type)) {
    const discountedProductsIds = getDiscountedIds(eligibleIds);
    // A deal such as "Two for $5" doesn't apply to a single item.
    const hasEnough = countUnits(bag.allBagItems, discountedProductsIds) >= (buyCount ?? 1);
    return calculateDiscount(hasEnough ? { ...deal, discountedProductsIds } : bag);
  }
  if (!BUY_X_GET_Y.includes(offer.type)) return { bagItems: [...bag.allBagItems] };

  const { isAllItemsAdded } = calculateBuyXGetYFulfillment(offer, flattenBagItems(bag.allBagItems), bag.products);
  if (!isAllItemsAdded) return calculateDiscount(bag);
  return calculateDiscount({
    ...deal,
    discountedProductsIds: productIdsOfSteps(getIds),
    affectedProductIds: productIdsOfSteps(buyIds),
  });
}
