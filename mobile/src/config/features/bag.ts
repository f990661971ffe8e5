import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The page about unavailable items can remove unavailable add-ons, or all listed dishes. */
export const ADDONS_ENABLED: BrandList = [Nobix];
/** A line of the bag can suggest a deal. */
export const AUTO_SUGGESTION_FEATURE: BrandList = [Mervos, Nobix];
/** `select.bag.items` contains the serving hours of the dish's category. */
export const BRANDS_REQUIRED_CATEGORY_VALIDITY: BrandList = [ZAQ];
/** The bag hides default modifiers, unless they are unavailable, cost extra or exceed the default quantity. */
export const BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG: BrandList = [Mervos, ZAQ];
/** "Cola (Large)". For other brands, the size has its own row. */
export const BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE: BrandList = [ZAQ];
/** A line of the bag has a badge if it suggests a deal, or has a happy-hour price. */
export const BRANDS_WITH_BADGE_ON_AUTOSUGGEST: BrandList = [Mervos];
export const BRANDS_WITH_CONDIMENTS: BrandList = [Nobix];
/** Without a price in the menu, a line shows no price. Other brands can show the price saved in the bag. */
export const BRANDS_WITH_PRICE_EXISTENCE_CHECK: BrandList = [Nobix];
/** No effect, because no brand's bag has a separate list of unavailable lines. */
export const CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS: BrandList = [Nobix];
/**
 * Despite its name, only equal sequences of a combo's items are merged. Others also merge "cola, tea" with "tea, cola".
 */
export const CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS: BrandList = [Mervos];
/** The bag warns that condiments alone can't be ordered. */
export const CONDIMENTS_IN_BAG_WITHOUT_ITEMS: BrandList = [Nobix];
/** Needs the remote config's `showSuggestedSell`. */
export const GET_RECOMMENDATIONS: BrandList = [Mervos, ZAQ];
/** The bag's bottom bar disappears while the keyboard is open. */
export const HIDE_BOTTOM_CTA: BrandList = [ZAQ];
/** The bag lists unavailable items among the others. */
export const HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE: BrandList = [Mervos, ZAQ, Nobix];
/** A dot stands before each modifier. */
export const LIST_MODIFIER_ENABLED_BRANDS_WITH_DOT: BrandList = [ZAQ, Nobix];
/** No effect for Mervos. Don't add Nobix, or removing a default modifier would leave the old price on the screen. */
export const PRE_DEFINED_MODIFIER_EXISTS: BrandList = [Mervos];
export const SHOULD_DISABLE_ADD_MORE_CTA_IF_SUBTOTAL_EXCEEDED_LIMIT: BrandList = [Nobix];
/** Despite its name, lines show the menu's current prices. Others show the price saved in the bag if it is higher. */
export const SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE: BrandList = [Nobix];
/**
 * Despite its name, no price is updated: lines merge even if a modifier costs 0 in one, and has no price in the other.
 */
export const SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG: BrandList = [Nobix];
/** Shown if the bag's price reaches the restaurant's limit for one order. */
export const TOTAL_EXCEEDED_BANNER: BrandList = [Mervos, Nobix];
/** The bag's header says "Total" instead of "Subtotal". */
export const TOTAL_IN_TITLE: BrandList = [Mervos, Nobix];
