import { EProductTagValues } from '../../domain/enums/menu';
import type { MenuProduct } from '../../domain/records/menu';
import { isItemACondiment } from '../../rules/bag/condiments';
import type { RootState } from '../../store/RootState';
import { derive, memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';
import { products } from '../menu';

/** Unused. */
export const appState = (state: RootState) => state;
export const data = (state: RootState) => state.bag;

/** Includes lines that are unavailable or marked for removal. */
export const itemsWithValidity = (state: RootState) => data(state).items ?? NO_ITEMS;
/** Always empty, because all brands keep their unavailable lines in `items`. */
export const unavailableItems = (state: RootState) => data(state).unavailableItems ?? NO_ITEMS;
/** Always empty, like `unavailableItems`. */
export const unavailableBagProducts = (state: RootState) => data(state).unavailableBagProducts;
/** The bag keeps these lines at first, so that customers can undo the removal. */
export const itemIdsToRemove = (state: RootState) => data(state).itemsIdsToRemove;
export const removedItemsCount = (state: RootState) => itemIdsToRemove(state)?.length ?? 0;
/** Unused. */
export const shouldSort = (state: RootState) => data(state).shouldSort ?? false;

/** Always an empty record, because `unavailableBagProducts` is empty. */
export const byId = memoizeByArguments(
  (productId?: string) =>
    (state): Partial<MenuProduct> =>
      unavailableBagProducts(state)?.[productId ?? ''] ?? NO_FIELDS,
);

/** Always `undefined`, because `unavailableItems` is empty. */
export const unavailableItemByLineItemId = memoizeByArguments(
  (id?: number) => (state) => unavailableItems(state).find(({ lineItemId }) => lineItemId === id),
);

export const condiments = derive([itemsWithValidity, products], (lines, menu) =>
  lines.filter((line) => isItemACondiment(line, menu)),
);

export const itemsWithoutCondiments = derive([itemsWithValidity, products], (lines, menu) =>
  lines.filter((line) => !isItemACondiment(line, menu)),
);

/** The number of units, by product id. */
export const condimentsCount = derive([condiments], (lines) => {
  const counts: Record<string, number> = {};
  for (const { productId, quantity } of lines) counts[productId] = (counts[productId] ?? 0) + quantity;
  return counts;
});

/** The drink carriers (trays for cups) on the menu, which `Nobix` leaves out of the bag's main list. */
export const notVisibleBagItemsIds = derive([products], (menu) => {
  const carriers = Object.values(menu).filter(({ tags }) => tags?.PRODUCT === EProductTagValues.DRINK_CARRIER);
  return Object.fromEntries(carriers.map(({ id }) => [id, id]));
});
