import { EProductTagValues } from '@corvane/core/domain';

/** Despite its name, food may contain more, but then needs a warning in some areas. In milligrams. */
export const MAX_SODIUM_CONTENT = 2300;
/** A "view all" link opens the full list. */
export const AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW = 1;

/** The app fills this category with the customer's favorites. */
export const FAVORITES_CATEGORY_ID = 'favorites';
/** The `listName` of some bag lines from the favorites. Others have `FAVORITES_CATEGORY_ID`, so check for both. */
export const FAVORITE_ITEMS_CATEGORY_NAME = 'Favorite Items';
/** Also the `listName` of products from this list. */
export const TOP_PICKS_CATEGORY_NAME = 'Top Picks';

/** What can have a badge, such as "New". */
export enum MENU_TYPES {
  CATEGORIES = 'CATEGORIES',
  PRODUCTS = 'PRODUCTS',
}

/** Despite its name, only the types that mark kids' meals. */
export const ITEM_TYPE: readonly string[] = [EProductTagValues.KIDS_ITEM];

/** Compare this in lower case, because the menu may contain "NONE". Don't show it to customers. */
export const NONE_STRING = 'none';
