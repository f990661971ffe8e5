import { EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf, isClosedOn } from './serviceHours';
import { is24HoursStore } from './timeOfDay';
import { addDays, atTime, cachePerStore, inStoreZone, type MaybeStore, weekdayOf } from './zonedTime';

/** An end date without a time includes the whole last day. */
function endOf(from: DateTime, to: DateTime, toText: string): DateTime {
  const isWholeDay = !toText.includes(':') || +to === +from;
  return isWholeDay ? addDays(to, 1).minus(1) : to;
}

export const holidaysOf = cachePerStore((store) =>
  (store.services ?? []).flatMap(({ serviceType, effectiveDateRange: range, hours }) => {
    if (serviceType !== EServiceType.HOLIDAY_HOURS || !range?.from || !range.to) return [];
    const from = inStoreZone(store, range.from);
    return { from, to: endOf(from, inStoreZone(store, range.to), range.to), hours };
  }),
);

/** Only the first entry of `holidays` counts, and replaces the regular times. */
export const getStoreOperationalHrs = (regular?: OpeningTimes, holidays?: OpeningTimes[]): OpeningTimes => ({
  openTime: holidays?.[0]?.openTime || regular?.openTime,
  closeTime: holidays?.[0]?.closeTime || regular?.closeTime,
});

/** Also updates `isTwentyFourHourService`. */
export function withTimes(hours: StoreHours, times: OpeningTimes): StoreHours {
  const changed = { ...hours, ...times };
  return { ...changed, isTwentyFourHourService: is24HoursStore(changed.openTime, changed.closeTime) };
}

/** `undefined` if the store is closed on this day. */
export function withHolidayHours(store: MaybeStore, day: DateTime, regular?: StoreHours): StoreHours | undefined {
  // Compare at noon, because a holiday that ends at midnight UTC is already over in the American evening.
  const noon = atTime(day, '12:00');
  const running = holidaysOf(store).find(({ from, to }) => from <= noon && noon < to);
  // A holiday without hours means that the store is closed.
  if (running && (!running.hours?.length || isClosedOn(running.hours, day))) return undefined;
  const holiday = hoursOnWeekdayOf(running?.hours, day);
  if (!holiday && !regular) return undefined;
  return withTimes({ ...regular, dayOfWeek: weekdayOf(day) }, getStoreOperationalHrs(regular, holiday && [holiday]));
}
