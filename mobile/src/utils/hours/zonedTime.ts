import { inZone, type StoreInfo } from '@corvane/core';
import type { DateTime } from 'luxon';
import { MINUTES_PER_DAY, minutesOfDay, toMinutes } from './timeOfDay';

/** `inStoreZone` reads a string without a UTC offset, such as "2026-06-05T18:00", as the store's time. */
export type Instant = DateTime | Date | string | number;

/** Missing, for example, before the customer has chosen a restaurant. */
export type MaybeStore = Partial<StoreInfo> | null | undefined;

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** By default, the current time in the phone's zone. */
export const inTimeZone = (instant?: Instant | null, zone?: string) => inZone(instant || Date.now(), zone);

export const inStoreZone = (store: MaybeStore, instant?: Instant | null) => inTimeZone(instant, store?.storeTimezone);

/** Reads each store's dates, such as those of holidays, only once, because parsing them is slow. */
export function cachePerStore<Item>(read: (store: Partial<StoreInfo>) => Item[]): (store: MaybeStore) => Item[] {
  const known = new WeakMap<object, Item[]>();
  return (store) => {
    if (!store) return [];
    const items = known.get(store) ?? read(store);
    known.set(store, items);
    return items;
  };
}

/** An empty string for an invalid date-time. */
export const toUtcIso = (time: DateTime) => time.toUTC().toISO() ?? '';

/** For example, 20261224, so that dates can be compared. */
export const dateNumberOf = ({ year, month, day }: DateTime) => year * 10_000 + month * 100 + day;

/** Always in English, such as "Friday". */
export const weekdayOf = (day: DateTime) => WEEKDAYS[day.weekday - 1] ?? '';

/** Adds calendar days, because some days have 23 or 25 hours. */
export const addDays = (day: DateTime, days: number) => (days === 0 ? day : day.set({ day: day.day + days }));

/** Negative if the weekday has passed this week. */
export function daysToWeekday(day: DateTime, weekday: string, firstDay: 'Monday' | 'Sunday'): number {
  const position = (name: string) => (WEEKDAYS.indexOf(name) - WEEKDAYS.indexOf(firstDay) + 7) % 7;
  return WEEKDAYS.includes(weekday) ? position(weekday) - position(weekdayOf(day)) : 0;
}

/** By default, at midnight. */
export function atTime(day: DateTime, time?: string, daysLater = 0): DateTime {
  const minutes = toMinutes(time) || 0;
  const result = day.set({
    day: day.day + daysLater,
    hour: Math.floor(minutes / 60),
    minute: minutes % 60,
    second: 0,
    millisecond: 0,
  });
  // If daylight saving time skips this time, return the instant at which the clocks change.
  return minutesOfDay(result) === minutes % MINUTES_PER_DAY ? result : result.startOf('hour');
}

export const getMomentInTimeZone = (time: string | undefined, zone?: string, day?: Instant) =>
  atTime(inTimeZone(day, zone), time);

export const getTodayDayOfWeek = (zone?: string, now?: Instant) => weekdayOf(inTimeZone(now, zone));

/** Despite the name, returns a Luxon `DateTime` in an object, not a string. */
export const getCurrentDateInString = (store: MaybeStore) => ({ currentMomentInStoreZone: inStoreZone(store) });

export const isDateTomorrow = (instant: Instant, zone?: string, now?: Instant) =>
  dateNumberOf(inTimeZone(instant, zone)) === dateNumberOf(addDays(inTimeZone(now, zone), 1));
