import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The bag-changes screen offers add-ons. */
export const ADDONS_ENABLED: FeatureList = [Nobix];
/** The bag list shows suggested items in its header and footer. */
export const AUTO_SUGGESTION_FEATURE: FeatureList = [Mervos, Nobix];
/**
 * The bag's `items` selector keeps each line's `categoryValidity` (for other brands the lines come without it), and
 * the order body drops `categoryValidity` from its products.
 */
export const BRANDS_REQUIRED_CATEGORY_VALIDITY: FeatureList = [ZAQ];
/** Bag line modifier lists leave out available predefined (base) modifiers. */
export const BRANDS_TO_HIDE_PREDEFINED_MODIFIERS_IN_BAG: FeatureList = [Mervos, ZAQ];
/** Bag lines and review order show the product name together with its size name. */
export const BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE: FeatureList = [ZAQ];
/** Suggested bag items show a badge. */
export const BRANDS_WITH_BADGE_ON_AUTOSUGGEST: FeatureList = [Mervos];
/** The bag offers condiments. */
export const BRANDS_WITH_CONDIMENTS: FeatureList = [Nobix];
/** A bag line shows its price only when one exists. */
export const BRANDS_WITH_PRICE_EXISTENCE_CHECK: FeatureList = [Nobix];
/** A bag line is valid only with its child groups filled. */
export const CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS: FeatureList = [Nobix];
/** Two bag lines are equal only when their child items are equal field by field, line ids aside. */
export const CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS: FeatureList = [Mervos];
/** Condiments show in a bag that has no items. */
export const CONDIMENTS_IN_BAG_WITHOUT_ITEMS: FeatureList = [Nobix];
/** Recommended items are requested. */
export const GET_RECOMMENDATIONS: FeatureList = [Mervos, ZAQ];
/** The bag's bottom action shows only when needed; list margins and keyboard offset follow. */
export const HIDE_BOTTOM_CTA: FeatureList = [ZAQ];
/** The bag page has no separate unavailable-items section. */
export const HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE: FeatureList = [Mervos, ZAQ, Nobix];
/** Bag line modifiers are listed with dots. */
export const LIST_MODIFIER_ENABLED_BRANDS_WITH_DOT: FeatureList = [ZAQ, Nobix];
/** Bag line summaries keep the default total price when a predefined modifier is removed. */
export const PRE_DEFINED_MODIFIER_EXISTS: FeatureList = [Mervos];
/** The bag disables its add-more action while the subtotal exceeds the order limit. */
export const SHOULD_DISABLE_ADD_MORE_CTA_IF_SUBTOTAL_EXCEEDED_LIMIT: FeatureList = [Nobix];
/** Modifier upcharges are added to the bag line's price. */
export const SHOULD_INCLUDE_UPCHARGE_IN_BAG_ITEM_PRICE: FeatureList = [Nobix];
/** Modifiers without a price count as priced 0 when bag lines are compared. */
export const SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG: FeatureList = [Nobix];
/** The bag shows the order-limit-exceeded banner. */
export const TOTAL_EXCEEDED_BANNER: FeatureList = [Mervos, Nobix];
/** The bag summary's title is text key "bag.totalTitle" instead of "bag.subtotalTitle". */
export const TOTAL_IN_TITLE: FeatureList = [Mervos, Nobix];
