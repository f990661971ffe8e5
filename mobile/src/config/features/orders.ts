import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** A cancelled order opens the completed-order details screen. */
export const BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED: FeatureList = [ZAQ];
/** The past-order card shows the order status and the reorder link in one row. */
export const BRANDS_WITHOUT_TOUCHABLE_ORDER_CARD: FeatureList = [ZAQ];
/**
 * The order history is grouped and sorted by status (orders tab, home's recent orders), through
 * `useOrdersSortByStatus`.
 */
export const BRANDS_WITH_CATEGORIZED_ORDER_HISTORY: FeatureList = [ZAQ, Nobix];
/** Completed-order details show a divider. */
export const BRANDS_WITH_DIVIDER_IN_ORDER_DETAILS: FeatureList = [Mervos, Nobix];
/** The home order card offers a have-a-question action. */
export const BRANDS_WITH_HAVE_A_QUESTION_CTA: FeatureList = [Mervos];
/** The order confirmation shows a join-now banner. */
export const BRANDS_WITH_JOIN_NOW_BANNER_IN_ORDER_CONFIRMATION: FeatureList = [Mervos];
/** Order details offer a join-now action. */
export const BRANDS_WITH_JOIN_NOW_CTA: FeatureList = [Mervos];
/** The past-order action is reorder instead of one-click checkout. */
export const BRANDS_WITH_ONLY_REORDER: FeatureList = [ZAQ];
/** Order details title the order by its confirmation number instead of its number and placement date. */
export const BRANDS_WITH_ORDER_CONFIRMATION_NUMBER: FeatureList = [ZAQ, Nobix];
/** Past-order cards show the pickup option. */
export const BRANDS_WITH_PICKUP_OPTIONS_PAST_ORDER: FeatureList = [Mervos];
/** Completed-order details offer a select-location action. */
export const BRANDS_WITH_SELECT_LOCATION: FeatureList = [Mervos, Nobix];
/** The cancelled-order card shows the order status with a reorder link beside it. */
export const BRANDS_WITH_TOUCHABLE_ORDER_CARD: FeatureList = [Mervos, Nobix];
/** The home order card has a view-details link (with or without the experiment). */
export const BRANDS_WITH_VIEW_DETAILS: FeatureList = [Mervos, ZAQ];
/** Order details show the estimated-time subject. */
export const BRAND_WITH_ESTIMATED_TIME_SUBJECT: FeatureList = [Nobix];
/** The default order-status texts. */
export const DEFAULT_ORDER_STATUSES: FeatureList = [Mervos, ZAQ];
/** Order details offer to download the receipt. */
export const DOWNLOAD_RECEIPT_ENABLED: FeatureList = [Nobix];
/** The orders tab uses the extended order list. */
export const EXTENDED_ORDER_LIST: FeatureList = [Mervos, ZAQ, Nobix];
/** The home order card shows the fulfilment type. */
export const FULFILLMENT_TYPE_ENABLED: FeatureList = [Mervos, ZAQ];
/** The delivery reference point is hidden. */
export const HIDE_REFERENCE_POINT_FOR_DELIVERY: FeatureList = [ZAQ];
/** A reorder keeps empty modifier groups. */
export const INCLUDE_EMPTY_MODIFIERS_ON_REORDER: FeatureList = [Mervos, ZAQ];
/** The expanded order card shows the order total. */
export const IS_ORDER_TOTAL_VISIBLE_ON_SHOW_MORE: FeatureList = [ZAQ, Nobix];
/** Orders can be checked in from order details. */
export const ORDER_CHECK_IN_ENABLED: FeatureList = [Nobix];
/** Completed-order details offer directions. */
export const ORDER_DETAILS_DIRECTIONS_ENABLED: FeatureList = [Mervos];
/** Order details hide the store status. */
export const ORDER_DETAILS_HIDE_STORE_STATUS: FeatureList = [ZAQ];
/** Checkout asks for a tip. */
export const ORDER_DETAILS_TIPS_ENABLED: FeatureList = [ZAQ, Nobix];
/** Order details have a close icon at the top. */
export const ORDER_DISPLAY_CROSS_ICON_ATOP: FeatureList = [Nobix];
/** Orders and the home order card show the check-in stall number. */
export const ORDER_STALL_NUMBER_ENABLED: FeatureList = [Nobix];
/** The home order card shows the default order-status block. */
export const ORDER_STATUS_DEFAULT: FeatureList = [Mervos];
/** The home order card maps order statuses to display texts. */
export const ORDER_STATUS_MAPPING_ENABLED: FeatureList = [Nobix];
/** Order cards and details show the chosen pickup option. */
export const PICKUP_OPTION_ENABLED: FeatureList = [Nobix];
/** The order list is fetched again after an order is submitted. */
export const RE_REQUEST_ORDERS_ON_SUBMIT: FeatureList = [Mervos];
/** A reorder carries all of a product's modifiers. */
export const SHOULD_INCLUDE_ALL_PRODUCT_MODIFIERS_FOR_REORDER: FeatureList = [Nobix];
/** Order details show the delivery drop-off instructions. */
export const SHOW_DROP_OFF_INSTRUCTIONS: FeatureList = [Nobix];
/** Orders show product images. */
export const SHOW_ORDER_PRODUCT_IMAGE: FeatureList = [Nobix];
/** Order cards show the store's address line. */
export const USE_STORE_ADDRESSLINE: FeatureList = [Nobix];
