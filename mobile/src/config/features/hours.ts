import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** When the app looks up a store's hours for a date, it applies holiday hours and temporary closures. */
export const APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS: BrandList = [Mervos, ZAQ, Nobix];
/** The app stops taking orders some minutes before a store's hours for app orders ("order ahead") end. */
export const APPLY_ORDER_AHEAD_THRESHOLD: BrandList = [Nobix];
/** An ASAP order also shows its time, as in "ASAP 6:00 PM". */
export const BRANDS_WITH_ASAP_TEXT_AND_TIME: BrandList = [ZAQ];
/**
 * Customers can only order ASAP, unless the remote configuration's `showFutureOrder` lets them choose a time. The list
 * also decides details such as the style of home's headings.
 */
export const BRANDS_WITH_ASAP_TIMESLOTS: BrandList = [Mervos];
/**
 * If the flag `BRAND_WITH_PICKUP_TIMESLOTS_ENABLED` is off, the app calculates pickup times from the opening hours. The
 * list also hides checkout's hint that times after midnight belong to the next day.
 */
export const BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION: BrandList = [Nobix];
/**
 * Buttons below the app's header show and change the order's type, day and time slot. If a dish in the bag isn't served
 * at the chosen time, checkout is disabled. The list also decides details such as the style of home's headings.
 */
export const BRANDS_WITH_HEADER_TIMESLOTS: BrandList = [ZAQ];
/**
 * For a delivery, checkout's date picker includes today, even if only later days have available times. Other brands'
 * pickers start with the first available day.
 */
export const BRANDS_WITH_MINIMUM_DATE_TODAY: BrandList = [Mervos];
/** For a pickup, the app asks the back end for the earliest possible time (the next available time slot). */
export const BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT: BrandList = [ZAQ];
/** The time of an ASAP order comes from the pricing response. Nobix isn't listed, but does the same for deliveries. */
export const BRANDS_WITH_ASAP_TIME_FROM_PRICING: BrandList = [ZAQ];
/** A toast confirms that the customer has changed the pickup or delivery time. */
export const BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION: BrandList = [Nobix];
/**
 * While the chosen store takes no app orders, customers can't check out or pay. A banner under the header informs them.
 */
export const BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT: BrandList = [Nobix];
/** Every order is for one of the back end's time slots. If there are none, checkout is unavailable. */
export const BRANDS_WITH_TIMESLOTS: BrandList = [ZAQ];
/**
 * The toast about an unavailable time is shown at the bottom. This has no effect at present, because Mervos shows a
 * banner instead.
 */
export const BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM: BrandList = [Mervos];
/** If the store can prepare the order later, but not now, checkout says so. */
export const CHECKOUT_FUTURE_ORDER_NOTIFICATION: BrandList = [Mervos, ZAQ];
/**
 * Customers can check out only while the store takes app orders ("order ahead", OA), not during all its opening hours.
 */
export const CHECK_OA_AND_STORE_OPEN_STATUS: BrandList = [Nobix];
/**
 * The store's separate hours for app orders ("order ahead", OA) don't limit checkout. Despite the name, the list
 * doesn't decide whether customers can order for later.
 */
export const FUTURE_ORDERING_BRANDS: BrandList = [Mervos, ZAQ];
/** The sheet for scheduling an order leaves out the time slot that "ASAP" already offers. */
export const REMOVE_FIRST_SLOT_ASAP: BrandList = [ZAQ, Nobix];
/**
 * The sheet for scheduling an order doesn't offer the store's opening time. If the store opens at 10:00, the first time
 * is after 10:00.
 */
export const REMOVE_STORE_OPENING_SLOT: BrandList = [Mervos];
/** After an order was placed, the chosen time is reset to ASAP. */
export const SET_FULFILLMENT_TIME_TO_ASAP_ON_ORDER_SUCCESS: BrandList = [Mervos, ZAQ, Nobix];
/** A store's status line, such as "Closing Soon", ignores the store's order-ahead hours (the hours for app orders). */
export const SHOULD_USE_SIMPLE_STORE_WORKING_SCHEDULE_LOGIC: BrandList = [Mervos, ZAQ];
/**
 * In `dateOnWeekday`, weeks start on Monday instead of Sunday. On a Wednesday, "Sunday" then means the coming Sunday,
 * not the past one.
 */
export const START_WEEK_FROM_MONDAY: BrandList = [Nobix];
/** If the store only takes orders for later, a banner under the header says so. */
export const STORE_CLOSED_FUTURE_ORDER: BrandList = [Mervos];
