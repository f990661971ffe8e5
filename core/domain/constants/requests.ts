/** Usually, no response came, for example because the phone was offline. */
export const NETWORK_ERROR = 'NETWORK_ERROR';
export const TIMEOUT_ERROR = 'TIMEOUT_ERROR';
/** The response couldn't be read. A status such as 500 is a `CLIENT_ERROR`. */
export const SERVER_ERROR = 'SERVER_ERROR';
/** Any HTTP error status, also 500. */
export const CLIENT_ERROR = 'CLIENT_ERROR';

/** `withRetries` doesn't retry a request after these HTTP statuses. */
export const errorCodesToIgnore: readonly number[] = [400, 403, 404, 406, 401];

export const LOCATION_FIRST_PAGE = 0;

export const LOCATION_NOT_FOUND = 'LOCATION_NOT_FOUND';

/** Only addresses are suggested. */
export const PREDICTION_TYPES = 'address';
/** The US and these territories. */
export const PREDICTION_RESTRICTIONS = 'country:us|country:pr|country:vi|country:gu|country:mp';

/** Use it only with `String.match`, because the flag "g" makes `test` and `exec` stateful. */
export const URL_REG_EXPRESSION = /(https?|ftp):\/\/([\w_-]+(?:\.[\w_-]+)+)([\w.,@?^=%&:/~+#-]*)/gm;
