import { createAction } from '@reduxjs/toolkit';
import type { RemoveFavoriteResponse, SaveFavoriteResponse } from '../../domain/records/favorites';

// Each constant is the `type` of an action below.
export const SAVE_FAVORITE_ITEM = 'saveFavoriteItem';
export const REMOVE_FAVORITE_ITEM = 'removeFavoriteItem';
export const CLEAR_FAVOURITE_ITEMS = 'clearFavoriteItems';

/**
 * Dispatched after the back end has saved a favorite dish. At present, nothing reacts to this action. To save a dish,
 * use `useManageFavoriteItem`.
 */
export const saveToFavoriteItemAction = createAction<SaveFavoriteResponse>(SAVE_FAVORITE_ITEM);
/**
 * Dispatched after the back end has removed a favorite dish. At present, nothing reacts to this action. To remove a
 * dish, use `useManageFavoriteItem`.
 */
export const removeFromFavoriteItemAction = createAction<RemoveFavoriteResponse>(REMOVE_FAVORITE_ITEM);
/** Clears the list of favorite dishes in the state, but not in the back end. */
export const clearFavoriteItems = createAction(CLEAR_FAVOURITE_ITEMS);
