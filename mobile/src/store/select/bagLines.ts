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

/**
 * Returns the line without the `metadata` of a combo's items, because requests shouldn't contain it. Most brands' lines
 * also lose the category's serving hours (`categoryValidity`).
 */
const prepared = ({ categoryValidity, ...line }: BagLine): BagLine => ({
  ...line,
  ...(categoryValidity && isBrandIn(BRANDS_REQUIRED_CATEGORY_VALIDITY) && { categoryValidity }),
  ...(line.childItems && { childItems: line.childItems.map(({ metadata: _, ...child }) => child) }),
});

const unitsOf = (lines: readonly BagLine[]) => sumOf(lines, ({ quantity }) => quantity);

/**
 * The bag's lines, including those that are marked for removal: the customer has removed them, but can still bring them
 * back.
 */
export const items = derive([itemsWithValidity], (lines) => lines.map(prepared));

/**
 * True if the bag has no lines. Unavailable lines count as lines, and so do removed lines that the customer can
 * restore.
 */
export const isEmpty = (state: RootState) => items(state).length === 0 && unavailableItems(state).length === 0;

/** The bag's lines, without those that the customer has removed. Despite the name, a line's dish may be unavailable. */
export const validBagItems = derive([items, itemIdsToRemove], (lines, marked) =>
  marked.length > 0 ? lines.filter(({ lineItemId }) => !marked.includes(lineItemId)) : lines,
);

/**
 * The lines whose dish can be ordered, even if the customer must first change some choices. Deals are calculated from
 * these lines.
 */
export const orderableItems = derive([validBagItems, coreSelect.menu.products], (lines, products) =>
  isEmptyRecord(products) ? lines : lines.filter((line) => isDishOrderable(line, products)),
);

/**
 * True if the bag contains no dish. Condiments don't count, and neither do removed dishes that the customer can still
 * restore.
 */
export const hasNoDish = (state: RootState) =>
  coreSelect.bag.itemsWithoutCondiments(state).every(({ lineItemId }) => itemIdsToRemove(state).includes(lineItemId));

/** The lines that the customer has removed, but can still bring back. */
export const itemsMarkedForRemoval = derive([items, itemIdsToRemove], (lines, marked) =>
  lines.filter(({ lineItemId }) => marked.includes(lineItemId)),
);

/** The total quantity of all lines. Unused in the app, but kept as a public part of `select.bag`. @public */
export const itemsCount = derive([items], unitsOf);

/** The number for the badge of the bag's tab. Doesn't count lines that the customer has removed. */
export const badgeCount = derive([validBagItems], unitsOf);

/** The product ids of all orderable ("valid") dishes and combo items. Two burgers are `['burger', 'burger']`. */
export const flatValidBagItems = derive([orderableItems], flattenBagItems);

/** The product ids of all orderable dishes, once for each unit, but without the items inside combos. */
export const flatValidBagItemsWithoutChildItems = derive([orderableItems], (lines) =>
  flattenBagItems(lines.map(({ productId, quantity }) => ({ productId, quantity }))),
);

/** The chosen items of the combo with this line id. */
export const childProductsByLineItem = memoizeByArguments(
  (id?: number) => (state) => items(state).find(({ lineItemId }) => lineItemId === id)?.childItems,
);

/**
 * The quantity of each product in the bag, by product id. Also counts removed lines that the customer can restore, but
 * not the items inside combos.
 */
export const itemCountByProductIdMap = derive([items], (lines) => {
  const counts: Record<string, number> = {};
  for (const { productId, quantity } of lines) counts[productId] = (counts[productId] ?? 0) + (quantity ?? 0);
  return counts;
});

/**
 * The quantity of each product in the bag, including its other sizes. With one small and two large colas, both sizes
 * have 3.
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

/** The id of the product's first bag line, if the customer has removed this line, but can still restore it. */
export const lineItemIdToRemoveByProductId = memoizeByArguments((productId?: string) => (state) => {
  const firstLine = items(state).find((line) => line.productId === productId);
  return itemIdsToRemove(state).find((id) => id === firstLine?.lineItemId);
});

/** The quantity of all condiments together, because they share one limit. */
export const condimentQuantity = (state: RootState) =>
  sumOf(coreSelect.bag.condiments(state), ({ quantity }) => quantity);
