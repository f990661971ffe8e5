/** The page size of a store search: how many stores each response contains at most. */
export const LOCATION_STORE_RESPONSE_SIZE_PER_QUERY = 10;

/** The store map's zoom around a restaurant or an address: how many degrees of latitude and longitude it shows. */
export const DEFAULT_DELTA = 0.05;
/** The zoom of checkout's small map: how many degrees of latitude and longitude it shows. */
export const CHECKOUT_DELTA = 0.008;
