import { EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import type { OpeningTimes } from './openingWindow';
import { hoursOnWeekdayOf, isClosedOn } from './serviceHours';
import { is24HoursStore } from './timeOfDay';
import { addDays, atTime, inStoreZone, type MaybeStore, oncePerStore, weekdayOf } from './zonedTime';

/** A date without a time includes that day, and a range that ends as it begins is one day. */
function endOf(from: DateTime, to: DateTime, toText: string): DateTime {
  const isWholeDay = !toText.includes(':') || +to === +from;
  return isWholeDay ? addDays(to, 1).minus(1) : to;
}

export const holidaysOf = oncePerStore((store) =>
  (store.services ?? []).flatMap(({ serviceType, effectiveDateRange: range, hours }) => {
    if (serviceType !== EServiceType.HOLIDAY_HOURS || !range?.from || !range.to) return [];
    const from = inStoreZone(store, range.from);
    return { from, to: endOf(from, inStoreZone(store, range.to), range.to), hours };
  }),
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

/**
 * The day's hours under the holiday whose range holds its noon: one that is written in UTC begins and ends in the evening.
 * A holiday without any hours is closed.
 */
export function withHolidayHours(store: MaybeStore, day: DateTime, regular?: StoreHours): StoreHours | undefined {
  const noon = atTime(day, '12:00');
  const running = holidaysOf(store).find(({ from, to }) => from <= noon && noon < to);
  if (running && (!running.hours?.length || isClosedOn(running.hours, day))) return undefined;
  const holiday = hoursOnWeekdayOf(running?.hours, day);
  if (!holiday && !regular) return undefined;
  return withTimes({ ...regular, dayOfWeek: weekdayOf(day) }, getStoreOperationalHrs(regular, holiday && [holiday]));
}
