import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/**
 * The page about changes in the bag has links that remove unavailable things: one on each line for its add-ons, and one
 * for all unavailable lines.
 */
export const ADDONS_ENABLED: FeatureList = [Nobix];
/** The lines of the bag show suggested deals. */
export const AUTO_SUGGESTION_FEATURE: FeatureList = [Mervos, Nobix];
/**
 * In the bag, each line keeps the hours in which its category is served (`categoryValidity`). They tell whether the
 * dish is served at the order's time.
 */
export const BRANDS_REQUIRED_CATEGORY_VALIDITY: FeatureList = [ZAQ];
/** A line's list of modifiers leaves out the default ones, unless they cost extra or have sold out. */
export const BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG: FeatureList = [Mervos, ZAQ];
/** The size stands in a line's title, as in "Cola (Large)". For other brands, it has a row of its own. */
export const BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE: FeatureList = [ZAQ];
/** A line of the bag has a badge if it shows a suggested deal or has a happy-hour price. */
export const BRANDS_WITH_BADGE_ON_AUTOSUGGEST: FeatureList = [Mervos];
/** The bag has a section for condiments. */
export const BRANDS_WITH_CONDIMENTS: FeatureList = [Nobix];
/** A line of the bag shows no price if the menu has none for its product. */
export const BRANDS_WITH_PRICE_EXISTENCE_CHECK: FeatureList = [Nobix];
/** A line of the bag is valid only if all its modifiers and all items of a combo are available. */
export const CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS: FeatureList = [Nobix];
/**
 * Two combos count as the same line of the bag only if their items are equal: the same ones at the same positions, with
 * the same value in every field except for the line id.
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
 * A dish still has its regular price (`totalDefaultPrice`), which is shown crossed out, after the customer has removed
 * a default modifier. For other brands, the regular price is then missing.
 */
export const PRE_DEFINED_MODIFIER_EXISTS: FeatureList = [Mervos];
/** The bag's "add more" button is disabled while the bag costs more than the restaurant allows for one order. */
export const SHOULD_DISABLE_ADD_MORE_CTA_IF_SUBTOTAL_EXCEEDED_LIMIT: FeatureList = [Nobix];
/** A line's regular price comes from the menu, because the line itself holds its discounted price. */
export const SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE: FeatureList = [Nobix];
/** Modifiers without a price count as priced 0 when bag lines are compared. */
export const SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG: FeatureList = [Nobix];
/** The bag shows a banner while it costs more than the restaurant allows for one order. */
export const TOTAL_EXCEEDED_BANNER: FeatureList = [Mervos, Nobix];
/** The bag's header labels the amount "Total" instead of "Subtotal". */
export const TOTAL_IN_TITLE: FeatureList = [Mervos, Nobix];
