import { fieldAt, textAt } from '../values/isRecord';

/** To check for this error, use `isOutOfDeliveryZone`. */
export const OUT_OF_DELIVERY_ZONE = 'Selected location is not in delivery zone.';
/** To check for this error, use `isUnknownPlace`. */
export const UNKNOWN_PLACE = 'Invalid location.';

export const isOutOfDeliveryZone = (error: unknown) => textAt(error, 'error') === OUT_OF_DELIVERY_ZONE;

/** True if the map service doesn't know the place. False if the search itself has failed. */
export const isUnknownPlace = (error: unknown) => textAt(error, 'error') === UNKNOWN_PLACE;

/** True if the call was aborted or the session has ended. Usually, no error message is needed then. */
export const isAbortedOrSignedOut = (error: unknown) =>
  textAt(error, 'name') === 'AbortError' || fieldAt(error, 'isSignedOut') === true;
