import { EProductTagValues } from '../../domain/enums/menu';
import type { MenuProduct } from '../../domain/records/menu';
import { isItemACondiment } from '../../rules/bag/condiments';
import type { RootState } from '../../store/RootState';
import { derive, memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';
import { products } from '../menu';

/**
 * Returns the whole Redux state, not React Native's `AppState`. Unused in the app, but a part of this package's
 * interface.
 */
export const appState = (state: RootState) => state;
/** The whole `bag` slice. To get only the lines, use `itemsWithValidity`. */
export const data = (state: RootState) => state.bag;

/**
 * All lines of the bag, even if unavailable or marked for removal. A line can contain its serving hours
 * (`categoryValidity`).
 */
export const itemsWithValidity = (state: RootState) => data(state).items ?? NO_ITEMS;
/**
 * A separate list for unavailable lines. Always empty at present, because all brands keep their unavailable lines in
 * `items`.
 */
export const unavailableItems = (state: RootState) => data(state).unavailableItems ?? NO_ITEMS;
/**
 * Copies of the products in `unavailableItems`, because the menu may no longer contain them. Always empty at present,
 * like `unavailableItems`.
 */
export const unavailableBagProducts = (state: RootState) => data(state).unavailableBagProducts;
/**
 * The ids of the lines that are marked for removal. The bag keeps these lines at first, so that customers can undo the
 * removal.
 */
export const itemIdsToRemove = (state: RootState) => data(state).itemsIdsToRemove;
export const removedItemsCount = (state: RootState) => itemIdsToRemove(state)?.length ?? 0;
/** Unused in the app, but a part of the public API (`coreSelect`). */
export const shouldSort = (state: RootState) => data(state).shouldSort ?? false;

/**
 * Selects the product with this id from `unavailableBagProducts`, not a line of the bag. At present, always an empty
 * record.
 */
export const byId = memoizeByArguments(
  (productId?: string) =>
    (state): Partial<MenuProduct> =>
      unavailableBagProducts(state)?.[productId ?? ''] ?? NO_FIELDS,
);

/** Selects the line with this id from `unavailableItems`. Always `undefined` at present, because this list is empty. */
export const unavailableItemByLineItemId = memoizeByArguments(
  (id?: number) => (state) => unavailableItems(state).find(({ lineItemId }) => lineItemId === id),
);

/** The bag's lines that are condiments, such as ketchup. */
export const condiments = derive([itemsWithValidity, products], (lines, menu) =>
  lines.filter((line) => isItemACondiment(line, menu)),
);

/** The bag's lines that aren't condiments, such as dishes and drinks. */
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
 * The product ids of all drink carriers (trays for cups) on the menu, as keys and as values. `Nobix` leaves these
 * products out of the bag's main list.
 */
export const notVisibleBagItemsIds = derive([products], (menu) => {
  const carriers = Object.values(menu).filter(({ tags }) => tags?.PRODUCT === EProductTagValues.DRINK_CARRIER);
  return Object.fromEntries(carriers.map(({ id }) => [id, id]));
});
