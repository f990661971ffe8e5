import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** From the orders tab, a cancelled order opens in the details screen for completed orders. */
export const BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED: BrandList = [ZAQ];
/** An order's card itself can't be pressed, only its links and buttons. */
export const BRANDS_WITHOUT_TOUCHABLE_ORDER_CARD: BrandList = [ZAQ];
/** Home and the orders tab show orders in progress before past orders. On the orders tab, each group has a heading. */
export const BRANDS_WITH_CATEGORIZED_ORDER_HISTORY: BrandList = [ZAQ, Nobix];
/** The details of a completed order have a divider between the times and the store. */
export const BRANDS_WITH_DIVIDER_IN_ORDER_DETAILS: BrandList = [Mervos, Nobix];
/**
 * On home, the cards of cancelled orders and orders in progress have a "Have a question?" button. Prerelease builds
 * hide it. For the same button in the order details, see `DEFAULT_ORDER_STATUSES`.
 */
export const BRANDS_WITH_HAVE_A_QUESTION_CTA: BrandList = [Mervos];
/** After an order, a banner can invite a guest to create an account. */
export const BRANDS_WITH_JOIN_NOW_BANNER_IN_ORDER_CONFIRMATION: BrandList = [Mervos];
/**
 * Despite the name, this list isn't about joining. If the details page can't find its order, signed-in customers see
 * home, not the orders tab.
 */
export const BRANDS_WITH_JOIN_NOW_CTA: BrandList = [Mervos];
/**
 * ZAQ's reorder buttons say "Reorder", not "One-click Checkout". On a completed order's page, the button is above the
 * products, not at the bottom.
 */
export const BRANDS_WITH_ONLY_REORDER: BrandList = [ZAQ];
/**
 * The details of an order in progress show "Confirmation" and the order's number. Other brands show the number and when
 * the order was placed.
 */
export const BRANDS_WITH_ORDER_CONFIRMATION_NUMBER: BrandList = [ZAQ, Nobix];
/** The expanded card of a fulfilled pickup order shows how and when it was picked up. */
export const BRANDS_WITH_PICKUP_OPTIONS_PAST_ORDER: BrandList = [Mervos];
/**
 * The details of a completed order have a reorder button at the bottom. While no store is chosen, its label is "Select
 * a location".
 */
export const BRANDS_WITH_SELECT_LOCATION: BrandList = [Mervos, Nobix];
/**
 * Cards of fulfilled orders can have a reorder link while the chosen store takes orders. "Touchable" only means this
 * link, not the whole card. ZAQ isn't listed, because its cards can have the link at any time.
 */
export const BRANDS_WITH_TOUCHABLE_ORDER_CARD: BrandList = [Mervos, Nobix];
/** Home's order cards can have a link that opens the order's details. */
export const BRANDS_WITH_VIEW_DETAILS: BrandList = [Mervos, ZAQ];
/**
 * The details of a delivery in progress say that the estimated time is subject to change. In the same place, other
 * brands show the e-mail address for the receipt.
 */
export const BRAND_WITH_ESTIMATED_TIME_SUBJECT: BrandList = [Nobix];
/**
 * Despite the name, this list turns on buttons, such as "Have a question?". They can appear on home's order cards and
 * in the order details.
 */
export const DEFAULT_ORDER_STATUSES: BrandList = [Mervos, ZAQ];
/** The details of an order can have a link that shares or downloads a picture of the receipt. */
export const DOWNLOAD_RECEIPT_ENABLED: BrandList = [Nobix];
/** The orders tab first shows only a few orders. A link extends the list. */
export const EXTENDED_ORDER_LIST: BrandList = [Mervos, ZAQ, Nobix];
/** Home's order cards say whether the order is for pickup or for delivery. */
export const FULFILLMENT_TYPE_ENABLED: BrandList = [Mervos, ZAQ];
/**
 * The card of a delivery in progress shows the customer's address instead of the restaurant's. A delivery's details
 * hide the restaurant's `referencePoint`, a short description of its location.
 */
export const HIDE_REFERENCE_POINT_FOR_DELIVERY: BrandList = [ZAQ];
/** A reordered dish without modifiers has an empty list `modifierGroups`. For other brands, this field is missing. */
export const INCLUDE_EMPTY_MODIFIERS_ON_REORDER: BrandList = [Mervos, ZAQ];
/**
 * When a fulfilled order's card is expanded, the total stays visible. For other brands, expanding the card hides the
 * total.
 */
export const IS_ORDER_TOTAL_VISIBLE_ON_SHOW_MORE: BrandList = [ZAQ, Nobix];
/**
 * The order details can have buttons to check in, cancel, and reorder a cancelled order. With a check-in, customers
 * tell the restaurant that they have arrived.
 */
export const ORDER_CHECK_IN_ENABLED: BrandList = [Nobix];
/**
 * The details of a completed order have a "Get directions" link. Nobix's link, beside the phone number, doesn't depend
 * on this list.
 */
export const ORDER_DETAILS_DIRECTIONS_ENABLED: BrandList = [Mervos];
/** For deliveries, `OrderDetailsScreen` doesn't say whether the store is open. */
export const ORDER_DETAILS_HIDE_STORE_STATUS: BrandList = [ZAQ];
/** Customers can choose a tip in checkout. Despite the name, the order details don't depend on this list. */
export const ORDER_DETAILS_TIPS_ENABLED: BrandList = [ZAQ, Nobix];
/**
 * The header of the order details has a close button. Don't add ZAQ: it already has this button, and would lose the
 * title "Order Confirmation".
 */
export const ORDER_DISPLAY_CROSS_ICON_ATOP: BrandList = [Nobix];
/**
 * The order details and home's order cards can show the customer's stall number. A stall is a numbered parking space.
 */
export const ORDER_STALL_NUMBER_ENABLED: BrandList = [Nobix];
/**
 * On home, the card of an order in progress always has the default status, such as "Placed 3:05 PM". Other brands show
 * the current status, such as "Ready".
 */
export const ORDER_STATUS_DEFAULT: BrandList = [Mervos];
/**
 * Maps no statuses, but adds a row of links, such as "Check in", to home's order cards. The row can also show the
 * number of the customer's parking space.
 */
export const ORDER_STATUS_MAPPING_ENABLED: BrandList = [Nobix];
/**
 * Past orders and the order details show the chosen pickup option, such as the drive-through. Checkout doesn't depend
 * on this list.
 */
export const PICKUP_OPTION_ENABLED: BrandList = [Nobix];
/** After an order was sent successfully, a signed-in customer's order history is refetched. */
export const RE_REQUEST_ORDERS_ON_SUBMIT: BrandList = [Mervos];
/**
 * Despite the name, reordering a completed order fits the choices to the menu's present groups. Other brands copy them.
 */
export const SHOULD_INCLUDE_ALL_PRODUCT_MODIFIERS_FOR_REORDER: BrandList = [Nobix];
/**
 * Order cards and the order details can show where the driver leaves a delivery, and the customer's note. ZAQ isn't
 * listed, but its order details can show the note, too.
 */
export const SHOW_DROP_OFF_INSTRUCTIONS: BrandList = [Nobix];
/**
 * On the orders tab, products are listed with their pictures. Mervos and ZAQ show them, too, because of
 * `CHECKOUT_SHOW_PRODUCT_IMAGE`.
 */
export const SHOW_ORDER_PRODUCT_IMAGE: BrandList = [Nobix];
/**
 * Cards on the orders tab show a store's street address instead of its name. The details of completed orders show the
 * address, too.
 */
export const USE_STORE_ADDRESSLINE: BrandList = [Nobix];
