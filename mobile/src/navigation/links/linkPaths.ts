import paths from './linkPaths.json';

/**
 * The places in the app that a link may name. Some go on: menu/burgers/classic, locations/17, rewards/17, deals/17,
 * promo-code?code=SAVE10, products?item_id=42. The build reads the same file, to tell Android which addresses are links.
 */
export const LINK_PATHS = paths;

export const LINK_QUERY = { ProductId: 'item_id', CategoryId: 'category_id' } as const;
