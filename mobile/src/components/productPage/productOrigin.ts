import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { FAVORITE_ITEMS_CATEGORY_NAME, FAVORITES_CATEGORY_ID } from '../../config/constants/menu';

// A product page's `from` parameter is the name of the list that opened it. Only the empty bag's favourites name two.

export const EMPTY_BAG_FAVORITES = `${ERouteNames.EMPTY_BAG},${FAVORITES_CATEGORY_ID}`;

const PLACES_IN_THE_BAG: readonly (string | undefined)[] = [
  ERouteNames.SUGGESTED_SELL,
  ERouteNames.EMPTY_BAG,
  ERouteNames.BAG_LIST,
  EMPTY_BAG_FAVORITES,
];

/** An addition made from inside the bag needs no toast that says so. */
export const shouldHideToolTip = (origin?: string): boolean => PLACES_IN_THE_BAG.includes(origin);

/** The name of the list that a bag line keeps as its origin. */
export const listNameOf = (from?: string) => (from === EMPTY_BAG_FAVORITES ? FAVORITE_ITEMS_CATEGORY_NAME : from);
