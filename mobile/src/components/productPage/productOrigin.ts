import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { FAVORITE_ITEMS_CATEGORY_NAME, FAVORITES_CATEGORY_ID } from '../../config/constants/menu';

// The `from` parameter of a product page says where the customer has opened the page. Usually, it is the name of a
// list, such as "Top Picks". For a favorite in the empty bag, it is "Empty Bag,favorites".

/** The `from` parameter for favorites in the empty bag. */
export const EMPTY_BAG_FAVORITES = `${ERouteNames.EMPTY_BAG},${FAVORITES_CATEGORY_ID}`;

const PLACES_IN_THE_BAG: readonly (string | undefined)[] = [
  ERouteNames.SUGGESTED_SELL,
  ERouteNames.EMPTY_BAG,
  ERouteNames.BAG_LIST,
  EMPTY_BAG_FAVORITES,
];

/**
 * True if the customer has opened or added the product on the bag's page. Then don't show the toast that it was added,
 * because the customer sees the bag anyway.
 */
export const shouldHideToolTip = (origin?: string): boolean => PLACES_IN_THE_BAG.includes(origin);

/** Returns the name of the list from which the customer has opened the product, as it is stored with the bag line. */
export const listNameOf = (from?: string) => (from === EMPTY_BAG_FAVORITES ? FAVORITE_ITEMS_CATEGORY_NAME : from);
