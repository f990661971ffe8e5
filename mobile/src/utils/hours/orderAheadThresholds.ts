import type { DateTime } from 'luxon';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING,
} from '../../config/constants/time';
import type { OpeningWindow } from './openingWindow';

/** Returns the time from which the store takes orders, if its hours begin at `open`. */
export const addOAOpeningThreshold = (open: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING) =>
  open.plus({ minutes });

/** Returns the time until which the store takes orders, if its hours end at `close`. */
export const addOAClosingThreshold = (close: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING) =>
  close.minus({ minutes });

/**
 * Returns the part of an opening window in which the store takes orders. It ends some minutes before the window does.
 */
export const withThresholds = ({ open, close }: OpeningWindow): OpeningWindow => ({
  open: addOAOpeningThreshold(open),
  close: addOAClosingThreshold(close),
});
