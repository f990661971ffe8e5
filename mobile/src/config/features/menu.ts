import { BRAND_IDS, type BrandList } from '../brandIds';

const { ZAQ, Nobix } = BRAND_IDS;

/** On home, the title of the favorites carousel has no colored stripe. */
export const BRANDS_WITHOUT_HEADER_STRIPE: BrandList = [ZAQ, Nobix];
/**
 * Only the unused function `getOrderItemsCategories` reads this list. For a listed brand, the function also returns the
 * categories of combo items.
 */
export const BRANDS_WITH_CHILD_PRODUCT_CATEGORIES: BrandList = [];
/**
 * For a more expensive item of a combo, the customer only pays the difference (the "upcharge"). If the combo's price
 * includes a $2 drink, a $3 drink adds only $1. For other brands, a drink adds its full price.
 */
export const BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES: BrandList = [Nobix];
/**
 * In a combo, items that the menu marks with `COMBO_DEFAULT_BUILD` cost nothing extra. Other brands ignore this mark.
 */
export const BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS: BrandList = [Nobix];
/** On a product's page, the picture has a grey background. On account pages, the banner has a background picture. */
export const BRANDS_WITH_IMAGE_WITH_BACKGROUND: BrandList = [ZAQ];
/** Menu tiles show the name that all sizes of a product have in common, without the size. */
export const BRANDS_WITH_PARENT_NAMES: BrandList = [ZAQ];
/**
 * Despite the name, nothing is summed. If the menu lacks the price of a combo in the bag, the combo keeps its last
 * price.
 */
export const CALCULATE_DEFAULT_COMBO_CHILD_ITEMS_PRICES_SUM: BrandList = [Nobix];
/** Menu lists and home's top picks leave out the products that the back end marks as invisible. */
export const FILTER_INVISIBLE_PRODUCTS: BrandList = [Nobix];
/** A category's page shows the category's promotion banners. "PLP" means product list page. */
export const PROMOTION_BANNER_PLP_ENABLED: BrandList = [Nobix];
/** While no store is chosen, a category's page asks the customer to choose one. */
export const SELECT_LOCATION_REMINDER_ENABLED: BrandList = [Nobix];
/**
 * The app loads the sodium warning (about salty food) with a separate request. For other brands, the warning is part of
 * `getAssembledData`.
 */
export const SODIUM_WARNING_ENABLED: BrandList = [ZAQ];

/**
 * Replacing a combo's item needs one press, and no confirmation. `ProductChangeScreen` also hides sold-out items, and
 * has no buttons to modify items.
 */
export const BRANDS_WITH_ONE_TAP_ITEM_CHANGE: BrandList = [ZAQ];
/** If the customer changes the size of a combo's item, the item gets its default modifiers again. */
export const BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE: BrandList = [ZAQ];
/**
 * Customers can choose modifiers that require a further choice, such as the heat of a sauce. Other brands have no page
 * for this choice.
 */
export const BRANDS_WITH_MODIFIERS_OF_MODIFIERS: BrandList = [ZAQ];
/**
 * Customers must remove or replace chosen modifiers that have sold out, even if enough others are chosen. Only for
 * required modifier groups shown as tiles.
 */
export const BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES: BrandList = [ZAQ];
/** Optional extras, such as drinks, become separate lines in the bag instead of modifiers. */
export const BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES: BrandList = [ZAQ];
