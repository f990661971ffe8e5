import type { DateTime } from 'luxon';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING,
} from '../../config/constants/time';
import type { OpeningWindow } from './openingWindow';

/** Returns when the store begins to take app orders ("order ahead", OA): `minutes` after `open`. */
export const addOAOpeningThreshold = (open: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING) =>
  open.plus({ minutes });

/**
 * Returns when the store stops taking app orders ("order ahead", OA): `minutes` are subtracted from `close`, not added.
 */
export const addOAClosingThreshold = (close: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING) =>
  close.minus({ minutes });

/** Returns the opening window, shortened to the time in which the store takes app orders. */
export const getOrderingWindow = ({ open, close }: OpeningWindow): OpeningWindow => ({
  open: addOAOpeningThreshold(open),
  close: addOAClosingThreshold(close),
});
