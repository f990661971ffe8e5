import type { ValidityInterval } from '../../domain/records/menu';
import { inZone, type TimeInput } from './inZone';

const WEEKDAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/** In capitals. Luxon counts from 1 for Monday. */
export const weekdayName = (weekday: number): string => WEEKDAYS[weekday - 1] ?? '';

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
 * Whether a category may be ordered at that time. The weekday needs both a date range and a time range.
 * The end date counts only with its first instant, and a time range does not wrap past midnight.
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
  return (
    minuteOfDay(hours.start) <= minute &&
    minute <= minuteOfDay(hours.end) &&
    inZone(dates.start, timeZone) <= local &&
    local <= inZone(dates.end, timeZone)
  );
}
