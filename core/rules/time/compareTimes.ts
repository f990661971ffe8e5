import { ASAP } from '../../domain/constants/fulfillment';
import { inZone, type TimeInput } from './inZone';

type OptionalTime = TimeInput | null | undefined;

export const getCurrentTimeInSeconds = (): number => Math.trunc(Date.now() / 1000);

/** False for `ASAP`. */
export const isDateValid = (date: OptionalTime): boolean => !!date && inZone(date).isValid;

/** A missing `first` means the present time. False if `second` is missing or a time is invalid. */
export function isTimeBefore(first: OptionalTime, second: OptionalTime, timeZone?: string): boolean {
  return !!second && inZone(first || Date.now(), timeZone).toMillis() < inZone(second, timeZone).toMillis();
}

/** False if one of the times is missing. */
export function isSameInstant(first: OptionalTime, second: OptionalTime, timeZone?: string): boolean {
  return !!first && !!second && inZone(first, timeZone).toMillis() === inZone(second, timeZone).toMillis();
}

/** Also true if `date` can't be read. False if `date` is missing. */
export const isDateElapsed = (date: OptionalTime, timeZone?: string): boolean =>
  !!date && !isTimeBefore(Date.now(), date, timeZone);

/** True for `ASAP` and future times. Also true for `previouslySelected`, even if this time has passed. */
export function isTimeStillAvailable(time: OptionalTime, timeZone?: string, previouslySelected?: OptionalTime) {
  return isSameInstant(time, previouslySelected, timeZone) || time === ASAP || isTimeBefore(Date.now(), time, timeZone);
}

/** Also true if the date is invalid or the time zone is missing. */
export function isDateInPastForTimezone(date?: string | number | null, timeZone?: string): boolean {
  if (!date || !timeZone) return true;
  // "2024-05-01T00:30:00Z" means May 1 in every time zone. With the time of day, it would be April 30 in Chicago.
  const day = inZone(typeof date === 'string' ? date.replace(/T.*/, '') : date, timeZone);
  return !day.isValid || day < inZone(Date.now(), timeZone).startOf('day');
}
