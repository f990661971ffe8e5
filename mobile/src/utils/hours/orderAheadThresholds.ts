import type { DateTime } from 'luxon';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING,
} from '../../config/constants/time';
import type { OpeningWindow } from './openingWindow';

export const addOAOpeningThreshold = (open: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING) =>
  open.plus({ minutes });

export const addOAClosingThreshold = (close: DateTime, minutes = MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING) =>
  close.minus({ minutes });

/** Returns the part of an opening window in which the store takes orders. */
export const withThresholds = ({ open, close }: OpeningWindow): OpeningWindow => ({
  open: addOAOpeningThreshold(open),
  close: addOAClosingThreshold(close),
});
