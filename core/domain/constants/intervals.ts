/** How old the configuration may become before the app loads it again, in minutes. The back end can change this. */
export const APP_CONFIG_REFRESH_FREQUENCY = 30;
/** Meant as the interval for refreshing personalized content. At present, the app doesn't use this value. */
export const PERSONALIZATION_CONFIG_REFRESH_FREQUENCY = 30;
/** The default interval for polling the sold-out products, in milliseconds. The back end can change this. */
export const UNAVAILABLE_MENU_SERVICE_FREQUENCY = 60_000;
/** The default interval for polling the menu, in milliseconds. The back end can change this. */
export const MENU_REFRESH_FREQUENCY = 1_440_000;
/** The shortest interval for polling the menu, in milliseconds. The back end can only set a longer interval. */
export const MIN_MENU_REFRESH_FREQUENCY = 900_000;
/** The pause of `pollOrderStatus` between two requests, in milliseconds. */
export const ORDER_STATUS_INTERVAL_MS = 10_000;
