import { t } from '../../locales/t';

/** Opening and closing times: "6:00AM". */
export const TIME_PATTERN = 'h:mma';
/** Other times: "6:00 AM". */
export const TIME_FORMAT = 'h:mm a';
/** Knip reports duplicate names without the tag. @alias */
export const timeFormat = TIME_FORMAT;
/** The delivery date in checkout: "Jun, 05". */
export const dateFormat = 'MMM, dd';
/** The back end uses this format for opening hours, and analytics for `pickup_time`. */
export const PICKUP_TIME_FORMAT = 'HH:mm';
/** Only for `logPickUpTime`. In events about checkout and purchases, `pickup_date` looks like "06/05/2024". */
export const PICKUP_DATE_FORMAT = 'yyyy-MM-dd';
export { DEFAULT_TIMEZONE } from '@corvane/core';

/** Minutes before closing time. Nobix uses `OAHOURS_CLOSE_WARNING`. */
export const CLOSING_SOON_TIME_BUFFER = 30;

// "OA" (order ahead) stands for a store's hours for orders in the app.

/** Minutes before Nobix' stores close or stop taking app orders. */
export const OAHOURS_CLOSE_WARNING = 90;

/** In the last minutes of their hours, Nobix's stores take no orders, and other brands' stores no ASAP orders. */
export const MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING = 20;
/** How many minutes after the opening Nobix's stores begin to take orders. */
export const MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING = 0;
/** The default if a store has no order-ahead hours for the next seven days. */
export const OA_OPEN_MARGIN = '05:00';
/** The default if no end of the order-ahead hours is known. */
export const OA_CLOSE_MARGIN = '23:40';

/** What customers see. The Redux state contains `ASAP` from `@corvane/core`. */
export const ASAP_LABEL = t('checkout.asap');
/** A safety margin, added to the preparation time. */
export const PICKUP_ASAP_RESERVE_TIME_IN_MINUTES = 1;
/** The back end uses the same number, but doesn't send it. Change both together. */
export const DRIVING_MINUTES = 25;
/** Minutes between two time slots that the app calculates for Nobix. */
export const NOBIX_INTERVAL_STEP = 5;
/** Until this time, a slot can be listed under the previous day: 1:00 AM on Saturday belongs to Friday. */
export const EXTEND_HRS_CUTOFF_TIME = '04:00';
/** The hour of `EXTEND_HRS_CUTOFF_TIME`, so change both together. */
export const EARLY_MORNING_CUTOFF = 4;

/** The beginnings of status lines. They must match `locales/en/shared/stores.ts`. */
export enum EStoreStatus {
  CLOSED_NOW = 'Closed',
  CLOSING_SOON = 'Closing Soon',
  STORE_HOURS_UNAVAILABLE = 'Store hours temporarily unavailable',
}
