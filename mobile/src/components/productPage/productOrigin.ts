import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { FAVORITE_ITEMS_CATEGORY_NAME, FAVORITES_CATEGORY_ID } from '../../config/constants/menu';

// A product page's `from` parameter is the name of the list that opened it. Only the empty bag's favourites name two.

export const EMPTY_BAG_FAVORITES = `${ERouteNames.EMPTY_BAG},${FAVORITES_CATEGORY_ID}`;

export const isFromFavorites = (from = ''): boolean =>
  from.includes(FAVORITES_CATEGORY_ID) || from.includes(FAVORITE_ITEMS_CATEGORY_NAME);

export const isFromEmptyBagFavorites = (from = ''): boolean =>
  isFromFavorites(from) && from.includes(ERouteNames.EMPTY_BAG);

/** The name of the list that a bag line keeps as its origin. */
export const listNameOf = (from?: string) => (isFromEmptyBagFavorites(from) ? FAVORITE_ITEMS_CATEGORY_NAME : from);
