export const NETWORK_ERROR = 'NETWORK_ERROR';
export const TIMEOUT_ERROR = 'TIMEOUT_ERROR';
export const SERVER_ERROR = 'SERVER_ERROR';
export const CLIENT_ERROR = 'CLIENT_ERROR';

/** A request that fails with one of these statuses is never repeated. */
export const errorCodesToIgnore: readonly number[] = [400, 403, 404, 406, 401];

export const LOCATION_FIRST_PAGE = 0;

/** The `code` of every refusal that concerns a restaurant which has left the directory. */
export const LOCATION_NOT_FOUND = 'LOCATION_NOT_FOUND';

export const PREDICTION_TYPES = 'address';
export const PREDICTION_RESTRICTIONS = 'country:us|country:pr|country:vi|country:gu|country:mp';

/** Global: use it with `String.match`, since `test` and `exec` would remember where they stopped. */
export const URL_REG_EXPRESSION = /(https?|ftp):\/\/([\w_-]+(?:\.[\w_-]+)+)([\w.,@?^=%&:/~+#-]*)/gm;
