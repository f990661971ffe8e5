// The build also reads this JSON file, to tell Android which URLs open the app.
import paths from './linkPaths.json';

/** The paths of links begin like this. More can follow, such as "/burgers" after "menu". */
export const LINK_PATHS = paths;

export const LINK_QUERY = { ProductId: 'item_id', CategoryId: 'category_id' } as const;
