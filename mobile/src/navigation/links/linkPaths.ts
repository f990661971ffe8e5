import paths from './linkPaths.json';

/**
 * The paths of the app's deep links. Some can be continued, as in menu/burgers/classic, locations/17 or
 * promo-code?code=SAVE10. The build also reads the JSON file, to tell Android which URLs open the app.
 */
export const LINK_PATHS = paths;

/** The query parameters of a deep link to a product or a category. */
export const LINK_QUERY = { ProductId: 'item_id', CategoryId: 'category_id' } as const;
