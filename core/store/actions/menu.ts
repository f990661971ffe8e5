import { createAction } from '@reduxjs/toolkit';
import type { MenuProducts } from '../../domain/records/menu';

/** Replaces the products of the stored menu. */
export const setMenuProducts = createAction<MenuProducts>('menu/setProducts');
/** Marks the menu as stale, by clearing its `loadedAt`. The old products stay until the new menu has arrived. */
export const clearLoaded = createAction('menu/clearLoaded');
/** Starts to poll the selected restaurant's menu and sold-out products. */
export const initializeScheduler = createAction<{ locationId: string }>('menu/initializeScheduler');
/** After the menu has changed, updates the bag's prices and its list of unavailable lines. */
export const setNewMenuUnavailableProducts = createAction<{
  /** All products of the menu, not only the unavailable ones. */
  products: MenuProducts;
  unavailableProductsOverride?: MenuProducts;
}>('menu/setUnavailableProducts');
/** Starts to poll the list of the restaurant's sold-out products. */
export const getUnavailableMenuItemsAction = createAction<{ storeId: string }>('menu/getUnavailableMenuProducts');
/** Dispatched after a refresh has loaded the menu. The payload is a message for developers. */
export const refreshMenuSuccess = createAction<string>('menu/refreshSuccess');
export const refreshMenuFailure = createAction<{ msg: string; error?: unknown }>('menu/refreshFailure');
/**
 * Reports that a refresh has loaded no new menu. Doesn't cancel a refresh. Either the stored menu is up to date, or the
 * app loads another restaurant's menu instead.
 */
export const refreshMenuCancel = createAction<{ msg: string }>('menu/refreshCancel');
