import { EProductTagValues } from '@corvane/core/domain';

/** Constants of the core that `config/index.ts` also exports. @public */
export { MIN_MENU_REFRESH_FREQUENCY } from '@corvane/core/domain';

/** The sodium limit for one product, in milligrams. A product that reaches it shows the sodium warning. */
export const MAX_SODIUM_CONTENT = 2300;
/** How many drink tiles a kids' meal shows. */
export const AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW = 1;

/** The id of the category that lists the customer's favorite items. */
export const FAVORITES_CATEGORY_ID = 'favorites';
export const FAVORITE_ITEMS_CATEGORY_NAME = 'Favorite Items';
export const TOP_PICKS_CATEGORY_NAME = 'Top Picks';

/** The kinds of menu entries that can have a badge. */
export enum MENU_TYPES {
  CATEGORIES = 'CATEGORIES',
  PRODUCTS = 'PRODUCTS',
}

/** The tag values that mark a kids' item. */
export const ITEM_TYPE: readonly string[] = [EProductTagValues.KIDS_ITEM];

/**
 * The size name of a product that has no sizes. The menu may write it in capitals, so compare it in lower case. The app
 * never shows it.
 */
export const NONE_STRING = 'none';
