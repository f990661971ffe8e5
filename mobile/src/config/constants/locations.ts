/** How many stores a search returns for each page of its results. */
export const LOCATION_STORE_RESPONSE_SIZE_PER_QUERY = 10;

/** How many degrees a map spans around a known position. */
export const DEFAULT_DELTA = 0.05;
/** How many degrees the checkout's small map spans around the chosen store. */
export const CHECKOUT_DELTA = 0.008;
