import { createAction } from '@reduxjs/toolkit';
import type { RemoveFavoriteResponse, SaveFavoriteResponse } from '../../domain/records/favorites';

export const SAVE_FAVORITE_ITEM = 'saveFavoriteItem';
export const REMOVE_FAVORITE_ITEM = 'removeFavoriteItem';
export const CLEAR_FAVOURITE_ITEMS = 'clearFavoriteItems';

/** Only reports that a dish was saved. To save a dish, use `useManageFavoriteItem`. */
export const saveToFavoriteItemAction = createAction<SaveFavoriteResponse>(SAVE_FAVORITE_ITEM);
/** Only reports that a dish was removed. To remove a dish, use `useManageFavoriteItem`. */
export const removeFromFavoriteItemAction = createAction<RemoveFavoriteResponse>(REMOVE_FAVORITE_ITEM);
/** Doesn't change the list in the back end. */
export const clearFavoriteItems = createAction(CLEAR_FAVOURITE_ITEMS);
