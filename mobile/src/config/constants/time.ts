import { t } from '../../locales/t';

/** For opening and closing times, as in "6:00AM". */
export const TIME_PATTERN = 'h:mma';
/** For the time of an order, as in "6:00 AM". */
export const TIME_FORMAT = 'h:mm a';
/** The same as `TIME_FORMAT`, under another name. @alias */
export const timeFormat = TIME_FORMAT;
/** For the day of an order, as in "Jun, 05". */
export const dateFormat = 'MMM, dd';
/** The format of the back end's opening and closing times. */
export const PICKUP_TIME_FORMAT = 'HH:mm';
export const PICKUP_DATE_FORMAT = 'yyyy-MM-dd';
/** The name of a weekday, such as "Monday". Not used by the app itself, only exported by an `index.ts`. @public */
export const PICKUP_DAY_FORMAT = 'EEEE';
/** A unit of time. Not used by the app itself, only exported by an `index.ts`. @public */
export const MINUTES = 'minutes';
/** The time zone of dates that belong to no store, and of stores whose own time zone is unknown. */
export const DEFAULT_TIMEZONE = 'America/Chicago';

/** The minutes before closing in which the simple status line of a store says "Closing Soon". */
export const CLOSING_SOON_TIME_BUFFER = 30;
/** The minutes before closing in which the order-ahead ("OA") status line of a store warns. */
export const OAHOURS_CLOSE_WARNING = 90;
/**
 * For brands with `APPLY_ORDER_AHEAD_THRESHOLD`, customers can order until this many minutes before the order-ahead
 * hours end.
 */
export const MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING = 20;
/**
 * For brands with `APPLY_ORDER_AHEAD_THRESHOLD`, customers can order from this many minutes after the order-ahead hours
 * begin.
 */
export const MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING = 0;
/** The times that are shown as the beginning and the end of a store's order-ahead hours if its data has none. */
export const OA_OPEN_MARGIN = '05:00';
export const OA_CLOSE_MARGIN = '23:40';

/**
 * The text that customers read for an order "as soon as possible". The Redux store contains the core's `ASAP` instead.
 */
export const ASAP_LABEL = t('checkout.asap');
/** The minutes that the app adds to the preparation time of an ASAP pickup. */
export const PICKUP_ASAP_RESERVE_TIME_IN_MINUTES = 1;
/** The minutes that the back end adds to the preparation time for a delivery. No response contains this number. */
export const DRIVING_MINUTES = 25;
/** The minutes between the time slots that the app computes, and the default preparation time of a store. */
export const NOBIX_INTERVAL_STEP = 5;
/** The time slots from midnight to this hour are also listed under the day before. */
export const EXTEND_HRS_CUTOFF_TIME = '04:00';
/** Checkout marks the time slots before this hour as early morning, because they may be listed under the day before. */
export const EARLY_MORNING_CUTOFF = 4;

/** The texts with which a store's status line can begin. The app recognises the store's status by them. */
export enum EStoreStatus {
  CLOSED_NOW = 'Closed',
  CLOSING_SOON = 'Closing Soon',
  STORE_HOURS_UNAVAILABLE = 'Store hours temporarily unavailable',
}
