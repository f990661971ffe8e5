import type { DateTime } from 'luxon';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING,
} from '../../config/constants/time';
import type { OpeningWindow } from './openingWindow';

/** Returns when the store begins to take orders in the app (order ahead, "OA"): `minutes` after its hours begin. */
export const addOAOpeningThreshold = (open: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING) =>
  open.plus({ minutes });

/** Returns when the store stops taking orders in the app (order ahead, "OA"): `minutes` before its hours end. */
export const addOAClosingThreshold = (close: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING) =>
  close.minus({ minutes });

/**
 * Returns the part of an opening window in which the store takes orders. It ends some minutes before the window does.
 */
export const withThresholds = ({ open, close }: OpeningWindow): OpeningWindow => ({
  open: addOAOpeningThreshold(open),
  close: addOAClosingThreshold(close),
});
