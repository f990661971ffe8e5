import { BRAND_IDS, type FeatureList } from '../brandIds';

const { ZAQ, Nobix } = BRAND_IDS;

/** On home, the title of the favourites carousel has no coloured stripe. */
export const BRANDS_WITHOUT_HEADER_STRIPE: FeatureList = [ZAQ, Nobix];
/**
 * No brand is in this list at present. For a listed brand, `getOrderItemsCategories` also returns the categories of the
 * items in combos.
 */
export const BRANDS_WITH_CHILD_PRODUCT_CATEGORIES: FeatureList = [];
/**
 * A combo's price already covers its default items, such as a small drink. If the customer chooses a more expensive
 * item, only the difference is added. For other brands, the whole price of each item is added.
 */
export const BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES: FeatureList = [Nobix];
/** The items that the menu marks with `COMBO_DEFAULT_BUILD` add nothing to a combo's price. */
export const BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS: FeatureList = [Nobix];
/** On a product's page, the picture has a background. On account pages, the banner has a picture. */
export const BRANDS_WITH_IMAGE_WITH_BACKGROUND: FeatureList = [ZAQ];
/** Menu tiles show a product's name without its size, because all sizes share this name. */
export const BRANDS_WITH_PARENT_NAMES: FeatureList = [ZAQ];
/** When the customer chooses an item for a combo or a deal, its tile hides the sizes that are unavailable. */
export const BRANDS_WITH_UNAVAILABLE_SECTION: FeatureList = [Nobix];
/**
 * If the menu has no price for a combo, the combo keeps the price that it has in the bag. For other brands, this price
 * becomes 0, so the customer pays only for the combo's items.
 */
export const CALCULATE_DEFAULT_COMBO_CHILD_ITEMS_PRICES_SUM: FeatureList = [Nobix];
/** Menu lists and home's top picks leave out the products that the back end marks as invisible. */
export const FILTER_INVISIBLE_PRODUCTS: FeatureList = [Nobix];
/** A category's page shows the category's promotion banners. */
export const PROMOTION_BANNER_PLP_ENABLED: FeatureList = [Nobix];
/** While no store is chosen, a category's page asks the customer to choose one. */
export const SELECT_LOCATION_REMINDER_ENABLED: FeatureList = [Nobix];
/** The app loads the legal warning about salty food (sodium). Its text depends on the chosen store's area. */
export const SODIUM_WARNING_ENABLED: FeatureList = [ZAQ];

/**
 * When the customer replaces an item of a combo, a press on another item selects it and closes the screen. For other
 * brands, the customer must also confirm the choice. This list also hides sold-out items on that screen.
 */
export const BRANDS_WITH_ONE_TAP_ITEM_CHANGE: FeatureList = [ZAQ];
/**
 * If the customer changes the size of a combo's item, the item's modifiers are reset to the defaults. For other brands,
 * the customer's modifiers are kept.
 */
export const BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE: FeatureList = [ZAQ];
/**
 * Customers can choose modifiers that require a further choice, such as the heat of a sauce. The other brands have no
 * pages for the further choice, so their customers can't add such a modifier.
 */
export const BRANDS_WITH_MODIFIERS_OF_MODIFIERS: FeatureList = [ZAQ];
/**
 * If an item that the customer has chosen is sold out, the customer must replace it. This only applies to required
 * groups that are shown as tiles. For other brands, the customer must replace it only if too few items are left in the
 * group.
 */
export const BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES: FeatureList = [ZAQ];
/**
 * Optional extras, such as sides and drinks, are added to the bag as separate lines, and not as modifiers of the dish.
 */
export const BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES: FeatureList = [ZAQ];
