/** Minutes. */
export const APP_CONFIG_REFRESH_FREQUENCY = 30;
/** Minutes. */
export const PERSONALIZATION_CONFIG_REFRESH_FREQUENCY = 30;
/** Milliseconds. */
export const UNAVAILABLE_MENU_SERVICE_FREQUENCY = 60_000;
/** Milliseconds. */
export const MENU_REFRESH_FREQUENCY = 1_440_000;
/** Milliseconds. */
export const MIN_MENU_REFRESH_FREQUENCY = 900_000;
export const ORDER_STATUS_INTERVAL_MS = 10_000;
