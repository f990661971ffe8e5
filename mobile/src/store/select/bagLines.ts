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

/** The lines from which every request starts, those marked for removal included. */
export const items = derive([itemsWithValidity], (lines) => lines.map(prepared));

/** Lines that are marked for removal still count. */
export const isEmpty = (state: RootState) => items(state).length === 0 && unavailableItems(state).length === 0;

export const validBagItems = derive([items, itemIdsToRemove], (lines, marked) =>
  marked.length > 0 ? lines.filter(({ lineItemId }) => !marked.includes(lineItemId)) : lines,
);

/**
 * Those that can be ordered, if only after a change. Deals are judged, and discounts asked for, by these: checkout waits until
 * the others are removed.
 */
export const orderableItems = derive([validBagItems, coreSelect.menu.products], (lines, products) =>
  isEmptyRecord(products) ? lines : lines.filter((line) => isDishOrderable(line, products)),
);

/** True when the bag is as good as empty: it holds only condiments and lines marked for removal. */
export const hasNoDish = (state: RootState) =>
  coreSelect.bag.itemsWithoutCondiments(state).every(({ lineItemId }) => itemIdsToRemove(state).includes(lineItemId));

export const itemsMarkedForRemoval = derive([items, itemIdsToRemove], (lines, marked) =>
  lines.filter(({ lineItemId }) => marked.includes(lineItemId)),
);

/** @public */
export const itemsCount = derive([items], unitsOf);
export const badgeCount = derive([validBagItems], unitsOf);

/** One product id per unit that can be ordered. */
export const flatValidBagItems = derive([orderableItems], flattenBagItems);
export const flatValidBagItemsWithoutChildItems = derive([orderableItems], (lines) =>
  flattenBagItems(lines.map(({ productId, quantity }) => ({ productId, quantity }))),
);

export const childProductsByLineItem = memoizeByArguments(
  (id?: number) => (state) => items(state).find(({ lineItemId }) => lineItemId === id)?.childItems,
);

export const itemCountByProductIdMap = derive([items], (lines) => {
  const counts: Record<string, number> = {};
  for (const { productId, quantity } of lines) counts[productId] = (counts[productId] ?? 0) + (quantity ?? 0);
  return counts;
});

/** All sizes or variants of a product share one count. */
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

/** The id of the product's first line, when that line is marked for removal. */
export const lineItemIdToRemoveByProductId = memoizeByArguments((productId?: string) => (state) => {
  const firstLine = items(state).find((line) => line.productId === productId);
  return itemIdsToRemove(state).find((id) => id === firstLine?.lineItemId);
});

/** The units of all condiments, which share one limit. */
export const condimentQuantity = (state: RootState) =>
  sumOf(coreSelect.bag.condiments(state), ({ quantity }) => quantity);
