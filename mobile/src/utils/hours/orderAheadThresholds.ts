import type { DateTime } from 'luxon';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING,
} from '../../config/constants/time';
import type { OpeningWindow } from './openingWindow';

/** Returns when the store begins to take orders in the app: `minutes` after `open`. "OA" means "order ahead". */
export const addOAOpeningThreshold = (open: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING) =>
  open.plus({ minutes });

/** Returns when the store stops taking orders in the app: `minutes` before `close`. "OA" means "order ahead". */
export const addOAClosingThreshold = (close: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING) =>
  close.minus({ minutes });

/**
 * Returns the part of the window in which the store takes orders in the app. Thresholds can shorten the window at both
 * ends.
 */
export const withThresholds = ({ open, close }: OpeningWindow): OpeningWindow => ({
  open: addOAOpeningThreshold(open),
  close: addOAClosingThreshold(close),
});
