import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

export const APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS: BrandList = [Mervos, ZAQ, Nobix];
/** The app stops taking orders some minutes before a store's order-ahead hours end. */
export const APPLY_ORDER_AHEAD_THRESHOLD: BrandList = [Nobix];
/** As in "ASAP 6:00 PM". */
export const BRANDS_WITH_ASAP_TEXT_AND_TIME: BrandList = [ZAQ];
/**
 * Customers can only order ASAP, unless the remote config's `showFutureOrder` is on. Also decides details such as the
 * style of home's headings.
 */
export const BRANDS_WITH_ASAP_TIMESLOTS: BrandList = [Mervos];
/**
 * The app calculates the time slots if the flag `BRAND_WITH_PICKUP_TIMESLOTS_ENABLED` is off. Also hides checkout's
 * hint about times after midnight.
 */
export const BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION: BrandList = [Nobix];
/** The order's type, day and time are chosen below the header. A dish that isn't served then disables checkout. */
export const BRANDS_WITH_HEADER_TIMESLOTS: BrandList = [ZAQ];
/** The date picker for a delivery includes today, even if only later days have times. */
export const BRANDS_WITH_MINIMUM_DATE_TODAY: BrandList = [Mervos];
/** For a pickup, the app asks the back end for the earliest possible time. */
export const BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT: BrandList = [ZAQ];
/** The price response contains an ASAP order's time. Nobix isn't listed, but does the same for deliveries. */
export const BRANDS_WITH_ASAP_TIME_FROM_PRICING: BrandList = [ZAQ];
/** A toast confirms a new pickup or delivery time. */
export const BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION: BrandList = [Nobix];
/** While the chosen store takes no app orders, customers can't check out or pay. */
export const BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT: BrandList = [Nobix];
/** Every order is for one of the back end's time slots. If there are none, checkout is unavailable. */
export const BRANDS_WITH_TIMESLOTS: BrandList = [ZAQ];
/** No effect, because Mervos shows a banner instead. */
export const BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM: BrandList = [Mervos];
/** Checkout shows a banner if the store can prepare the order later, but not now. */
export const CHECKOUT_FUTURE_ORDER_NOTIFICATION: BrandList = [Mervos, ZAQ];
/** Customers can check out only while the store takes app orders, not during all its opening hours. */
export const CHECK_OA_AND_STORE_OPEN_STATUS: BrandList = [Nobix];
/** Despite its name, order-ahead hours don't limit checkout. */
export const FUTURE_ORDERING_BRANDS: BrandList = [Mervos, ZAQ];
/** The sheet for scheduling opens without the time slot that "ASAP" already offers. */
export const REMOVE_FIRST_SLOT_ASAP: BrandList = [ZAQ, Nobix];
/** If the store opens at 10:00, the first time is after 10:00. */
export const REMOVE_STORE_OPENING_SLOT: BrandList = [Mervos];
export const SET_FULFILLMENT_TIME_TO_ASAP_ON_ORDER_SUCCESS: BrandList = [Mervos, ZAQ, Nobix];
/** A store's status line ignores the order-ahead hours. */
export const SHOULD_USE_SIMPLE_STORE_WORKING_SCHEDULE_LOGIC: BrandList = [Mervos, ZAQ];
/** On a Wednesday, `dateOnWeekday` returns the coming Sunday for "Sunday", not the past one. */
export const START_WEEK_FROM_MONDAY: BrandList = [Nobix];
/** If the store only takes orders for later, a banner says so. */
export const STORE_CLOSED_FUTURE_ORDER: BrandList = [Mervos];
