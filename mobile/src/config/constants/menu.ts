import { EProductTagValues } from '@corvane/core/domain';

/** Defined in the core. Exported here, too, so that `config/index.ts` contains them. @public */
export { MIN_MENU_REFRESH_FREQUENCY } from '@corvane/core/domain';

/** Where the law requires a sodium warning, products with at least this much sodium have one. In milligrams. */
export const MAX_SODIUM_CONTENT = 2300;
/** The number of drinks that a kids' meal shows as tiles. The restaurant may offer more. */
export const AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW = 1;

/** The id of the category that lists the customer's favorite items. */
export const FAVORITES_CATEGORY_ID = 'favorites';
/** The name of the list with the customer's favorite items. */
export const FAVORITE_ITEMS_CATEGORY_NAME = 'Favorite Items';
/** The name of home's list "Top Picks". Product tiles in this list have it as their `listName`. */
export const TOP_PICKS_CATEGORY_NAME = 'Top Picks';

/** The kinds of menu entries that can have a badge. */
export enum MENU_TYPES {
  CATEGORIES = 'CATEGORIES',
  PRODUCTS = 'PRODUCTS',
}

/** The values of a product's `ITEM_TYPE` tag that mark it as a kids' item. */
export const ITEM_TYPE: readonly string[] = [EProductTagValues.KIDS_ITEM];

/**
 * The menu's size name for a product that has no sizes. Don't show it to customers. The menu may contain "NONE", so
 * convert a size to lower case before you compare it.
 */
export const NONE_STRING = 'none';
