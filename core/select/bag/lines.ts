import { EProductTagValues } from '../../domain/enums/menu';
import type { MenuProduct } from '../../domain/records/menu';
import { isItemACondiment } from '../../rules/bag/condiments';
import type { RootState } from '../../store/RootState';
import { derive, memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';
import { products } from '../menu';

/** The whole state. */
export const appState = (state: RootState) => state;
/** The whole slice `bag`. */
export const data = (state: RootState) => state.bag;

/** The lines of the bag, including those that are marked for removal. */
export const itemsWithValidity = (state: RootState) => data(state).items ?? NO_ITEMS;
/**
 * Unavailable lines, for brands whose bag lists them separately. At present, no brand does so: all unavailable lines
 * are in `items`.
 */
export const unavailableItems = (state: RootState) => data(state).unavailableItems ?? NO_ITEMS;
/** The products of the `unavailableItems`, by product id. The menu may not have them any more. */
export const unavailableBagProducts = (state: RootState) => data(state).unavailableBagProducts;
/** The ids of the lines that are marked for removal. */
export const itemIdsToRemove = (state: RootState) => data(state).itemsIdsToRemove;
/** The number of lines that are marked for removal. */
export const removedItemsCount = (state: RootState) => itemIdsToRemove(state)?.length ?? 0;
/** The app never reads this flag. */
export const shouldSort = (state: RootState) => data(state).shouldSort ?? false;

/** Selects a product of `unavailableBagProducts` by its id. */
export const byId = memoizeByArguments(
  (productId?: string) =>
    (state): Partial<MenuProduct> =>
      unavailableBagProducts(state)?.[productId ?? ''] ?? NO_FIELDS,
);

/** Selects a line of `unavailableItems` by its `lineItemId`. */
export const unavailableItemByLineItemId = memoizeByArguments(
  (id?: number) => (state) => unavailableItems(state).find(({ lineItemId }) => lineItemId === id),
);

/** The bag's lines that are condiments, such as ketchup. */
export const condiments = derive([itemsWithValidity, products], (lines, menu) =>
  lines.filter((line) => isItemACondiment(line, menu)),
);

/** The bag's lines that aren't condiments, such as burgers and drinks. */
export const itemsWithoutCondiments = derive([itemsWithValidity, products], (lines, menu) =>
  lines.filter((line) => !isItemACondiment(line, menu)),
);

/** The number of units of each condiment in the bag, by product id. */
export const condimentsCount = derive([condiments], (lines) => {
  const counts: Record<string, number> = {};
  for (const { productId, quantity } of lines) counts[productId] = (counts[productId] ?? 0) + quantity;
  return counts;
});

/**
 * The product ids of drink carriers (trays for several cups). They are ordered like other products, but the bag's list
 * of dishes leaves them out.
 */
export const notVisibleBagItemsIds = derive([products], (menu) => {
  const carriers = Object.values(menu).filter(({ tags }) => tags?.PRODUCT === EProductTagValues.DRINK_CARRIER);
  return Object.fromEntries(carriers.map(({ id }) => [id, id]));
});
