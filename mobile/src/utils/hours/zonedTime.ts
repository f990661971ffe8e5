import { inZone, type StoreInfo } from '@corvane/core';
import type { DateTime } from 'luxon';
import { MINUTES_PER_DAY, minutesOfDay, toMinutes } from './timeOfDay';

/**
 * A point in time. If a string has no UTC offset, such as "2026-06-05T18:00", `inStoreZone` reads it as the store's
 * time.
 */
export type Instant = DateTime | Date | string | number;

/** A restaurant's data. It can be missing, for example before the customer has chosen a restaurant. */
export type MaybeStore = Partial<StoreInfo> | null | undefined;

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** Returns the instant as a date-time in a time zone. The defaults are the current time and the phone's zone. */
export const inTimeZone = (instant?: Instant | null, zone?: string) => inZone(instant || Date.now(), zone);

/** Returns the instant as a date-time in the store's time zone. The default is the current time. */
export const inStoreZone = (store: MaybeStore, instant?: Instant | null) => inTimeZone(instant, store?.storeTimezone);

/**
 * Caches the result of `read` for each store object. `read` can be slow, because it parses dates, such as those of
 * holidays.
 */
export function cachePerStore<Item>(read: (store: Partial<StoreInfo>) => Item[]): (store: MaybeStore) => Item[] {
  const known = new WeakMap<object, Item[]>();
  return (store) => {
    if (!store) return [];
    const items = known.get(store) ?? read(store);
    known.set(store, items);
    return items;
  };
}

/** Returns an ISO string in UTC, or an empty string for an invalid date-time. */
export const toUtcIso = (time: DateTime) => time.toUTC().toISO() ?? '';

/** Returns the calendar date as a number, such as 20261224, so that dates can be compared. */
export const dateNumberOf = ({ year, month, day }: DateTime) => year * 10_000 + month * 100 + day;

/** Returns the English name of the weekday, such as "Friday". */
export const weekdayOf = (day: DateTime) => WEEKDAYS[day.weekday - 1] ?? '';

/** Adds calendar days, not periods of 24 hours, because some days have 23 or 25 hours. */
export const addDays = (day: DateTime, days: number) => (days === 0 ? day : day.set({ day: day.day + days }));

/** Returns the number of days from `day` to a weekday of the same week. It is negative if the weekday has passed. */
export function daysToWeekday(day: DateTime, weekday: string, firstDay: 'Monday' | 'Sunday'): number {
  const position = (name: string) => (WEEKDAYS.indexOf(name) - WEEKDAYS.indexOf(firstDay) + 7) % 7;
  return WEEKDAYS.includes(weekday) ? position(weekday) - position(weekdayOf(day)) : 0;
}

/** Returns `day` at a time such as "18:00", by default at midnight. Also moves the date forward by `daysLater` days. */
export function atTime(day: DateTime, time?: string, daysLater = 0): DateTime {
  const minutes = toMinutes(time) || 0;
  const result = day.set({
    day: day.day + daysLater,
    hour: Math.floor(minutes / 60),
    minute: minutes % 60,
    second: 0,
    millisecond: 0,
  });
  // If this time doesn't exist because daylight saving time begins, return the instant at which the clocks change.
  return minutesOfDay(result) === minutes % MINUTES_PER_DAY ? result : result.startOf('hour');
}

/** Combines the date of `day` with a time such as "06:00" in this time zone. The default date is today. */
export const getMomentInTimeZone = (time: string | undefined, zone?: string, day?: Instant) =>
  atTime(inTimeZone(day, zone), time);

/** Returns the current weekday in this time zone, such as "Friday". */
export const getTodayDayOfWeek = (zone?: string, now?: Instant) => weekdayOf(inTimeZone(now, zone));

/** Returns an object with the store's current time as a Luxon `DateTime`, not as a string. */
export const getCurrentDateInString = (store: MaybeStore) => ({ currentMomentInStoreZone: inStoreZone(store) });

export const isDateTomorrow = (instant: Instant, zone?: string, now?: Instant) =>
  dateNumberOf(inTimeZone(instant, zone)) === dateNumberOf(addDays(inTimeZone(now, zone), 1));
