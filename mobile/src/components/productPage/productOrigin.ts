import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { FAVORITE_ITEMS_CATEGORY_NAME, FAVORITES_CATEGORY_ID } from '../../config/constants/menu';

// The `from` parameter of a product's page says where the customer has opened the page, for example in "Top Picks".

export const FROM_EMPTY_BAG_FAVORITES = `${ERouteNames.EMPTY_BAG},${FAVORITES_CATEGORY_ID}`;

const PLACES_IN_THE_BAG: readonly (string | undefined)[] = [
  ERouteNames.SUGGESTED_SELL,
  ERouteNames.EMPTY_BAG,
  ERouteNames.BAG_LIST,
  FROM_EMPTY_BAG_FAVORITES,
];

/** The "added to bag" toast isn't needed if the product was chosen on the bag page. */
export const shouldHideToolTip = (origin?: string): boolean => PLACES_IN_THE_BAG.includes(origin);

/** Returns the name of the list in which the customer opened the product, for analytics and the bag's lines. */
export const listNameOf = (from?: string) => (from === FROM_EMPTY_BAG_FAVORITES ? FAVORITE_ITEMS_CATEGORY_NAME : from);
