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

/** Requests shouldn't contain the `metadata` of a combo's items, nor, for most brands, `categoryValidity`. */
const prepared = ({ categoryValidity, ...line }: BagLine): BagLine => ({
  ...line,
  ...(categoryValidity && isBrandIn(BRANDS_REQUIRED_CATEGORY_VALIDITY) && { categoryValidity }),
  ...(line.childItems && { childItems: line.childItems.map(({ metadata: _, ...child }) => child) }),
});

const unitsOf = (lines: readonly BagLine[]) => sumOf(lines, ({ quantity }) => quantity);

/** Includes lines that the customer has removed, but can still bring back. `validBagItems` doesn't. */
export const items = derive([itemsWithValidity], (lines) => lines.map(prepared));

/** False if the bag only has unavailable lines, or removed lines that the customer can bring back. */
export const isEmpty = (state: RootState) => items(state).length === 0 && unavailableItems(state).length === 0;

/** Without lines that the customer has removed. Despite the name, a line's dish may be unavailable. */
export const validBagItems = derive([items, itemIdsToRemove], (lines, marked) =>
  marked.length > 0 ? lines.filter(({ lineItemId }) => !marked.includes(lineItemId)) : lines,
);

/** The customer may first have to change some choices. Deals are calculated from these lines. */
export const orderableItems = derive([validBagItems, coreSelect.menu.products], (lines, products) =>
  isEmptyRecord(products) ? lines : lines.filter((line) => isDishOrderable(line, products)),
);

/** Condiments don't count, and neither do removed dishes that the customer can still bring back. */
export const hasNoDish = (state: RootState) =>
  coreSelect.bag.itemsWithoutCondiments(state).every(({ lineItemId }) => itemIdsToRemove(state).includes(lineItemId));

/** The customer has removed these lines, but can still bring them back. */
export const itemsMarkedForRemoval = derive([items, itemIdsToRemove], (lines, marked) =>
  lines.filter(({ lineItemId }) => marked.includes(lineItemId)),
);

/** Unused. @public */
export const itemsCount = derive([items], unitsOf);

/** For the badge of the bag's tab. Doesn't count lines that the customer has removed. */
export const badgeCount = derive([validBagItems], unitsOf);

/** The product ids of dishes and combo items that can be ordered. Two burgers are `['burger', 'burger']`. */
export const flatValidBagItems = derive([orderableItems], flattenBagItems);

/** Like `flatValidBagItems`, but without the items inside combos. */
export const flatValidBagItemsWithoutChildItems = derive([orderableItems], (lines) =>
  flattenBagItems(lines.map(({ productId, quantity }) => ({ productId, quantity }))),
);

export const childProductsByLineItem = memoizeByArguments(
  (id?: number) => (state) => items(state).find(({ lineItemId }) => lineItemId === id)?.childItems,
);

/** By product id. Counts removed lines that the customer can bring back, but not the items inside combos. */
export const itemCountByProductIdMap = derive([items], (lines) => {
  const counts: Record<string, number> = {};
  for (const { productId, quantity } of lines) counts[productId] = (counts[productId] ?? 0) + (quantity ?? 0);
  return counts;
});

/** Includes the product's other sizes. With one small and two large colas, both sizes have 3. */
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

/** The product's first line, if the customer has removed this line, but can still bring it back. */
export const lineItemIdToRemoveByProductId = memoizeByArguments((productId?: string) => (state) => {
  const firstLine = items(state).find((line) => line.productId === productId);
  return itemIdsToRemove(state).find((id) => id === firstLine?.lineItemId);
});

/** All condiments count together, because they share one limit. */
export const condimentQuantity = (state: RootState) =>
  sumOf(coreSelect.bag.condiments(state), ({ quantity }) => quantity);
