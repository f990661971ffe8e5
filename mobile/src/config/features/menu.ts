import { BRAND_IDS, type FeatureList } from '../brandIds';

const { ZAQ, Nobix } = BRAND_IDS;

/** On home, the title of the favourites carousel has no coloured stripe. */
export const BRANDS_WITHOUT_HEADER_STRIPE: FeatureList = [ZAQ, Nobix];
/** The categories of an order include those of its combos' items. No brand has this at present. */
export const BRANDS_WITH_CHILD_PRODUCT_CATEGORIES: FeatureList = [];
/**
 * In a combo, a chosen item costs only what exceeds the price of the default item. For other brands, its whole price is
 * added to the combo's price.
 */
export const BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES: FeatureList = [Nobix];
/** The default items of a combo (`COMBO_DEFAULT_BUILD`) add nothing to its price. */
export const BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS: FeatureList = [Nobix];
/** A product page's picture has a background, and the banner of an account page has a picture. */
export const BRANDS_WITH_IMAGE_WITH_BACKGROUND: FeatureList = [ZAQ];
/** Menu tiles show the name that all sizes of a product share. */
export const BRANDS_WITH_PARENT_NAMES: FeatureList = [ZAQ];
/** When the customer chooses an item for a combo or a deal, its tile offers only the available sizes. */
export const BRANDS_WITH_UNAVAILABLE_SECTION: FeatureList = [Nobix];
/**
 * A combo without a price in the menu keeps the price that its bag line has. For other brands, its own price is then 0.
 */
export const CALCULATE_DEFAULT_COMBO_CHILD_ITEMS_PRICES_SUM: FeatureList = [Nobix];
/** Menu lists and home's top picks leave out the products that the back end marks as invisible. */
export const FILTER_INVISIBLE_PRODUCTS: FeatureList = [Nobix];
/** A category's page shows the category's promotion banners. */
export const PROMOTION_BANNER_PLP_ENABLED: FeatureList = [Nobix];
/** While no store is chosen, a category's page asks the customer to choose one. */
export const SELECT_LOCATION_REMINDER_ENABLED: FeatureList = [Nobix];
/** The app loads the sodium warning for the chosen store, because it depends on the store's area. */
export const SODIUM_WARNING_ENABLED: FeatureList = [ZAQ];

/**
 * On the screen that changes a combo's item, a press on another item takes effect at once. The screen leaves out
 * sold-out items.
 */
export const BRANDS_WITH_ONE_TAP_ITEM_CHANGE: FeatureList = [ZAQ];
/**
 * If the customer changes the size of a combo's item, it gets its default modifiers again. For other brands, it keeps
 * the customer's changes.
 */
export const BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE: FeatureList = [ZAQ];
/**
 * A chosen modifier can have choices of its own, such as the heat of a sauce. The other brands have no pages for these,
 * so their customers can't add such a modifier.
 */
export const BRANDS_WITH_MODIFIERS_OF_MODIFIERS: FeatureList = [ZAQ];
/**
 * If a choice in a required group has sold out, the customer must replace it. For other brands, they must do so only if
 * too few choices are left. This applies to groups that the product page shows as tiles.
 */
export const BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES: FeatureList = [ZAQ];
/** Optional extras, such as sides and drinks, go into the bag as lines of their own. */
export const BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES: FeatureList = [ZAQ];
