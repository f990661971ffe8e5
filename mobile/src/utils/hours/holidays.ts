import { EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import type { OpeningTimes } from './openingWindow';
import { entryFor } from './serviceHours';
import { is24HoursStore } from './timeOfDay';
import { atTime, type Instant, inStoreZone, type MaybeStore, oncePerStore, weekdayOf } from './zonedTime';

const holidaysOf = oncePerStore((store) =>
  (store.services ?? []).flatMap(({ serviceType, effectiveDateRange: range, hours }) =>
    serviceType === EServiceType.HOLIDAY_HOURS && range?.from && range.to
      ? { from: inStoreZone(store, range.from), to: inStoreZone(store, range.to), hours }
      : [],
  ),
);

/** Each time of the first holiday entry where it has one, else the regular one. */
export const getStoreOperationalHrs = (regular?: OpeningTimes, holidays?: OpeningTimes[]): OpeningTimes => ({
  openTime: holidays?.[0]?.openTime || regular?.openTime,
  closeTime: holidays?.[0]?.closeTime || regular?.closeTime,
});

/** The same day with other times. Whether it is open round the clock follows from them. */
export function withTimes(hours: StoreHours, times: OpeningTimes): StoreHours {
  const changed = { ...hours, ...times };
  return { ...changed, isTwentyFourHourService: is24HoursStore(changed.openTime, changed.closeTime) };
}

/** The day's hours under the holiday whose range holds the very instant. */
export function withHolidayHours(store: MaybeStore, instant: DateTime, regular?: StoreHours): StoreHours | undefined {
  const holiday = entryFor(holidaysOf(store).find(({ from, to }) => from <= instant && instant < to)?.hours, instant);
  if (!holiday && !regular) return undefined;
  return withTimes(
    { ...regular, dayOfWeek: weekdayOf(instant) },
    getStoreOperationalHrs(regular, holiday && [holiday]),
  );
}

/** The holiday times of a date. Unlike `withHolidayHours` this judges the date's midnight, and a range includes its end. */
export function checkHolidayHourTimings(store: MaybeStore, instant?: Instant): OpeningTimes[] {
  return holidaysOf(store).flatMap(({ from, to, hours }) => {
    const midnight = atTime(inStoreZone(store, instant));
    const entry = from <= midnight && midnight <= to && entryFor(hours, midnight);
    return entry ? { openTime: entry.openTime, closeTime: entry.closeTime } : [];
  });
}

export const getHolidayHourOpenTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.openTime;

export const getHolidayHourCloseTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.closeTime;
