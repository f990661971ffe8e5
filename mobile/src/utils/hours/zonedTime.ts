import { inZone, type StoreInfo } from '@corvane/core';
import type { DateTime } from 'luxon';
import { MINUTES_PER_DAY, minutesOfDay, toMinutes } from './timeOfDay';

/** A text is ISO; without an offset it is wall-clock time in the zone that it is read in. */
export type Instant = DateTime | Date | string | number;

/** The state holds no store, or an empty one, until the customer has picked one. */
export type MaybeStore = Partial<StoreInfo> | null | undefined;

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** The instant (the present, when there is none) in the zone (the phone's, when there is none). */
export const timeIn = (instant?: Instant | null, zone?: string) => inZone(instant || Date.now(), zone);

export const inStoreZone = (store: MaybeStore, instant?: Instant | null) => timeIn(instant, store?.storeTimezone);

/** Reading date texts is slow, and one status line asks for them many times: this reads them once for each record. */
export function oncePerStore<Item>(read: (store: Partial<StoreInfo>) => Item[]): (store: MaybeStore) => Item[] {
  const known = new WeakMap<object, Item[]>();
  return (store) => {
    if (!store) return [];
    const items = known.get(store) ?? read(store);
    known.set(store, items);
    return items;
  };
}

/** "" for an invalid date-time. */
export const toUtcIso = (time: DateTime) => time.toUTC().toISO() ?? '';

/** The calendar date as a number that sorts like it: 20261224. */
export const dateOf = ({ year, month, day }: DateTime) => year * 10_000 + month * 100 + day;

export const weekdayOf = (day: DateTime) => WEEKDAYS[day.weekday - 1] ?? '';

/** Calendar days: the wall-clock time stays, also over a clock change. */
export const addDays = (day: DateTime, days: number) => (days === 0 ? day : day.set({ day: day.day + days }));

/** How many days lie between `day` and that weekday of the same week; negative when it is past. */
export function daysToWeekday(day: DateTime, weekday: string, firstDay: 'Monday' | 'Sunday'): number {
  const position = (name: string) => (WEEKDAYS.indexOf(name) - WEEKDAYS.indexOf(firstDay) + 7) % 7;
  return WEEKDAYS.includes(weekday) ? position(weekday) - position(weekdayOf(day)) : 0;
}

/**
 * The wall-clock time "HH:mm" (midnight without one) on the date of `day`, or `daysLater` days on. Where the clocks skip
 * it, that is the moment at which they do.
 */
export function atTime(day: DateTime, time?: string, daysLater = 0): DateTime {
  const minutes = toMinutes(time) || 0;
  const result = day.set({
    day: day.day + daysLater,
    hour: Math.floor(minutes / 60),
    minute: minutes % 60,
    second: 0,
    millisecond: 0,
  });
  return minutesOfDay(result) === minutes % MINUTES_PER_DAY ? result : result.startOf('hour');
}

export const getMomentInTimeZone = (time: string | undefined, zone?: string, day?: Instant) =>
  atTime(timeIn(day, zone), time);

export const getTodayDayOfWeek = (zone?: string, now?: Instant) => weekdayOf(timeIn(now, zone));

export const getCurrentDateInString = (store: MaybeStore) => ({ currentMomentInStoreZone: inStoreZone(store) });

export const isDateTomorrow = (instant: Instant, zone?: string, now?: Instant) =>
  dateOf(timeIn(instant, zone)) === dateOf(addDays(timeIn(now, zone), 1));
