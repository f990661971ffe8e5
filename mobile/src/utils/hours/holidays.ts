import { EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf, isClosedOn } from './serviceHours';
import { is24HoursStore } from './timeOfDay';
import { addDays, atTime, cachePerStore, inStoreZone, type MaybeStore, weekdayOf } from './zonedTime';

/**
 * Returns the end of a holiday's range. The range includes the whole last day if its end has no time of day, or equals
 * its start.
 */
function endOf(from: DateTime, to: DateTime, toText: string): DateTime {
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
 * Returns the opening and closing time of the first holiday entry. If the entry lacks one of them, the regular time is
 * used.
 */
export const getStoreOperationalHrs = (regular?: OpeningTimes, holidays?: OpeningTimes[]): OpeningTimes => ({
  openTime: holidays?.[0]?.openTime || regular?.openTime,
  closeTime: holidays?.[0]?.closeTime || regular?.closeTime,
});

/**
 * Returns the hours with the opening and closing time of `times`, and updates `isTwentyFourHourService` to match them.
 */
export function withTimes(hours: StoreHours, times: OpeningTimes): StoreHours {
  const changed = { ...hours, ...times };
  return { ...changed, isTwentyFourHourService: is24HoursStore(changed.openTime, changed.closeTime) };
}

/**
 * Returns the day's hours with holiday hours applied, or `undefined` if the store is closed. A holiday without hours
 * means that the store is closed. A holiday applies to a day if its range contains noon. Midnight would be wrong,
 * because a range in UTC begins and ends in the evening, local time.
 */
export function withHolidayHours(store: MaybeStore, day: DateTime, regular?: StoreHours): StoreHours | undefined {
  const noon = atTime(day, '12:00');
  const running = holidaysOf(store).find(({ from, to }) => from <= noon && noon < to);
  if (running && (!running.hours?.length || isClosedOn(running.hours, day))) return undefined;
  const holiday = hoursOnWeekdayOf(running?.hours, day);
  if (!holiday && !regular) return undefined;
  return withTimes({ ...regular, dayOfWeek: weekdayOf(day) }, getStoreOperationalHrs(regular, holiday && [holiday]));
}
