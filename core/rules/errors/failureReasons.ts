import { textAt } from '../values/isRecord';

export const OUT_OF_DELIVERY_ZONE = 'Selected location is not in delivery zone.';
export const UNKNOWN_PLACE = 'Invalid location.';

/** Whether a failed look-up of a delivery place was answered at all: the place is served by no restaurant. */
export const isOutOfDeliveryZone = (error: unknown) => textAt(error, 'error') === OUT_OF_DELIVERY_ZONE;

/** Whether a failed search was answered at all: the map service knows no place of that name. */
export const isUnknownPlace = (error: unknown) => textAt(error, 'error') === UNKNOWN_PLACE;

/** Whether a call ended because it was given up, as a sign-out does with the customer's calls: nobody is left to tell. */
export const isGivenUp = (error: unknown) => textAt(error, 'name') === 'AbortError';
