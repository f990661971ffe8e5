// The values of `ResponseError.problem`, which tells why a request has failed.

/** Usually means that no response came, for example because the phone was offline. */
export const NETWORK_ERROR = 'NETWORK_ERROR';
export const TIMEOUT_ERROR = 'TIMEOUT_ERROR';
/**
 * The `ResponseError.problem` if the app couldn't read the server's response. A status such as 500 leads to
 * `CLIENT_ERROR` instead.
 */
export const SERVER_ERROR = 'SERVER_ERROR';
/** The `ResponseError.problem` after any HTTP error status, also after a server error such as 500. */
export const CLIENT_ERROR = 'CLIENT_ERROR';

/** The HTTP statuses after which `withRetries` doesn't retry a request. The caller still gets the error. */
export const errorCodesToIgnore: readonly number[] = [400, 403, 404, 406, 401];

/** The number of the first page of results in a restaurant search. */
export const LOCATION_FIRST_PAGE = 0;

/** The error `code` in the response to a request about a restaurant that no longer exists. */
export const LOCATION_NOT_FOUND = 'LOCATION_NOT_FOUND';

/** The kind of places that are suggested while the customer types: only addresses. */
export const PREDICTION_TYPES = 'address';
/** Only addresses in the US and in these territories are suggested. */
export const PREDICTION_RESTRICTIONS = 'country:us|country:pr|country:vi|country:gu|country:mp';

/** Finds URLs in a string. Use it only with `String.match`, because the flag "g" makes `test` and `exec` stateful. */
export const URL_REG_EXPRESSION = /(https?|ftp):\/\/([\w_-]+(?:\.[\w_-]+)+)([\w.,@?^=%&:/~+#-]*)/gm;
