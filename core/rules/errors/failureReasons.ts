import { fieldAt, textAt } from '../values/isRecord';

/** Marks an error of the delivery check. Don't compare with it: use `isOutOfDeliveryZone`. */
export const OUT_OF_DELIVERY_ZONE = 'Selected location is not in delivery zone.';
/** Marks an error of the search for a place. Don't compare with it: use `isUnknownPlace`. */
export const UNKNOWN_PLACE = 'Invalid location.';

/**
 * True if the error says that no restaurant delivers to the place. False if the check itself failed, for example
 * without a connection.
 */
export const isOutOfDeliveryZone = (error: unknown) => textAt(error, 'error') === OUT_OF_DELIVERY_ZONE;

/**
 * True if the error says that the map service knows no place of that name. False if the search itself failed, for
 * example without a connection.
 */
export const isUnknownPlace = (error: unknown) => textAt(error, 'error') === UNKNOWN_PLACE;

/**
 * True if the call was aborted, as a sign-out does, or failed because the customer's session has ended. Show no error
 * message for such a call: the customer is told about the sign-out itself.
 */
export const isAbortedOrSignedOut = (error: unknown) =>
  textAt(error, 'name') === 'AbortError' || fieldAt(error, 'isSignedOut') === true;
