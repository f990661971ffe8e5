import { textAt } from '../values/isRecord';

export const UNKNOWN_PLACE = 'Invalid location.';

/** Whether a failed search was answered at all: the map service knows no place of that name. */
export const isUnknownPlace = (error: unknown) => textAt(error, 'error') === UNKNOWN_PLACE;
