import type { DateTime } from 'luxon';
import type { ValidityInterval } from '../../domain/records/menu';
import { inZone, type TimeInput } from './inZone';

const WEEKDAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/** Luxon's weekday 1 becomes "MONDAY". */
export const weekdayName = (weekday: number): string => WEEKDAYS[weekday - 1] ?? '';

/** Returns "TUESDAY" for "Monday". */
export function dayAfter(weekday = ''): string | undefined {
  const position = WEEKDAYS.indexOf(weekday.toUpperCase());
  return position < 0 ? undefined : WEEKDAYS[(position + 1) % WEEKDAYS.length];
}

const MINUTES_PER_DAY = 24 * 60;

function minuteOfDay(clockTime = ''): number {
  const [hours, minutes] = clockTime.split(':');
  return Number(hours) * 60 + Number(minutes);
}

/** After midnight, minutes count on from the day on which the range begins. */
function includesMinute([start, end]: string[], minute: number): boolean {
  const [first, last] = [minuteOfDay(start), minuteOfDay(end)];
  const endsNextDay = last === 0 || last < first;
  return first <= minute && minute <= (endsNextDay ? last + MINUTES_PER_DAY : last);
}

/** `minute` counts from the midnight at which `day` began. */
function isServed(intervals: ValidityInterval[], day: DateTime, minute: number): boolean {
  // Dates and hours belong together if one interval has both. Some menus have them in separate intervals.
  function rangesOf(interval: ValidityInterval, kind: keyof ValidityInterval): string[][] {
    const entries = interval[kind]?.length ? interval[kind] : intervals.flatMap((other) => other[kind] ?? []);
    return entries.flatMap(({ dayOfTheWeek, value }) =>
      dayOfTheWeek?.includes(weekdayName(day.weekday)) && value ? [value.split('/')] : [],
    );
  }
  // `end` means 00:00 of the end date, so the item can't be ordered on that day.
  const includesDay = ([start = '', end = '']: string[]) =>
    inZone(start, day.zoneName) <= day && day <= inZone(end, day.zoneName);

  return intervals.some(
    (interval) =>
      rangesOf(interval, 'Time').some((range) => includesMinute(range, minute)) &&
      rangesOf(interval, 'Date').some(includesDay),
  );
}

/** Hours such as "22:00/02:00" end on the day after their weekday. */
export function isValidAtTime(
  item: { validityIntervals?: ValidityInterval[] | null } | undefined,
  time: TimeInput = Date.now(),
  timeZone?: string,
): boolean {
  const intervals = item?.validityIntervals;
  if (!intervals?.length) return true;

  const local = inZone(time, timeZone);
  const minute = local.hour * 60 + local.minute;
  return isServed(intervals, local, minute) || isServed(intervals, local.minus({ days: 1 }), minute + MINUTES_PER_DAY);
}
