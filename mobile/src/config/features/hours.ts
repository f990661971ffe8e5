import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The store-hours rules apply holiday hours and temporary-closure exceptions. */
export const APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS: FeatureList = [Mervos, ZAQ, Nobix];
/** The store-hours rules narrow the order-ahead window by the opening and closing thresholds. */
export const APPLY_ORDER_AHEAD_THRESHOLD: FeatureList = [Nobix];
/** An as-soon-as-possible time shows the ASAP label followed by the time. */
export const BRANDS_WITH_ASAP_TEXT_AND_TIME: FeatureList = [ZAQ];
/** The back end's time slots include an as-soon-as-possible slot. */
export const BRANDS_WITH_ASAP_TIMESLOTS: FeatureList = [Mervos];
/** Time slots are computed on the phone from the store hours instead of taken from the back end. */
export const BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION: FeatureList = [Nobix];
/** The time-slot line and the no-time-slots banner under the app header and on home's recent-order blocks. */
export const BRANDS_WITH_HEADER_TIMESLOTS: FeatureList = [ZAQ];
/** Checkout's delivery date picker starts today instead of at the first listed time. */
export const BRANDS_WITH_MINIMUM_DATE_TODAY: FeatureList = [Mervos];
/** The back end is asked for the next available time slot. */
export const BRANDS_WITH_NEXT_AVAILABLE_TIMESLOT: FeatureList = [ZAQ];
/**
 * Point-of-sale time slots: a changed fulfilment time triggers the checkout-time listener, and request bodies carry
 * the slot.
 */
export const BRANDS_WITH_POS_TIMESLOTS: FeatureList = [ZAQ];
/** A changed fulfilment time shows the pickup notification. */
export const BRANDS_WITH_SHOW_PICK_UP_NOTIFICATION: FeatureList = [Nobix];
/** Ordering counts as unavailable when the store or order-ahead hours do not allow it. */
export const BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT: FeatureList = [Nobix];
/** Checkout needs time slots from the back end (checkout availability), and request bodies say so. */
export const BRANDS_WITH_TIMESLOTS: FeatureList = [ZAQ];
/** The time-unavailable toast shows at the bottom instead of under the header. */
export const BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM: FeatureList = [Mervos];
/** Checkout shows the future-order notice when the store is unavailable. */
export const CHECKOUT_FUTURE_ORDER_NOTIFICATION: FeatureList = [Mervos, ZAQ];
/** Checkout is available when the store and its order-ahead hours are open. */
export const CHECK_OA_AND_STORE_OPEN_STATUS: FeatureList = [Nobix];
/** Ordering for a later time is offered when nothing else blocks checkout. */
export const FUTURE_ORDERING_BRANDS: FeatureList = [Mervos, ZAQ];
/** The checkout time sheet leaves out the first slot when as-soon-as-possible is shown. */
export const REMOVE_FIRST_SLOT_ASAP: FeatureList = [ZAQ, Nobix];
/** Checkout's day lists leave out the time equal to the store's opening time. */
export const REMOVE_STORE_OPENING_SLOT: FeatureList = [Mervos];
/** The fulfilment time returns to as soon as possible after a successful order. */
export const SET_FULFILLMENT_TIME_TO_ASAP_ON_ORDER_SUCCESS: FeatureList = [Mervos, ZAQ, Nobix];
/** The store status line uses the simple rule; other brands use the order-ahead-aware one. */
export const SHOULD_USE_SIMPLE_STORE_WORKING_SCHEDULE_LOGIC: FeatureList = [Mervos, ZAQ];
/** Store-hours weekday arithmetic starts weeks on Monday (otherwise on Sunday). */
export const START_WEEK_FROM_MONDAY: FeatureList = [Nobix];
/** The header shows the store-closed, future-orders-only banner. */
export const STORE_CLOSED_FUTURE_ORDER: FeatureList = [Mervos];
