import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/**
 * On the page about changes in the bag, one press can remove all unavailable add-ons of a dish, or all dishes that the
 * page lists.
 */
export const ADDONS_ENABLED: FeatureList = [Nobix];
/** The lines of the bag show suggested deals. */
export const AUTO_SUGGESTION_FEATURE: FeatureList = [Mervos, Nobix];
/**
 * Each line of the bag keeps the serving hours of the category from which the customer chose the dish
 * (`categoryValidity`). With them, the app checks whether the dish is served at the order's time.
 */
export const BRANDS_REQUIRED_CATEGORY_VALIDITY: FeatureList = [ZAQ];
/**
 * The list of a dish's modifiers usually leaves out the default ones, so that it mainly shows what the customer has
 * changed.
 */
export const BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG: FeatureList = [Mervos, ZAQ];
/** The size stands in a line's title, as in "Cola (Large)". For other brands, it has a row of its own. */
export const BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE: FeatureList = [ZAQ];
/** A line of the bag has a badge if it shows a suggested deal or has a happy-hour price. */
export const BRANDS_WITH_BADGE_ON_AUTOSUGGEST: FeatureList = [Mervos];
/** The bag has a section for condiments. */
export const BRANDS_WITH_CONDIMENTS: FeatureList = [Nobix];
/** A line of the bag shows no price if the menu has none for its product. */
export const BRANDS_WITH_PRICE_EXISTENCE_CHECK: FeatureList = [Nobix];
/** A line of the bag only counts as available if all its modifiers and, in a combo, all its items are available. */
export const CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS: FeatureList = [Nobix];
/**
 * The bag merges two lines with the same combo only if all items of the two combos are identical and in the same order.
 */
export const CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS: FeatureList = [Mervos];
/** The bag warns that condiments alone can't be ordered. */
export const CONDIMENTS_IN_BAG_WITHOUT_ITEMS: FeatureList = [Nobix];
/** The bag requests recommended items from the back end. */
export const GET_RECOMMENDATIONS: FeatureList = [Mervos, ZAQ];
/** The bag's checkout bar is hidden while the keyboard is open. */
export const HIDE_BOTTOM_CTA: FeatureList = [ZAQ];
/** The bag lists unavailable items among the others, and not in a section of their own. */
export const HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE: FeatureList = [Mervos, ZAQ, Nobix];
/** In the bag, a dot stands before each modifier of a line. */
export const LIST_MODIFIER_ENABLED_BRANDS_WITH_DOT: FeatureList = [ZAQ, Nobix];
/**
 * If the customer removes a default modifier, the app still calculates the dish's regular price (`totalDefaultPrice`),
 * to show it crossed out. For other brands, `totalDefaultPrice` is then `undefined`.
 */
export const PRE_DEFINED_MODIFIER_EXISTS: FeatureList = [Mervos];
/** The bag's "add more" button is disabled if the price of the bag reaches the restaurant's limit for one order. */
export const SHOULD_DISABLE_ADD_MORE_CTA_IF_SUBTOTAL_EXCEEDED_LIMIT: FeatureList = [Nobix];
/** The bag takes a line's regular price from the menu, because the line's own price may already be discounted. */
export const SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE: FeatureList = [Nobix];
/** When the bag compares two lines, a modifier without a price counts as free. */
export const SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG: FeatureList = [Nobix];
/** The bag shows a banner if its price reaches the restaurant's limit for one order. */
export const TOTAL_EXCEEDED_BANNER: FeatureList = [Mervos, Nobix];
/** The bag's header labels the amount "Total" instead of "Subtotal". */
export const TOTAL_IN_TITLE: FeatureList = [Mervos, Nobix];
