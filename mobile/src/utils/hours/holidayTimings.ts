import { holidaysOf } from './holidays';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf } from './serviceHours';
import { atTime, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

// Holiday hours for `storeTimeHandler`. Here, a holiday applies if its range contains the date's midnight. No screen
// uses these functions: the screens use `withHolidayHours`, which checks noon instead.

export function checkHolidayHourTimings(store: MaybeStore, instant?: Instant): OpeningTimes[] {
  return holidaysOf(store).flatMap(({ from, to, hours }) => {
    const midnight = atTime(inStoreZone(store, instant));
    const entry = from <= midnight && midnight <= to && hoursOnWeekdayOf(hours, midnight);
    return entry ? { openTime: entry.openTime, closeTime: entry.closeTime } : [];
  });
}

export const getHolidayHourOpenTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.openTime;

export const getHolidayHourCloseTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.closeTime;
