import { t } from '../../locales/t';

/** The format of a store's opening and closing times in texts, as in "6:00AM". */
export const TIME_PATTERN = 'h:mma';
/** The format of a time in texts about an order, as in "6:00 AM". */
export const TIME_FORMAT = 'h:mm a';
/** The same as `TIME_FORMAT`, under another name. @alias */
export const timeFormat = TIME_FORMAT;
/** The format of the day of an order in texts, as in "Jun, 05". */
export const dateFormat = 'MMM, dd';
/** The format of the back end's opening and closing times. */
export const PICKUP_TIME_FORMAT = 'HH:mm';
/** The format of an order's date in analytics events. */
export const PICKUP_DATE_FORMAT = 'yyyy-MM-dd';
/** The name of a weekday, such as "Monday". Unused. Only `config/index.ts` exports it. @public */
export const PICKUP_DAY_FORMAT = 'EEEE';
/** A unit of time. Unused. Only `config/index.ts` exports it. @public */
export const MINUTES = 'minutes';
/** The time zone of dates that belong to no store, and of stores whose own time zone is unknown. */
export const DEFAULT_TIMEZONE = 'America/Chicago';

/**
 * How many minutes before closing time a store's status changes to "Closing Soon". Only for brands whose status line
 * ignores the order-ahead hours.
 */
export const CLOSING_SOON_TIME_BUFFER = 30;
/**
 * How many minutes before closing time a store's status line begins to warn. Only for brands whose status line also
 * depends on the order-ahead ("OA") hours, in which a store takes app orders.
 */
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
/** The time that is shown as the beginning of a store's order-ahead hours if the store's data has none. */
export const OA_OPEN_MARGIN = '05:00';
/** The time that is shown as the end of a store's order-ahead hours if the store's data has none. */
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
/**
 * The time slots between midnight and this hour are listed twice: under their own day, and under the day before,
 * because customers see them as part of that night.
 */
export const EXTEND_HRS_CUTOFF_TIME = '04:00';
/** Checkout marks the time slots before this hour as early morning, because they may be listed under the day before. */
export const EARLY_MORNING_CUTOFF = 4;

/** The texts with which a store's status line can begin. The app recognises the store's status by them. */
export enum EStoreStatus {
  CLOSED_NOW = 'Closed',
  CLOSING_SOON = 'Closing Soon',
  STORE_HOURS_UNAVAILABLE = 'Store hours temporarily unavailable',
}
