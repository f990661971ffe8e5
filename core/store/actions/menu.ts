import { createAction } from '@reduxjs/toolkit';
import type { MenuProducts } from '../../domain/records/menu';

export const setMenuProducts = createAction<MenuProducts>('menu/setProducts');
export const clearLoaded = createAction('menu/clearLoaded');
export const initializeScheduler = createAction<{ locationId: string }>('menu/initializeScheduler');
export const setNewMenuUnavailableProducts = createAction<{
  products: MenuProducts;
  unavailableProductsOverride?: MenuProducts;
}>('menu/setUnavailableProducts');
export const getUnavailableMenuItemsAction = createAction<{ storeId: string }>('menu/getUnavailableMenuProducts');
export const refreshMenuSuccess = createAction<string>('menu/refreshSuccess');
export const refreshMenuFailure = createAction<{ msg: string; error?: unknown }>('menu/refreshFailure');
export const refreshMenuCancel = createAction<{ msg: string }>('menu/refreshCancel');
