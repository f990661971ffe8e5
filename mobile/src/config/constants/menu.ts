import { EProductTagValues } from '@corvane/core/domain';

/**
 * The amount of sodium, in milligrams, from which food needs a warning in some areas. Despite the name, food may
 * contain more.
 */
export const MAX_SODIUM_CONTENT = 2300;
/** How many drinks a kids' meal shows as tiles. A "view all" link opens the full list. */
export const AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW = 1;

/** The id of the menu category that the app fills with the customer's favorite products. */
export const FAVORITES_CATEGORY_ID = 'favorites';
/**
 * The `listName` of some bag lines that the customer has added from the favorites. Others have `FAVORITES_CATEGORY_ID`,
 * so check for both values.
 */
export const FAVORITE_ITEMS_CATEGORY_NAME = 'Favorite Items';
/** The name of home's list "Top Picks". Product tiles in this list have this name as their `listName`. */
export const TOP_PICKS_CATEGORY_NAME = 'Top Picks';

/**
 * The two kinds of menu entries that can have a badge, such as "New". `useForBadge` needs the kind to find an entry's
 * badge.
 */
export enum MENU_TYPES {
  CATEGORIES = 'CATEGORIES',
  PRODUCTS = 'PRODUCTS',
}

/** The item types that mark kids' meals, not all item types. A dish's own type is in `tags.ITEM_TYPE`. */
export const ITEM_TYPE: readonly string[] = [EProductTagValues.KIDS_ITEM];

/**
 * The menu's size name for products without sizes. Don't show it to customers. Compare it in lower case, because the
 * menu may contain "NONE".
 */
export const NONE_STRING = 'none';
