import { createAction } from '@reduxjs/toolkit';
import type { MenuProducts } from '../../domain/records/menu';

export const setMenuProducts = createAction<MenuProducts>('menu/setProducts');
/** Marks the stored menu as stale. Its products stay until the new menu has arrived. */
export const clearLoaded = createAction('menu/clearLoaded');
/** Starts to poll the restaurant's menu and its sold-out products. */
export const initializeScheduler = createAction<{ locationId: string }>('menu/initializeScheduler');
/** Updates the prices and the availability of the bag's lines after the menu has changed. */
export const setNewMenuUnavailableProducts = createAction<{
  products: MenuProducts;
  unavailableProductsOverride?: MenuProducts;
}>('menu/setUnavailableProducts');
export const getUnavailableMenuItemsAction = createAction<{ storeId: string }>('menu/getUnavailableMenuProducts');
export const refreshMenuSuccess = createAction<string>('menu/refreshSuccess');
export const refreshMenuFailure = createAction<{ msg: string; error?: unknown }>('menu/refreshFailure');
/**
 * Dispatched if a refresh has loaded no new menu, because the stored one is up to date or another restaurant was
 * selected.
 */
export const refreshMenuCancel = createAction<{ msg: string }>('menu/refreshCancel');
