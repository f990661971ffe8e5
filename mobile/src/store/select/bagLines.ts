import {
  type BagLine,
  coreSelect,
  derive,
  isEmptyRecord,
  memoizeByArguments,
  type RootState,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_REQUIRED_CATEGORY_VALIDITY } from '../../config/features/bag';
import { isDishOrderable } from '../../utils/bag/lineAvailability';
import { flattenBagItems } from '../../utils/bag/lineContents';

const { itemsWithValidity, itemIdsToRemove, unavailableItems } = coreSelect.bag;

const prepared = ({ categoryValidity, ...line }: BagLine): BagLine => ({
  ...line,
  ...(categoryValidity && isBrandIn(BRANDS_REQUIRED_CATEGORY_VALIDITY) && { categoryValidity }),
  ...(line.childItems && { childItems: line.childItems.map(({ metadata: _, ...child }) => child) }),
});

const unitsOf = (lines: readonly BagLine[]) => sumOf(lines, ({ quantity }) => quantity);

/**
 * The bag's lines, without some fields that aren't sent to the back end. Includes lines that are marked for removal:
 * the customer has removed them, but can still undo that.
 */
export const items = derive([itemsWithValidity], (lines) => lines.map(prepared));

/** True if the bag has no lines at all, not even lines that are unavailable or marked for removal. */
export const isEmpty = (state: RootState) => items(state).length === 0 && unavailableItems(state).length === 0;

/** The lines that aren't marked for removal. Some of them may be unavailable. */
export const validBagItems = derive([items, itemIdsToRemove], (lines, marked) =>
  marked.length > 0 ? lines.filter(({ lineItemId }) => !marked.includes(lineItemId)) : lines,
);

/**
 * The lines whose dishes can be ordered, some of them only after the customer has changed their choices. Deals and
 * discounts are calculated from these lines.
 */
export const orderableItems = derive([validBagItems, coreSelect.menu.products], (lines, products) =>
  isEmptyRecord(products) ? lines : lines.filter((line) => isDishOrderable(line, products)),
);

/** True if the bag contains nothing but condiments and lines that are marked for removal. */
export const hasNoDish = (state: RootState) =>
  coreSelect.bag.itemsWithoutCondiments(state).every(({ lineItemId }) => itemIdsToRemove(state).includes(lineItemId));

/** The lines that the customer has removed, but can still bring back. */
export const itemsMarkedForRemoval = derive([items, itemIdsToRemove], (lines, marked) =>
  lines.filter(({ lineItemId }) => marked.includes(lineItemId)),
);

/** The total quantity of all lines, including those that are marked for removal. Only tests use this. @public */
export const itemsCount = derive([items], unitsOf);

/** The number on the badge of the bag's tab. Doesn't count lines that are marked for removal. */
export const badgeCount = derive([validBagItems], unitsOf);

/**
 * The product ids of everything in the bag that can be ordered, including the items of combos. An id is repeated for
 * each unit: two burgers are `['burger', 'burger']`.
 */
export const flatValidBagItems = derive([orderableItems], flattenBagItems);

/** Like `flatValidBagItems`, but without the items of combos. */
export const flatValidBagItemsWithoutChildItems = derive([orderableItems], (lines) =>
  flattenBagItems(lines.map(({ productId, quantity }) => ({ productId, quantity }))),
);

/** The chosen items of the combo with this line id. */
export const childProductsByLineItem = memoizeByArguments(
  (id?: number) => (state) => items(state).find(({ lineItemId }) => lineItemId === id)?.childItems,
);

/**
 * The quantity of each product in the bag, by product id. Lines that are marked for removal are counted, but the items
 * of combos aren't.
 */
export const itemCountByProductIdMap = derive([items], (lines) => {
  const counts: Record<string, number> = {};
  for (const { productId, quantity } of lines) counts[productId] = (counts[productId] ?? 0) + (quantity ?? 0);
  return counts;
});

/**
 * The quantity of each product in the bag, together with its other sizes and variants. With one small and two large
 * colas in the bag, both have the quantity 3.
 */
export const combinedRelatedProductsCountMap = derive(
  [itemCountByProductIdMap, coreSelect.menu.products],
  (counts, products) => {
    const combined: Record<string, number> = {};
    for (const productId of Object.keys(counts)) {
      const related = products[productId]?.relatedProducts ?? products[productId]?.optionProducts ?? [];
      const family = [...new Set([productId, ...related])].filter((id) => combined[id] === undefined);
      const total = sumOf(family, (id) => counts[id]);
      for (const id of family) combined[id] = total;
    }
    return combined;
  },
);

/** Returns the id of the product's first line in the bag, but only if that line is marked for removal. */
export const lineItemIdToRemoveByProductId = memoizeByArguments((productId?: string) => (state) => {
  const firstLine = items(state).find((line) => line.productId === productId);
  return itemIdsToRemove(state).find((id) => id === firstLine?.lineItemId);
});

/** The quantity of all condiments together, because they share one limit. */
export const condimentQuantity = (state: RootState) =>
  sumOf(coreSelect.bag.condiments(state), ({ quantity }) => quantity);
