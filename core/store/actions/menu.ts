import { createAction } from '@reduxjs/toolkit';
import type { MenuImages, MenuProducts } from '../../domain/records/menu';

/** Replaces all products, so pass the unchanged ones, too. */
export const setMenuProducts = createAction<MenuProducts>('menu/setProducts');
/** For images that have loaded later than their menu. */
export const addMenuImages = createAction<MenuImages>('menu/addImages');
/** Makes `refreshMenu` load the menu again. Meanwhile, the app still uses the old menu. */
export const clearLoaded = createAction('menu/clearLoaded');
/** Polls the menu and the sold-out products, as soon as the setting `disableUnavailableMenuService` is `false`. */
export const initializeScheduler = createAction<{ locationId: string }>('menu/initializeScheduler');
/** Updates the prices in the bag when the menu changes. Doesn't change the menu itself. */
export const setNewMenuUnavailableProducts = createAction<{
  /** All products of the menu, not only the unavailable ones. */
  products: MenuProducts;
  unavailableProductsOverride?: MenuProducts;
}>('menu/setUnavailableProducts');
/** Polls the sold-out products, but not the menu. To poll both, dispatch `initializeScheduler`. */
export const getUnavailableMenuItemsAction = createAction<{ storeId: string }>('menu/getUnavailableMenuProducts');
/** The payload is a message for developers. */
export const refreshMenuSuccess = createAction<string>('menu/refreshSuccess');
export const refreshMenuFailure = createAction<{ msg: string; error?: unknown }>('menu/refreshFailure');
/** Doesn't cancel a refresh. Reports that it brought no new menu, for example because the old menu is up to date. */
export const refreshMenuCancel = createAction<{ msg: string }>('menu/refreshCancel');
