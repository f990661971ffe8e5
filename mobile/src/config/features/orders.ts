import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The orders tab opens a cancelled order on the same page as a completed one. */
export const BRANDS_REUSE_COMPLETED_ORDER_DETAILS_FOR_CANCELLED: BrandList = [ZAQ];
/** Only the links and buttons of a card can be pressed. */
export const BRANDS_WITHOUT_TOUCHABLE_ORDER_CARD: BrandList = [ZAQ];
/** The orders tab shows orders in progress first. */
export const BRANDS_WITH_CATEGORIZED_ORDER_HISTORY: BrandList = [ZAQ, Nobix];
/** A completed order's page has a divider between the times and the store. */
export const BRANDS_WITH_DIVIDER_IN_ORDER_DETAILS: BrandList = [Mervos, Nobix];
/** For home's order cards, except in prerelease builds. `DEFAULT_ORDER_STATUSES` decides about the order details. */
export const BRANDS_WITH_HAVE_A_QUESTION_CTA: BrandList = [Mervos];
/** A new order's details invite guests to join. */
export const BRANDS_WITH_JOIN_NOW_BANNER_IN_ORDER_CONFIRMATION: BrandList = [Mervos];
/** Despite its name: if the details page can't find its order, members see home, not the orders tab. */
export const BRANDS_WITH_JOIN_NOW_CTA: BrandList = [Mervos];
/**
 * The buttons say "Reorder", not "One-click Checkout". On a completed order's page, the button is above the products.
 */
export const BRANDS_WITH_ONLY_REORDER: BrandList = [ZAQ];
/** The details of an order in progress show its number instead of when it was placed. */
export const BRANDS_WITH_ORDER_CONFIRMATION_NUMBER: BrandList = [ZAQ, Nobix];
/** The expanded card of a fulfilled pickup order shows how and when it was picked up. */
export const BRANDS_WITH_PICKUP_OPTIONS_PAST_ORDER: BrandList = [Mervos];
/** A completed order has a reorder button at the bottom, which says "Select a location" while no store is chosen. */
export const BRANDS_WITH_SELECT_LOCATION: BrandList = [Mervos, Nobix];
/** Despite its name, cards have a reorder link while the chosen store takes orders. ZAQ's can have it at any time. */
export const BRANDS_WITH_TOUCHABLE_ORDER_CARD: BrandList = [Mervos, Nobix];
/** Home's order cards have a link to the order's details. */
export const BRANDS_WITH_VIEW_DETAILS: BrandList = [Mervos, ZAQ];
/** For a delivery in progress, a note says that the time can change. Other brands show the receipt's e-mail address. */
export const BRAND_WITH_ESTIMATED_TIME_SUBJECT: BrandList = [Nobix];
/** Despite its name, turns on buttons such as "Have a question?". */
export const DEFAULT_ORDER_STATUSES: BrandList = [Mervos, ZAQ];
/** A link shares or downloads a picture of the receipt. */
export const DOWNLOAD_RECEIPT_ENABLED: BrandList = [Nobix];
/** The orders tab first shows only a few orders. */
export const EXTENDED_ORDER_LIST: BrandList = [Mervos, ZAQ, Nobix];
/** Home's order cards say whether the order is for pickup or for delivery. */
export const FULFILLMENT_TYPE_ENABLED: BrandList = [Mervos, ZAQ];
/** The card of a delivery in progress shows the customer's address instead of the restaurant's. */
export const HIDE_REFERENCE_POINT_FOR_DELIVERY: BrandList = [ZAQ];
/** If a reordered dish has no modifiers, its `modifierGroups` is an empty list instead of `undefined`. */
export const INCLUDE_EMPTY_MODIFIERS_ON_REORDER: BrandList = [Mervos, ZAQ];
/** For other brands, expanding the card of a fulfilled order hides the total. */
export const IS_ORDER_TOTAL_VISIBLE_ON_SHOW_MORE: BrandList = [ZAQ, Nobix];
/** Also turns on the buttons that cancel an order, and reorder a cancelled one. */
export const ORDER_CHECK_IN_ENABLED: BrandList = [Nobix];
/** A completed order's page has a link to directions. Nobix's link beside the phone number doesn't need this list. */
export const ORDER_DETAILS_DIRECTIONS_ENABLED: BrandList = [Mervos];
/** A delivery's details don't show whether the store is open. */
export const ORDER_DETAILS_HIDE_STORE_STATUS: BrandList = [ZAQ];
/** Despite its name, turns on the tips in checkout. */
export const ORDER_DETAILS_TIPS_ENABLED: BrandList = [ZAQ, Nobix];
/** The order details have a close button. Don't add ZAQ: it has one already, and would lose its own title. */
export const ORDER_DISPLAY_CROSS_ICON_ATOP: BrandList = [Nobix];
export const ORDER_STALL_NUMBER_ENABLED: BrandList = [Nobix];
/** On home, an order in progress always has the default status, such as "Placed 3:05 PM", and not "Ready". */
export const ORDER_STATUS_DEFAULT: BrandList = [Mervos];
/** Despite its name, adds a row of links, such as "Check in", to home's order cards. */
export const ORDER_STATUS_MAPPING_ENABLED: BrandList = [Nobix];
/** Orders show how the customer picks them up. Checkout doesn't depend on this list. */
export const PICKUP_OPTION_ENABLED: BrandList = [Nobix];
export const RE_REQUEST_ORDERS_ON_SUBMIT: BrandList = [Mervos];
/** Despite its name, reordering a completed order leaves out extras that the dish no longer offers. */
export const SHOULD_INCLUDE_ALL_PRODUCT_MODIFIERS_FOR_REORDER: BrandList = [Nobix];
/** Orders show where the driver leaves them, and the customer's note. ZAQ's order details can show the note, too. */
export const SHOW_DROP_OFF_INSTRUCTIONS: BrandList = [Nobix];
/** The orders tab shows pictures. Mervos and ZAQ show them because of `CHECKOUT_SHOW_PRODUCT_IMAGE`. */
export const SHOW_ORDER_PRODUCT_IMAGE: BrandList = [Nobix];
/** Orders show a store's street address instead of its name. */
export const USE_STORE_ADDRESSLINE: BrandList = [Nobix];
