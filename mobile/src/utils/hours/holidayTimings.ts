import { holidaysOf } from './holidays';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf } from './serviceHours';
import { atTime, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

// The functions in this file are unused, but exported in `storeTimeHandler`. In new code, use `withHolidayHours`, which
// also recognises holidays on which the store is closed.

/** Checks which holidays have special hours on this date, and returns their opening and closing times. */
export function checkHolidayHourTimings(store: MaybeStore, instant?: Instant): OpeningTimes[] {
  return holidaysOf(store).flatMap(({ from, to, hours }) => {
    const midnight = atTime(inStoreZone(store, instant));
    const entry = from <= midnight && midnight <= to && hoursOnWeekdayOf(hours, midnight);
    return entry ? { openTime: entry.openTime, closeTime: entry.closeTime } : [];
  });
}

/**
 * Returns the holiday opening time on the date of `instant`, by default today. `undefined` if no holiday has special
 * hours then.
 */
export const getHolidayHourOpenTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.openTime;

/**
 * Returns the holiday closing time on the date of `instant`, by default today. `undefined` if no holiday has special
 * hours then.
 */
export const getHolidayHourCloseTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.closeTime;
