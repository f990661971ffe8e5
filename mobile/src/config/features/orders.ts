import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** A cancelled order opens in the details screen for completed orders. */
export const BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED: FeatureList = [ZAQ];
/** An order's card opens the order only through its links. For other brands, a press anywhere on the card does. */
export const BRANDS_WITHOUT_TOUCHABLE_ORDER_CARD: FeatureList = [ZAQ];
/** The orders tab and home sort orders by status, and the orders tab has a title for current and for past orders. */
export const BRANDS_WITH_CATEGORIZED_ORDER_HISTORY: FeatureList = [ZAQ, Nobix];
/** The details of a completed order have a divider between the times and the store. */
export const BRANDS_WITH_DIVIDER_IN_ORDER_DETAILS: FeatureList = [Mervos, Nobix];
/** Home's order card has a "Have a question?" button. */
export const BRANDS_WITH_HAVE_A_QUESTION_CTA: FeatureList = [Mervos];
/** After an order, a banner invites a guest to join. */
export const BRANDS_WITH_JOIN_NOW_BANNER_IN_ORDER_CONFIRMATION: FeatureList = [Mervos];
/**
 * If an order disappears while its details are open, the app opens home for a signed-in customer. For other brands, it
 * opens the list of orders.
 */
export const BRANDS_WITH_JOIN_NOW_CTA: FeatureList = [Mervos];
/** The details of a completed order have the reorder button among the details, and not at the screen's bottom. */
export const BRANDS_WITH_ONLY_REORDER: FeatureList = [ZAQ];
/**
 * An order's details show its confirmation number. For other brands, they show the order number and when the order was
 * placed.
 */
export const BRANDS_WITH_ORDER_CONFIRMATION_NUMBER: FeatureList = [ZAQ, Nobix];
/** The expanded card of a past order shows how it was picked up. */
export const BRANDS_WITH_PICKUP_OPTIONS_PAST_ORDER: FeatureList = [Mervos];
/**
 * The details of a completed order have a reorder button at the bottom. (Despite its name, this list doesn't concern
 * the choice of a store.)
 */
export const BRANDS_WITH_SELECT_LOCATION: FeatureList = [Mervos, Nobix];
/**
 * The card of a fulfilled order has a reorder link beside the status, if the chosen store takes orders. This list
 * doesn't decide whether a press on the card opens the order.
 */
export const BRANDS_WITH_TOUCHABLE_ORDER_CARD: FeatureList = [Mervos, Nobix];
/** Home's order cards have a link that opens the order's details. */
export const BRANDS_WITH_VIEW_DETAILS: FeatureList = [Mervos, ZAQ];
/** A delivery's details say that the estimated time is subject to change. */
export const BRAND_WITH_ESTIMATED_TIME_SUBJECT: FeatureList = [Nobix];
/** Home's order cards and the order details have the default buttons, such as "Have a question?". */
export const DEFAULT_ORDER_STATUSES: FeatureList = [Mervos, ZAQ];
/** The details of an order have a link that downloads a picture of the receipt. */
export const DOWNLOAD_RECEIPT_ENABLED: FeatureList = [Nobix];
/**
 * The orders tab first shows only some of the orders, and more of them on request (`OrdersList`). For other brands, it
 * shows all loaded orders at once, in two sections (`SectionedOrdersList`).
 */
export const EXTENDED_ORDER_LIST: FeatureList = [Mervos, ZAQ, Nobix];
/** Home's order cards say whether the order is for pickup or for delivery. */
export const FULFILLMENT_TYPE_ENABLED: FeatureList = [Mervos, ZAQ];
/** For a delivery, an order's card shows the customer's address instead of the restaurant's. */
export const HIDE_REFERENCE_POINT_FOR_DELIVERY: FeatureList = [ZAQ];
/**
 * A reordered line has a list of modifier groups even if the list is empty. For other brands, an empty list is left
 * out.
 */
export const INCLUDE_EMPTY_MODIFIERS_ON_REORDER: FeatureList = [Mervos, ZAQ];
/** The card of a past order shows the total also while it is expanded. */
export const IS_ORDER_TOTAL_VISIBLE_ON_SHOW_MORE: FeatureList = [ZAQ, Nobix];
/** The customer can check in for an order on its details screen. */
export const ORDER_CHECK_IN_ENABLED: FeatureList = [Nobix];
/** The details of a completed order link to directions to the store. */
export const ORDER_DETAILS_DIRECTIONS_ENABLED: FeatureList = [Mervos];
/** A delivery's details don't say whether the store is open. */
export const ORDER_DETAILS_HIDE_STORE_STATUS: FeatureList = [ZAQ];
/** Checkout offers a choice of tips. */
export const ORDER_DETAILS_TIPS_ENABLED: FeatureList = [ZAQ, Nobix];
/** The order details have a close button in their header. */
export const ORDER_DISPLAY_CROSS_ICON_ATOP: FeatureList = [Nobix];
/** The order details and home's order card show the number of the stall in which the customer has checked in. */
export const ORDER_STALL_NUMBER_ENABLED: FeatureList = [Nobix];
/** Home's order card shows when the order was placed instead of its status, unless the order was cancelled. */
export const ORDER_STATUS_DEFAULT: FeatureList = [Mervos];
/** Home's order card has links for check-in, cancellation and reorder. */
export const ORDER_STATUS_MAPPING_ENABLED: FeatureList = [Nobix];
/** Order cards and the order details show how the customer picks up the order. */
export const PICKUP_OPTION_ENABLED: FeatureList = [Nobix];
/** After an order was sent, a signed-in customer's order history is refetched. */
export const RE_REQUEST_ORDERS_ON_SUBMIT: FeatureList = [Mervos];
/**
 * The reorder of a completed order applies the customer's choices to the menu's current default modifiers. For other
 * brands, it copies the lines as they were ordered. Both use the menu's current prices.
 */
export const SHOULD_INCLUDE_ALL_PRODUCT_MODIFIERS_FOR_REORDER: FeatureList = [Nobix];
/**
 * For a delivery, order cards and the order's page say where the driver leaves the food, and show the customer's note.
 */
export const SHOW_DROP_OFF_INSTRUCTIONS: FeatureList = [Nobix];
/** The cards of the orders tab show pictures of the products. */
export const SHOW_ORDER_PRODUCT_IMAGE: FeatureList = [Nobix];
/** Order cards name a store by its street address. */
export const USE_STORE_ADDRESSLINE: FeatureList = [Nobix];
