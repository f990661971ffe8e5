import type { DateTime } from 'luxon';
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

const MINUTES_PER_DAY = 24 * 60;

function minuteOfDay(clockTime = ''): number {
  const [hours, minutes] = clockTime.split(':');
  return Number(hours) * 60 + Number(minutes);
}

/** True if a range of hours includes this minute. After midnight, minutes count on from the day on which it begins. */
function includesMinute([start, end]: string[], minute: number): boolean {
  const [first, last] = [minuteOfDay(start), minuteOfDay(end)];
  const endsNextDay = last === 0 || last < first;
  return first <= minute && minute <= (endsNextDay ? last + MINUTES_PER_DAY : last);
}

/** True if the item is served `minute` minutes after the midnight at which `day` began. */
function isServed(intervals: ValidityInterval[], day: DateTime, minute: number): boolean {
  // Dates and hours belong together if one interval has both. Some menus have them in separate intervals.
  function rangesOf(interval: ValidityInterval, kind: keyof ValidityInterval): string[][] {
    const entries = interval[kind]?.length ? interval[kind] : intervals.flatMap((other) => other[kind] ?? []);
    return entries.flatMap(({ dayOfTheWeek, value }) =>
      dayOfTheWeek?.includes(weekdayName(day.weekday)) && value ? [value.split('/')] : [],
    );
  }
  // On the end date itself, the item can't be ordered any more, because `end` means 00:00 of that day.
  const includesDay = ([start = '', end = '']: string[]) =>
    inZone(start, day.zoneName) <= day && day <= inZone(end, day.zoneName);

  return intervals.some(
    (interval) =>
      rangesOf(interval, 'Time').some((range) => includesMinute(range, minute)) &&
      rangesOf(interval, 'Date').some(includesDay),
  );
}

/** True if the category or product is served at this time. "22:00/02:00" ends on the day after its weekday. */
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
