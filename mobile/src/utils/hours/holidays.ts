import { EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf, isClosedOn } from './serviceHours';
import { is24HoursStore } from './timeOfDay';
import { addDays, atTime, cachePerStore, inStoreZone, type MaybeStore, weekdayOf } from './zonedTime';

/** Returns when a holiday ends. An end date without a time includes the whole last day. */
function endOf(from: DateTime, to: DateTime, toText: string): DateTime {
  // If the holiday's start and end are the same, the holiday lasts the whole day.
  const isWholeDay = !toText.includes(':') || +to === +from;
  return isWholeDay ? addDays(to, 1).minus(1) : to;
}

/** Returns the store's holidays: the period of each, and its special opening hours. */
export const holidaysOf = cachePerStore((store) =>
  (store.services ?? []).flatMap(({ serviceType, effectiveDateRange: range, hours }) => {
    if (serviceType !== EServiceType.HOLIDAY_HOURS || !range?.from || !range.to) return [];
    const from = inStoreZone(store, range.from);
    return { from, to: endOf(from, inStoreZone(store, range.to), range.to), hours };
  }),
);

/**
 * Returns a day's opening and closing time, given its regular and its holiday hours. A time in the first entry of
 * `holidays` replaces the regular one.
 */
export const getStoreOperationalHrs = (regular?: OpeningTimes, holidays?: OpeningTimes[]): OpeningTimes => ({
  openTime: holidays?.[0]?.openTime || regular?.openTime,
  closeTime: holidays?.[0]?.closeTime || regular?.closeTime,
});

/** Returns a copy of `hours` with the new `times`, and updates `isTwentyFourHourService` to match them. */
export function withTimes(hours: StoreHours, times: OpeningTimes): StoreHours {
  const changed = { ...hours, ...times };
  return { ...changed, isTwentyFourHourService: is24HoursStore(changed.openTime, changed.closeTime) };
}

/** Returns the day's hours with holiday hours applied, or `undefined` for a day without hours. */
export function withHolidayHours(store: MaybeStore, day: DateTime, regular?: StoreHours): StoreHours | undefined {
  // Look for the day's holiday at noon. A holiday that ends at midnight UTC is already over when it is evening in
  // America.
  const noon = atTime(day, '12:00');
  const running = holidaysOf(store).find(({ from, to }) => from <= noon && noon < to);
  // A holiday without hours means that the store is closed.
  if (running && (!running.hours?.length || isClosedOn(running.hours, day))) return undefined;
  const holiday = hoursOnWeekdayOf(running?.hours, day);
  if (!holiday && !regular) return undefined;
  return withTimes({ ...regular, dayOfWeek: weekdayOf(day) }, getStoreOperationalHrs(regular, holiday && [holiday]));
}
