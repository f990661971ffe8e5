import { EProductTagValues } from '@corvane/core/domain';

/** Defined in `@corvane/core`. Exported here, too, so that `config/index.ts` contains this constant. @public */
export { MIN_MENU_REFRESH_FREQUENCY } from '@corvane/core/domain';

/**
 * Where the law requires it, `ZAQ` warns of products with at least this much sodium (in milligrams). Other brands use
 * the restaurant's `sodiumThreshold`.
 */
export const MAX_SODIUM_CONTENT = 2300;
/** The number of drinks that a kids' meal shows as tiles. The restaurant may offer more. */
export const AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW = 1;

export const FAVORITES_CATEGORY_ID = 'favorites';
/** When a favorite is converted to a bag line, the line has this `listName`. */
export const FAVORITE_ITEMS_CATEGORY_NAME = 'Favorite Items';
/** The name of home's list "Top Picks". Product tiles in this list have it as their `listName`. */
export const TOP_PICKS_CATEGORY_NAME = 'Top Picks';

/** The parts of the food menu that can have a badge. */
export enum MENU_TYPES {
  CATEGORIES = 'CATEGORIES',
  PRODUCTS = 'PRODUCTS',
}

/** The item types of kids' items. A product is a kids' item if its tag `ITEM_TYPE` is in this list. */
export const ITEM_TYPE: readonly string[] = [EProductTagValues.KIDS_ITEM];

/**
 * The menu's size name for products without sizes. Don't show it to customers. Compare it in lower case, because the
 * menu may contain "NONE".
 */
export const NONE_STRING = 'none';
