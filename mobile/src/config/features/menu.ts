import { BRAND_IDS, type FeatureList } from '../brandIds';

const { ZAQ, Nobix } = BRAND_IDS;

/** The favourite-items carousel of the menu has no stripe. */
export const BRANDS_WITHOUT_HEADER_STRIPE: FeatureList = [ZAQ, Nobix];
/** The categories of ordered items also take in those of their child items; off for every build. */
export const BRANDS_WITH_CHILD_PRODUCT_CATEGORIES: FeatureList = [];
/** Combo child items carry upcharges. */
export const BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES: FeatureList = [Nobix];
/** Combos are filled with their default child items. */
export const BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS: FeatureList = [Nobix];
/** Product images sit on a background. */
export const BRANDS_WITH_IMAGE_WITH_BACKGROUND: FeatureList = [ZAQ];
/** Menu tiles and product details show the product-level (parent) display name. */
export const BRANDS_WITH_PARENT_NAMES: FeatureList = [ZAQ];
/** The product tiles of a combo group show the unavailable section. */
export const BRANDS_WITH_UNAVAILABLE_SECTION: FeatureList = [Nobix];
/** A combo's price adds up its default child items' prices. */
export const CALCULATE_DEFAULT_COMBO_CHILD_ITEMS_PRICES_SUM: FeatureList = [Nobix];
/** Products marked invisible are left out of menu lists, home favourites and top picks, the bag and location menus. */
export const FILTER_INVISIBLE_PRODUCTS: FeatureList = [Nobix];
/** The product list shows a promotion banner. */
export const PROMOTION_BANNER_PLP_ENABLED: FeatureList = [Nobix];
/** The menu and product list remind the customer to select a location. */
export const SELECT_LOCATION_REMINDER_ENABLED: FeatureList = [Nobix];
/** Location menus show the sodium warning. */
export const SODIUM_WARNING_ENABLED: FeatureList = [ZAQ];

/** A tap swaps a combo's item at once, and what has run out is not listed. */
export const BRANDS_WITH_ONE_TAP_ITEM_CHANGE: FeatureList = [ZAQ];
/** Another size starts as it comes. Elsewhere it keeps what the customer has changed. */
export const BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE: FeatureList = [ZAQ];
/** What is chosen for a dish can have choices of its own, such as the heat of a sauce. Other brands have no pages for these. */
export const BRANDS_WITH_MODIFIERS_OF_MODIFIERS: FeatureList = [ZAQ];
/** The page asks anew as soon as anything in a required group has run out. Elsewhere it does so only if too little is left. */
export const BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES: FeatureList = [ZAQ];
/** Optional extras are sold as lines of their own, beside the dish. */
export const BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES: FeatureList = [ZAQ];
