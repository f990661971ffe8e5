/** How many minutes old the configuration must be before the app refetches it. The back end can change this value. */
export const APP_CONFIG_REFRESH_FREQUENCY = 30;
/**
 * Meant as the time between two refreshes of personalized content. Nothing reads this setting, so its unit is unknown.
 */
export const PERSONALIZATION_CONFIG_REFRESH_FREQUENCY = 30;
/**
 * The default time between two requests for the sold-out ("unavailable") products, in milliseconds. The back end can
 * change this value.
 */
export const UNAVAILABLE_MENU_SERVICE_FREQUENCY = 60_000;
/** The default interval for polling the menu, in milliseconds. The back end can change this. */
export const MENU_REFRESH_FREQUENCY = 1_440_000;
/**
 * The shortest interval for polling the menu, in milliseconds. Despite the name, not a minimum frequency. The back end
 * can only set a longer interval.
 */
export const MIN_MENU_REFRESH_FREQUENCY = 900_000;
/** The pause of `pollOrderStatus` between two requests, in milliseconds. */
export const ORDER_STATUS_INTERVAL_MS = 10_000;
