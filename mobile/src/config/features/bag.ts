import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/**
 * The page about unavailable items has buttons that remove unavailable add-ons or all listed dishes. Other brands have
 * add-ons, too, but not these buttons.
 */
export const ADDONS_ENABLED: BrandList = [Nobix];
/** A line of the bag can show a suggested deal. For other brands, the lines show none. */
export const AUTO_SUGGESTION_FEATURE: BrandList = [Mervos, Nobix];
/**
 * The lines in `select.bag.items` contain the serving hours of the dish's category (`categoryValidity`). For other
 * brands, this selector omits the hours.
 */
export const BRANDS_REQUIRED_CATEGORY_VALIDITY: BrandList = [ZAQ];
/**
 * The bag, checkout and orders don't list a dish's default modifiers. Exceptions are modifiers that are unavailable,
 * cost extra or exceed the default quantity.
 */
export const BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG: BrandList = [Mervos, ZAQ];
/**
 * In the bag, checkout and orders, a product's title contains its size: "Cola (Large)". For other brands, the size has
 * its own row.
 */
export const BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE: BrandList = [ZAQ];
/**
 * A line of the bag has a badge if the app suggests a deal there ("autosuggest"), or if the line has a happy-hour
 * price.
 */
export const BRANDS_WITH_BADGE_ON_AUTOSUGGEST: BrandList = [Mervos];
/** The bag lists condiments, and has a link to add more. */
export const BRANDS_WITH_CONDIMENTS: BrandList = [Nobix];
/**
 * If a product has no price in the menu, its line in the bag shows none. Other brands can show the price saved in the
 * bag.
 */
export const BRANDS_WITH_PRICE_EXISTENCE_CHECK: BrandList = [Nobix];
/**
 * No effect at present, because no brand's bag has a separate list of unavailable lines. Such a list would also contain
 * lines with an unavailable modifier or combo item.
 */
export const CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS: BrandList = [Nobix];
/**
 * The bag merges two combos into one line only if their items have the same sequence. Other brands also merge "cola,
 * tea" with "tea, cola". Despite the name, all brands support modifiers of a combo's items.
 */
export const CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS: BrandList = [Mervos];
/** The bag warns that condiments alone can't be ordered. */
export const CONDIMENTS_IN_BAG_WITHOUT_ITEMS: BrandList = [Nobix];
/** The bag loads recommended items from the back end, if the remote configuration's `showSuggestedSell` is on. */
export const GET_RECOMMENDATIONS: BrandList = [Mervos, ZAQ];
/** The buttons at the bottom of the bag ("CTA": call to action) are hidden while the keyboard is open. */
export const HIDE_BOTTOM_CTA: BrandList = [ZAQ];
/** The bag lists unavailable items among the others, and not in a section of their own. */
export const HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE: BrandList = [Mervos, ZAQ, Nobix];
/** In the bag, a dot stands before each modifier of a line. */
export const LIST_MODIFIER_ENABLED_BRANDS_WITH_DOT: BrandList = [ZAQ, Nobix];
/**
 * Has no effect for Mervos. If you add Nobix, customers still see the crossed-out regular price after removing a
 * default modifier.
 */
export const PRE_DEFINED_MODIFIER_EXISTS: BrandList = [Mervos];
/** The bag's "add more" button is disabled if the price of the bag reaches the restaurant's limit for one order. */
export const SHOULD_DISABLE_ADD_MORE_CTA_IF_SUBTOTAL_EXCEEDED_LIMIT: BrandList = [Nobix];
/**
 * The bag's lines show the menu's current prices. Other brands show the price saved in the bag if it is higher. Despite
 * the name, all brands add the prices of modifiers ("upcharge").
 */
export const SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE: BrandList = [Nobix];
/**
 * The bag can merge two equal lines even if a modifier costs 0 in one line, and has no price in the other. Despite the
 * name, no price is updated.
 */
export const SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG: BrandList = [Nobix];
/** The bag shows a banner if its price reaches the restaurant's limit for one order. */
export const TOTAL_EXCEEDED_BANNER: BrandList = [Mervos, Nobix];
/** The bag's header labels the amount "Total" instead of "Subtotal". */
export const TOTAL_IN_TITLE: BrandList = [Mervos, Nobix];
