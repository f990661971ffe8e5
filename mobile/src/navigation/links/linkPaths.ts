// The build also reads this JSON file, to tell Android which URLs open the app.
import paths from './linkPaths.json';

/**
 * The paths of the app's deep links. Some can be longer, such as "menu/burgers/classic" or "promo-code?code=SAVE10".
 */
export const LINK_PATHS = paths;

/** The query parameters of a deep link to a product or a category. */
export const LINK_QUERY = { ProductId: 'item_id', CategoryId: 'category_id' } as const;
