/** In minutes. The back end can change this value. */
export const APP_CONFIG_REFRESH_FREQUENCY = 30;
/** Nothing reads this setting. */
export const PERSONALIZATION_CONFIG_REFRESH_FREQUENCY = 30;
/** How often to request the sold-out products, in milliseconds. The back end can change this value. */
export const UNAVAILABLE_MENU_SERVICE_FREQUENCY = 60_000;
/** How often to poll the menu, in milliseconds. The back end can change this value. */
export const MENU_REFRESH_FREQUENCY = 1_440_000;
/** Despite its name, the shortest interval for polling the menu, in milliseconds. */
export const MIN_MENU_REFRESH_FREQUENCY = 900_000;
export const ORDER_STATUS_INTERVAL_MS = 10_000;
