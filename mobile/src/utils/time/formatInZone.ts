import { inZone, isDateValid, type TimeInput } from '@corvane/core';

/** The date in Luxon's pattern, in the zone or else the phone's. A text that is no date, like "ASAP", stays as it is. */
export function format(date: TimeInput | null | undefined, pattern: string, timeZone?: string | null): string {
  if (date && isDateValid(date)) return inZone(date, timeZone).toFormat(pattern);
  return typeof date === 'string' ? date : '';
}

/** "1st", "22nd", "13th". Luxon has no pattern for these. */
export function ordinalOf(day: number): string {
  const isTeen = day >= 11 && day <= 13;
  return `${day}${(isTeen ? undefined : ['th', 'st', 'nd', 'rd'][day % 10]) ?? 'th'}`;
}
