import { inZone, isDateValid, type TimeInput } from '@corvane/core';

/** By default, in the phone's time zone. A string that isn't a date, such as "ASAP", stays unchanged. */
export function format(date: TimeInput | null | undefined, pattern: string, timeZone?: string | null): string {
  if (date && isDateValid(date)) return inZone(date, timeZone).toFormat(pattern);
  return typeof date === 'string' ? date : '';
}

/** For example, "22nd". Luxon has no pattern for this. */
export function ordinalOf(day: number): string {
  const isTeen = day >= 11 && day <= 13;
  return `${day}${(isTeen ? undefined : ['th', 'st', 'nd', 'rd'][day % 10]) ?? 'th'}`;
}
