import { holidaysOf } from './holidays';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf } from './serviceHours';
import { atTime, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

// These functions belong to `storeTimeHandler`. They check whether midnight of the date is inside a holiday's range,
// which includes its end. The app's own screens use `withHolidayHours` instead, which checks noon.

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
