import type { ValidityInterval } from '../../domain/records/menu';
import { inZone, type TimeInput } from './inZone';

const WEEKDAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/** Converts Luxon's weekday to a name, such as 1 to "MONDAY". */
export const weekdayName = (weekday: number): string => WEEKDAYS[weekday - 1] ?? '';

/** Returns the next weekday in capitals, such as "TUESDAY" for "Monday". */
export function dayAfter(weekday = ''): string | undefined {
  const position = WEEKDAYS.indexOf(weekday.toUpperCase());
  return position < 0 ? undefined : WEEKDAYS[(position + 1) % WEEKDAYS.length];
}

function rangeOn(weekday: string, intervals: ValidityInterval[], kind: keyof ValidityInterval) {
  const entries = intervals.flatMap((interval) => interval[kind] ?? []);
  const [start, end] = entries.find((entry) => entry.dayOfTheWeek?.includes(weekday))?.value?.split('/') ?? [];
  return start && end ? { start, end } : undefined;
}

function minuteOfDay(clockTime: string): number {
  const [hours, minutes] = clockTime.split(':');
  return Number(hours) * 60 + Number(minutes);
}

/**
 * True if the category or product is served at this time. Only the first time range of each weekday counts. A range
 * past midnight ("22:00/02:00") never matches.
 */
export function isValidAtTime(
  item: { validityIntervals?: ValidityInterval[] | null } | undefined,
  time: TimeInput = Date.now(),
  timeZone?: string,
): boolean {
  const intervals = item?.validityIntervals;
  if (!intervals?.length) return true;

  const local = inZone(time, timeZone);
  const dates = rangeOn(weekdayName(local.weekday), intervals, 'Date');
  const hours = rangeOn(weekdayName(local.weekday), intervals, 'Time');
  if (!dates || !hours) return false;

  const minute = local.hour * 60 + local.minute;
  // On the end date itself, the item can't be ordered any more, because `dates.end` means 00:00 of that day.
  return (
    minuteOfDay(hours.start) <= minute &&
    minute <= minuteOfDay(hours.end) &&
    inZone(dates.start, timeZone) <= local &&
    local <= inZone(dates.end, timeZone)
  );
}
