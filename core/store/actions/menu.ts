import { createAction } from '@reduxjs/toolkit';
import type { MenuImages, MenuProducts } from '../../domain/records/menu';

/** Replaces all products of the stored menu. To change only some products, pass the others, too. */
export const setMenuProducts = createAction<MenuProducts>('menu/setProducts');
/** Adds images that have loaded later than their menu. */
export const addMenuImages = createAction<MenuImages>('menu/addImages');
/** Marks the stored menu as stale, so that `refreshMenu` loads it again. Meanwhile, the app still uses the old menu. */
export const clearLoaded = createAction('menu/clearLoaded');
/**
 * Starts to poll the selected restaurant's menu and sold-out products. Waits until the configuration sets
 * `disableUnavailableMenuService` to `false`.
 */
export const initializeScheduler = createAction<{ locationId: string }>('menu/initializeScheduler');
/** Updates the prices in the bag. Dispatched when the menu changes, but doesn't change the menu itself. */
export const setNewMenuUnavailableProducts = createAction<{
  /** All products of the menu, not only the unavailable ones. */
  products: MenuProducts;
  unavailableProductsOverride?: MenuProducts;
}>('menu/setUnavailableProducts');
/**
 * Starts to poll the restaurant's sold-out products, but not the menu. To poll both, dispatch `initializeScheduler`
 * instead.
 */
export const getUnavailableMenuItemsAction = createAction<{ storeId: string }>('menu/getUnavailableMenuProducts');
/** Dispatched after a refresh has loaded the menu. The payload is a message for developers. */
export const refreshMenuSuccess = createAction<string>('menu/refreshSuccess');
export const refreshMenuFailure = createAction<{ msg: string; error?: unknown }>('menu/refreshFailure');
/**
 * Dispatched when a refresh has ended without a new menu, for example because the stored menu is up to date. Despite
 * the name, doesn't cancel a refresh.
 */
export const refreshMenuCancel = createAction<{ msg: string }>('menu/refreshCancel');
