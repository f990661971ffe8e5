import { ASAP } from '../../domain/constants/fulfillment';
import { inZone, type TimeInput } from './inZone';

type OptionalTime = TimeInput | null | undefined;

export const getCurrentTimeInSeconds = (): number => Math.trunc(Date.now() / 1000);

/** True if the value can be read as a time. False for `ASAP`. */
export const isDateValid = (date: OptionalTime): boolean => !!date && inZone(date).isValid;

/**
 * True if `first` is before `second`. If `first` is missing, compares the present time. False if `second` is missing or
 * a time is invalid.
 */
export function isTimeBefore(first: OptionalTime, second: OptionalTime, timeZone?: string): boolean {
  return !!second && inZone(first || Date.now(), timeZone).toMillis() < inZone(second, timeZone).toMillis();
}

/** True if both times are the same moment. False if one of them is missing. */
export function isSameInstant(first: OptionalTime, second: OptionalTime, timeZone?: string): boolean {
  return !!first && !!second && inZone(first, timeZone).toMillis() === inZone(second, timeZone).toMillis();
}

/** True if `date` has passed, or if it can't be read. False if `date` is missing. */
export const isDateElapsed = (date: OptionalTime, timeZone?: string): boolean =>
  !!date && !isTimeBefore(Date.now(), date, timeZone);

/**
 * True for `ASAP` and times in the future. To let customers keep a chosen time that has passed, pass it as
 * `previouslySelected`.
 */
export function isTimeStillAvailable(time: OptionalTime, timeZone?: string, previouslySelected?: OptionalTime) {
  return isSameInstant(time, previouslySelected, timeZone) || time === ASAP || isTimeBefore(Date.now(), time, timeZone);
}

/** True if the date is before today in this time zone. Also true if the date is invalid or the time zone is missing. */
export function isDateInPastForTimezone(date?: string | number | null, timeZone?: string): boolean {
  if (!date || !timeZone) return true;
  // Drop the time of day, so that "2024-05-01T00:30:00Z" means May 1 in every time zone. Otherwise, it would mean April
  // 30 in Chicago.
  const day = inZone(typeof date === 'string' ? date.replace(/T.*/, '') : date, timeZone);
  return !day.isValid || day < inZone(Date.now(), timeZone).startOf('day');
}
