import { t } from '../../locales/t';

/** Opening and closing times: 6:00AM */
export const TIME_PATTERN = 'h:mma';
/** The time of an order, on every screen: 6:00 AM */
export const TIME_FORMAT = 'h:mm a';
/** @alias */
export const timeFormat = TIME_FORMAT;
/** The day of an order: Jun, 05 */
export const dateFormat = 'MMM, dd';
/** How the back end writes opening and closing times. */
export const PICKUP_TIME_FORMAT = 'HH:mm';
export const PICKUP_DATE_FORMAT = 'yyyy-MM-dd';
/** @public */
export const PICKUP_DAY_FORMAT = 'EEEE';
/** @public */
export const MINUTES = 'minutes';
export const DEFAULT_TIMEZONE = 'America/Chicago';

/** Minutes before closing from which the simple status line says "Closing Soon". */
export const CLOSING_SOON_TIME_BUFFER = 30;
/** The same for the status line that knows of ordering ahead ("OA"). */
export const OAHOURS_CLOSE_WARNING = 90;
export const MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING = 20;
export const MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING = 0;
/** The order-ahead times named for a store that gives none. */
export const OA_OPEN_MARGIN = '05:00';
export const OA_CLOSE_MARGIN = '23:40';

/** What the customer reads. The state holds the core's `ASAP`. */
export const ASAP_LABEL = t('checkout.asap');
export const PICKUP_ASAP_RESERVE_TIME_IN_MINUTES = 1;
/** What the back end adds to a restaurant's preparation time for a delivery. No record of its names it. */
export const DRIVING_MINUTES = 25;
/** Minutes between the slots computed on the phone, and the preparation time of a store that gives none. */
export const NOBIX_INTERVAL_STEP = 5;
/** Times up to here are also offered with the evening before. */
export const EXTEND_HRS_CUTOFF_TIME = '04:00';
/** A slot before this hour counts as early morning. */
export const EARLY_MORNING_CUTOFF = 4;

/** Words of the status line that screens compare with. */
export enum EStoreStatus {
  CLOSED_NOW = 'Closed',
  CLOSING_SOON = 'Closing Soon',
  STORE_HOURS_UNAVAILABLE = 'Store hours temporarily unavailable',
}
