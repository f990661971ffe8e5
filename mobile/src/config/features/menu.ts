import { BRAND_IDS, type BrandList } from '../brandIds';

const { ZAQ, Nobix } = BRAND_IDS;

/** On home, the title of the favorites carousel has no colored stripe. */
export const BRANDS_WITHOUT_HEADER_STRIPE: BrandList = [ZAQ, Nobix];
/** Only the unused function `getOrderItemsCategories` reads this list. */
export const BRANDS_WITH_CHILD_PRODUCT_CATEGORIES: BrandList = [];
/** If the combo's price includes a $2 drink, a $3 drink adds only $1. For other brands, it adds $3. */
export const BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES: BrandList = [Nobix];
/** Items marked with `COMBO_DEFAULT_BUILD` cost nothing extra in a combo. */
export const BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS: BrandList = [Nobix];
/** On a product's page, the picture has a grey background. On account pages, the banner has a picture behind it. */
export const BRANDS_WITH_IMAGE_WITH_BACKGROUND: BrandList = [ZAQ];
/** Menu tiles show a product's name without its size. */
export const BRANDS_WITH_PARENT_NAMES: BrandList = [ZAQ];
/** Despite its name, a combo in the bag keeps its last price if the menu lacks it. */
export const CALCULATE_DEFAULT_COMBO_CHILD_ITEMS_PRICES_SUM: BrandList = [Nobix];
export const FILTER_INVISIBLE_PRODUCTS: BrandList = [Nobix];
/** "PLP" means product list page. */
export const PROMOTION_BANNER_PLP_ENABLED: BrandList = [Nobix];
export const SELECT_LOCATION_REMINDER_ENABLED: BrandList = [Nobix];
/** The sodium warning needs a request of its own. For other brands, it is part of `getAssembledData`. */
export const SODIUM_WARNING_ENABLED: BrandList = [ZAQ];

/** Replacing a combo's item needs no confirmation. `ProductChangeScreen` then has no buttons to modify items. */
export const BRANDS_WITH_ONE_TAP_ITEM_CHANGE: BrandList = [ZAQ];
/** If the customer changes an item's size, the item gets its default modifiers again. */
export const BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE: BrandList = [ZAQ];
/** Customers can choose, for example, the heat of a sauce. */
export const BRANDS_WITH_MODIFIERS_OF_MODIFIERS: BrandList = [ZAQ];
/** In required groups shown as tiles, customers must replace a sold-out choice even if enough others are chosen. */
export const BRANDS_ASKING_TO_REPLACE_SOLD_OUT_CHOICES: BrandList = [ZAQ];
/** Optional extras, such as drinks, become lines of the bag instead of modifiers. */
export const BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES: BrandList = [ZAQ];
