import { holidaysOf } from './holidays';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf } from './serviceHours';
import { atTime, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

// The app never calls these functions. They are kept as public exports, in `storeTimeHandler`. Use `withHolidayHours`
// instead.

/** Checks which holidays have special hours on this date, and returns their opening and closing times. */
export function checkHolidayHourTimings(store: MaybeStore, instant?: Instant): OpeningTimes[] {
  return holidaysOf(store).flatMap(({ from, to, hours }) => {
    const midnight = atTime(inStoreZone(store, instant));
    const entry = from <= midnight && midnight <= to && hoursOnWeekdayOf(hours, midnight);
    return entry ? { openTime: entry.openTime, closeTime: entry.closeTime } : [];
  });
}

/** Returns the special opening time on this date, or `undefined` if no holiday has one. */
export const getHolidayHourOpenTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.openTime;

/** Returns the special closing time on this date, or `undefined` if no holiday has one. */
export const getHolidayHourCloseTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.closeTime;
