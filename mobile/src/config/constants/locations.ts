/** How many stores each response of a search contains at most. */
export const LOCATION_STORE_RESPONSE_SIZE_PER_QUERY = 10;

/** The store map's zoom, in degrees of latitude and longitude. */
export const DEFAULT_DELTA = 0.05;
/** The zoom of checkout's small map, in degrees. */
export const CHECKOUT_DELTA = 0.008;
