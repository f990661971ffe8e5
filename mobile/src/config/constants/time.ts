import { t } from '../../locales/t';

/** The format of opening and closing times in texts, without a space: "6:00AM". */
export const TIME_PATTERN = 'h:mma';
/** The format of other times in texts, with a space: "6:00 AM". For opening and closing times, use `TIME_PATTERN`. */
export const TIME_FORMAT = 'h:mm a';
/**
 * Another name for `TIME_FORMAT`. The tag at the end tells Knip, which checks the exports, that both names are
 * intended. @alias
 */
export const timeFormat = TIME_FORMAT;
/**
 * The format of the delivery date in checkout, as in "Jun, 05". For dates in requests, use `DATE_FORMAT` from
 * `dateFormats.ts`.
 */
export const dateFormat = 'MMM, dd';
/**
 * The 24-hour format, such as "21:30". The back end uses it for a store's opening hours, and analytics for the pickup
 * time (`pickup_time`).
 */
export const PICKUP_TIME_FORMAT = 'HH:mm';
/**
 * The format of `pickup_date` in the analytics event of `logPickUpTime`, as in "2024-06-05". In events about checkout
 * and purchases, `pickup_date` looks like "06/05/2024".
 */
export const PICKUP_DATE_FORMAT = 'yyyy-MM-dd';
export { DEFAULT_TIMEZONE } from '@corvane/core';

/**
 * How many minutes before closing time a store's status changes to "Closing Soon". Nobix uses `OAHOURS_CLOSE_WARNING`
 * instead.
 */
export const CLOSING_SOON_TIME_BUFFER = 30;

// A store's "order-ahead hours" ("OA") are its hours for orders in the app.

/**
 * Nobix shows "Closing Soon" this many minutes before a store closes or stops taking app orders. Other brands use
 * `CLOSING_SOON_TIME_BUFFER`.
 */
export const OAHOURS_CLOSE_WARNING = 90;

/**
 * Nobix stops taking app orders this many minutes before a store's order-ahead hours end. Other brands use this
 * constant for ASAP orders.
 */
export const MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING = 20;
/** After a store's hours begin, the app can wait this many minutes before it takes orders. 0 means no wait. */
export const MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING = 0;
/**
 * The default start ("margin") of the order-ahead hours, as a time of day. Used if the store's data contains no such
 * hours for the next seven days.
 */
export const OA_OPEN_MARGIN = '05:00';
/**
 * The default end ("margin") of the order-ahead hours, as a time of day. Used if the store has no such hours for the
 * day.
 */
export const OA_CLOSE_MARGIN = '23:40';

/**
 * The text that customers see for "as soon as possible". The Redux state contains the constant `ASAP` from
 * `@corvane/core` instead.
 */
export const ASAP_LABEL = t('checkout.asap');
/** As a safety margin, the app adds these minutes to the preparation time of an ASAP order. */
export const PICKUP_ASAP_RESERVE_TIME_IN_MINUTES = 1;
/**
 * How many minutes the drive to the customer takes. The back end uses the same number, but doesn't send it. Change both
 * together.
 */
export const DRIVING_MINUTES = 25;
/** The minutes between two time slots that the app calculates for Nobix. */
export const NOBIX_INTERVAL_STEP = 5;
/**
 * The latest time slot that checkout can also list under the previous day. For example, Friday's time slots can include
 * 1:00 AM on Saturday.
 */
export const EXTEND_HRS_CUTOFF_TIME = '04:00';
/**
 * Checkout can mark time slots before this hour with "(Early Morning)". This is the hour of `EXTEND_HRS_CUTOFF_TIME`,
 * so change both together.
 */
export const EARLY_MORNING_CUTOFF = 4;

/**
 * How a store's status line can begin. These texts must match `locales/en/shared/stores.ts`, so that the app recognizes
 * the status.
 */
export enum EStoreStatus {
  CLOSED_NOW = 'Closed',
  CLOSING_SOON = 'Closing Soon',
  STORE_HOURS_UNAVAILABLE = 'Store hours temporarily unavailable',
}

// These constants are kept as public exports of `config/index.ts`. The app doesn't use them.

/** @public */
export const PICKUP_DAY_FORMAT = 'EEEE';
/** The name of a time unit, not a number of minutes. @public */
export const MINUTES = 'minutes';
