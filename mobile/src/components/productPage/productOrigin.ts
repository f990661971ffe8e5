import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { FAVORITE_ITEMS_CATEGORY_NAME, FAVORITES_CATEGORY_ID } from '../../config/constants/menu';

// The `from` parameter of a product page is the name of the list that has opened it. Favorites in the empty bag are the
// exception: their `from` consists of two names with a comma between them.

/** The `from` parameter for favorites in the empty bag. */
export const EMPTY_BAG_FAVORITES = `${ERouteNames.EMPTY_BAG},${FAVORITES_CATEGORY_ID}`;

const PLACES_IN_THE_BAG: readonly (string | undefined)[] = [
  ERouteNames.SUGGESTED_SELL,
  ERouteNames.EMPTY_BAG,
  ERouteNames.BAG_LIST,
  EMPTY_BAG_FAVORITES,
];

/** True if the product was added from inside the bag. Then no toast is needed. */
export const shouldHideToolTip = (origin?: string): boolean => PLACES_IN_THE_BAG.includes(origin);

/** Returns the name of the list from which the customer has opened the product, as it is stored with the bag line. */
export const listNameOf = (from?: string) => (from === EMPTY_BAG_FAVORITES ? FAVORITE_ITEMS_CATEGORY_NAME : from);
