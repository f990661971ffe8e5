import { BRAND_IDS, type FeatureList } from '../brandIds';

const { ZAQ, Nobix } = BRAND_IDS;

/** On home, the title of the favourites carousel has no coloured stripe. */
export const BRANDS_WITHOUT_HEADER_STRIPE: FeatureList = [ZAQ, Nobix];
/** The categories of an order include those of its combos' items. No brand has this at present. */
export const BRANDS_WITH_CHILD_PRODUCT_CATEGORIES: FeatureList = [];
/**
 * A combo's price includes one certain item at each position (`getDefaultPrice`). A more expensive choice adds only the
 * difference. For other brands, each choice adds its whole price.
 */
export const BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES: FeatureList = [Nobix];
/** The items that the menu marks with `COMBO_DEFAULT_BUILD` add nothing to a combo's price. */
export const BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS: FeatureList = [Nobix];
/** A product page's picture has a background, and the banner of an account page has a picture. */
export const BRANDS_WITH_IMAGE_WITH_BACKGROUND: FeatureList = [ZAQ];
/** Menu tiles show a product's name without its size, because all sizes share this name. */
export const BRANDS_WITH_PARENT_NAMES: FeatureList = [ZAQ];
/** When the customer chooses an item for a combo or a deal, its tile hides the sizes that are unavailable. */
export const BRANDS_WITH_UNAVAILABLE_SECTION: FeatureList = [Nobix];
/**
 * If the menu has no price for a combo, the combo's line in the bag keeps its price. For other brands, the line's price
 * becomes 0, and only the items of the combo cost something.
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
