import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** When the app checks whether a store is open, it also considers holidays and temporary closures. */
export const APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS: FeatureList = [Mervos, ZAQ, Nobix];
/**
 * The store stops taking app orders some minutes before its order-ahead hours end. For other brands, it takes them
 * until the end.
 */
export const APPLY_ORDER_AHEAD_THRESHOLD: FeatureList = [Nobix];
/** An ASAP order also shows its time, as in "ASAP 6:00 PM". */
export const BRANDS_WITH_ASAP_TEXT_AND_TIME: FeatureList = [ZAQ];
/**
 * Customers can choose one of the back end's time slots only while the remote configuration's `showFutureOrder` is on.
 * Otherwise, all orders are ASAP. This list also selects the look of Mervos's headings on home.
 */
export const BRANDS_WITH_ASAP_TIMESLOTS: FeatureList = [Mervos];
/**
 * The app computes the pickup times from the store's hours, unless the back end's time slots are switched on for
 * pickup.
 */
export const BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION: FeatureList = [Nobix];
/**
 * A line under the app's header shows the chosen pickup or delivery time, and lets the customer change it. This list
 * also selects the look of ZAQ's headings on home.
 */
export const BRANDS_WITH_HEADER_TIMESLOTS: FeatureList = [ZAQ];
/** In checkout, the date field for a delivery starts today, and not on the first day with available times. */
export const BRANDS_WITH_MINIMUM_DATE_TODAY: FeatureList = [Mervos];
/** For a pickup, the app asks the back end for the earliest possible time (the next available time slot). */
export const BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT: FeatureList = [ZAQ];
/**
 * For an ASAP order, the app uses the time from the response to the pricing request. It doesn't calculate the time from
 * the store's hours.
 */
export const BRANDS_WITH_ASAP_TIME_FROM_PRICING: FeatureList = [ZAQ];
/** A toast confirms that the customer has changed the pickup or delivery time. */
export const BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION: FeatureList = [Nobix];
/** A banner under the header says that the chosen store takes no orders at the moment. */
export const BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT: FeatureList = [Nobix];
/** Every order is for one of the back end's time slots. If there are none, checkout is unavailable. */
export const BRANDS_WITH_TIMESLOTS: FeatureList = [ZAQ];
/**
 * The toast about an unavailable time is shown at the bottom and not at the top. This has no effect at present, because
 * Mervos shows a banner instead (`CHECKOUT_STORE_INFO_ALERT_ENABLED`).
 */
export const BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM: FeatureList = [Mervos];
/** While the store is closed, checkout says that the order is for a later time. */
export const CHECKOUT_FUTURE_ORDER_NOTIFICATION: FeatureList = [Mervos, ZAQ];
/**
 * While the store is open, checkout is available only within the order-ahead hours, in which the store takes app
 * orders.
 */
export const CHECK_OA_AND_STORE_OPEN_STATUS: FeatureList = [Nobix];
/**
 * While the store is open, checkout is also available outside the order-ahead hours, in which the store takes app
 * orders.
 */
export const FUTURE_ORDERING_BRANDS: FeatureList = [Mervos, ZAQ];
/**
 * When the sheet for scheduling an order opens, its list of times leaves out the ASAP time. For other brands, it leaves
 * this time out only after the customer has chosen a day.
 */
export const REMOVE_FIRST_SLOT_ASAP: FeatureList = [ZAQ, Nobix];
/**
 * The sheet for scheduling an order doesn't offer the store's opening time. If the store opens at 10:00, the first time
 * is after 10:00.
 */
export const REMOVE_STORE_OPENING_SLOT: FeatureList = [Mervos];
/** After an order was placed, the chosen time is reset to ASAP. */
export const SET_FULFILLMENT_TIME_TO_ASAP_ON_ORDER_SUCCESS: FeatureList = [Mervos, ZAQ, Nobix];
/**
 * A store's status line, such as "Closing Soon", depends only on the opening hours. For other brands, it also depends
 * on the order-ahead hours, in which the store takes app orders.
 */
export const SHOULD_USE_SIMPLE_STORE_WORKING_SCHEDULE_LOGIC: FeatureList = [Mervos, ZAQ];
/**
 * When the app calculates the date of a weekday in the store's hours, the week starts on Monday. For other brands, it
 * starts on Sunday.
 */
export const START_WEEK_FROM_MONDAY: FeatureList = [Nobix];
/** While the store is closed, a banner under the header says that it accepts only future orders. */
export const STORE_CLOSED_FUTURE_ORDER: FeatureList = [Mervos];
