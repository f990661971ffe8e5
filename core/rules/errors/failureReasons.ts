import { fieldAt, textAt } from '../values/isRecord';

export const OUT_OF_DELIVERY_ZONE = 'Selected location is not in delivery zone.';
export const UNKNOWN_PLACE = 'Invalid location.';

/** Whether a failed look-up of a delivery place was answered at all: the place is served by no restaurant. */
export const isOutOfDeliveryZone = (error: unknown) => textAt(error, 'error') === OUT_OF_DELIVERY_ZONE;

/** Whether a failed search was answered at all: the map service knows no place of that name. */
export const isUnknownPlace = (error: unknown) => textAt(error, 'error') === UNKNOWN_PLACE;

/**
 * Whether a call ended with its customer's session: the back end refused it for that, or the sign-out gave it up. Of such a
 * call there is nothing to tell, because the customer hears that they have been signed out.
 */
export const isAbortedOrSignedOut = (error: unknown) =>
  textAt(error, 'name') === 'AbortError' || fieldAt(error, 'isSignedOut') === true;
