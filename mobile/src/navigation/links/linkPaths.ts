// The build also reads this JSON file, to tell Android which URLs open the app.
import paths from './linkPaths.json';

/**
 * How the paths of the app's deep links begin. More can follow, such as "/burgers" after "menu", or "?code=SAVE10"
 * after "promo-code".
 */
export const LINK_PATHS = paths;

/** The query parameters of a deep link to a product or a category. */
export const LINK_QUERY = { ProductId: 'item_id', CategoryId: 'category_id' } as const;
