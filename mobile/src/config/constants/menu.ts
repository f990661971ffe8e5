import { EProductTagValues } from '@corvane/core/domain';

/** Constants of the core that `config/index.ts` also exports. @public */
export { MIN_MENU_REFRESH_FREQUENCY } from '@corvane/core/domain';

/** In milligrams. A product with at least this much sodium shows the warning. */
export const MAX_SODIUM_CONTENT = 2300;
/** How many drink tiles a kids' meal shows. */
export const AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW = 1;

export const FAVORITES_CATEGORY_ID = 'favorites';
export const FAVORITE_ITEMS_CATEGORY_NAME = 'Favorite Items';
export const TOP_PICKS_CATEGORY_NAME = 'Top Picks';

export enum MENU_TYPES {
  CATEGORIES = 'CATEGORIES',
  PRODUCTS = 'PRODUCTS',
}

/** The tag values that mark a kids' item. */
export const ITEM_TYPE: readonly string[] = [EProductTagValues.KIDS_ITEM];

/** A product without sizes has a size of this name, in upper or lower case. The app doesn't show it. */
export const NONE_STRING = 'none';
