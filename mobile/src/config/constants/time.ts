import { t } from '../../locales/t';

/** The format of opening and closing times in texts, as in "6:00AM". */
export const TIME_PATTERN = 'h:mma';
/** The format of most other times in texts, as in "6:00 AM". */
export const TIME_FORMAT = 'h:mm a';
/** The same as `TIME_FORMAT`, under another name. @alias */
export const timeFormat = TIME_FORMAT;
/** The format of the day in checkout's fields for the delivery time, as in "Jun, 05". */
export const dateFormat = 'MMM, dd';
/** The format of the opening and closing times in the back end's store data, as in "21:30". */
export const PICKUP_TIME_FORMAT = 'HH:mm';
/** The format of an order's date in analytics events. */
export const PICKUP_DATE_FORMAT = 'yyyy-MM-dd';
/** The app never reads this. It is kept because `config/index.ts` exports it. @public */
export const PICKUP_DAY_FORMAT = 'EEEE';
/** The app never reads this. It is kept because `config/index.ts` exports it. @public */
export const MINUTES = 'minutes';
/**
 * The time zone for dates without a store, such as the end of a deal, and for stores whose own time zone is unknown.
 */
export const DEFAULT_TIMEZONE = 'America/Chicago';

/**
 * How many minutes before closing time a store's status changes to "Closing Soon". Some brands use
 * `OAHOURS_CLOSE_WARNING` instead.
 */
export const CLOSING_SOON_TIME_BUFFER = 30;
/**
 * How many minutes before closing time a store's status line begins to warn. For brands whose status line also depends
 * on the order-ahead ("OA") hours, in which the store takes orders in the app.
 */
export const OAHOURS_CLOSE_WARNING = 90;
/**
 * How many minutes before the end of its order-ahead hours a store stops taking orders in the app. For the brands in
 * `APPLY_ORDER_AHEAD_THRESHOLD`.
 */
export const MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING = 20;
/**
 * How many minutes after the start of its order-ahead hours a store begins to take orders in the app. For the brands in
 * `APPLY_ORDER_AHEAD_THRESHOLD`.
 */
export const MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING = 0;
/**
 * The default start of a store's order-ahead hours, in which it takes orders in the app. Texts contain this time if the
 * store's data has no such hours.
 */
export const OA_OPEN_MARGIN = '05:00';
/**
 * The default end of a store's order-ahead hours, in which it takes orders in the app. Texts contain this time if the
 * store's data has no such hours.
 */
export const OA_CLOSE_MARGIN = '23:40';

/**
 * The text that customers read for an order "as soon as possible". The Redux store contains the core's `ASAP` instead.
 */
export const ASAP_LABEL = t('checkout.asap');
/** When the app calculates the time of an ASAP order, it adds these minutes to the preparation time. */
export const PICKUP_ASAP_RESERVE_TIME_IN_MINUTES = 1;
/**
 * How many minutes the back end adds to the preparation time for a delivery. No response contains this number, so the
 * app needs its own copy.
 */
export const DRIVING_MINUTES = 25;
/**
 * The number of minutes between two time slots that the app computes. Also the default preparation time of a store, in
 * minutes.
 */
export const NOBIX_INTERVAL_STEP = 5;
/**
 * If a restaurant is open past midnight, its time slots from midnight to this time are also listed under the day
 * before, because customers see them as part of that night.
 */
export const EXTEND_HRS_CUTOFF_TIME = '04:00';
/**
 * In checkout, time slots before this hour count as early morning. If the restaurant is open past midnight, they can
 * belong to the day before.
 */
export const EARLY_MORNING_CUTOFF = 4;

/**
 * The first words of a store's status line, by which the app recognises the status. If you change them in the locale's
 * texts, change them here, too.
 */
export enum EStoreStatus {
  CLOSED_NOW = 'Closed',
  CLOSING_SOON = 'Closing Soon',
  STORE_HOURS_UNAVAILABLE = 'Store hours temporarily unavailable',
}
