import { inZone, isDateValid, type TimeInput } from '@corvane/core';

/**
 * Formats a date with a Luxon pattern, by default in the phone's time zone. Other strings, such as "ASAP", are returned
 * unchanged.
 */
export function format(date: TimeInput | null | undefined, pattern: string, timeZone?: string | null): string {
  if (date && isDateValid(date)) return inZone(date, timeZone).toFormat(pattern);
  return typeof date === 'string' ? date : '';
}

/** Returns, for example, "1st", "22nd" or "13th". Luxon has no pattern for them. */
export function ordinalOf(day: number): string {
  const isTeen = day >= 11 && day <= 13;
  return `${day}${(isTeen ? undefined : ['th', 'st', 'nd', 'rd'][day % 10]) ?? 'th'}`;
}
