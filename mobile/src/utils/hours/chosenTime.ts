import { EServiceType } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { DAY_FORMAT, MONTH_WITH_DAY } from '../../config/constants/dateFormats';
import { PICKUP_TIME_FORMAT, TIME_FORMAT } from '../../config/constants/time';
import { withHolidayHours } from './holidays';
import { is24hours } from './isStoreOpen';
import { getStoreOpenMoment } from './openingTimes';
import { windowOn } from './openingWindow';
import { findService, hoursOnWeekdayOf } from './serviceHours';
import {
  addDays,
  atTime,
  dateNumberOf,
  type Instant,
  inStoreZone,
  inTimeZone,
  type MaybeStore,
  toUtcIso,
  weekdayOf,
} from './zonedTime';

/**
 * Returns the day's pickup hours, including holiday changes. If the weekday has no regular pickup hours, returns
 * `undefined`, even if a holiday has special hours.
 */
function pickupOn(store: MaybeStore, day: DateTime) {
  const regular = hoursOnWeekdayOf(findService(store, EServiceType.PICKUP)?.hours, day);
  const times = regular && withHolidayHours(store, day, regular);
  return times && { ...times, ...windowOn(day, times) };
}

/**
 * Corrects the time of a future order. If `time` is outside the pickup hours, the returned `hours` is the time at which
 * pickup starts.
 */
export function checkValidStoreTime<Day extends Instant>(
  isTwentyFourHours: boolean,
  date: Day,
  /** The time of day, such as "18:30". */
  time: string,
  store: MaybeStore,
  isFutureOrder?: boolean,
): { date: Day; hours: string } {
  const day = inStoreZone(store, date);
  const pickup = pickupOn(store, day);
  if (isTwentyFourHours || !isFutureOrder || !pickup) return { date, hours: time };

  const { open, close, openTime } = pickup;
  const isInside = [atTime(day, time), atTime(day, time, 1)].some((chosen) => open < chosen && chosen < close);
  return { date, hours: isInside ? time : openTime || time };
}

/**
 * Returns the order's new time after the customer has picked another date. Keeps the time of day if possible. Unused,
 * but exported in `storeTimeHandler`.
 */
export function updatedSelectedDateTime(
  date: Instant,
  fulfillmentTime: string | undefined,
  store: MaybeStore,
  isFutureOrder?: boolean,
  /**
   * The times that the customer can choose, earliest first. The result is never later than the last one. Without this
   * list, the result is never in the future.
   */
  offeredTimes: readonly string[] = [],
  instant?: Instant,
): string {
  const now = inStoreZone(store, instant);
  const picked = inStoreZone(store, date);
  const day = picked.isValid ? picked : now;
  const offered = offeredTimes.map((time) => inStoreZone(store, time)).filter(({ isValid }) => isValid);
  const current = inStoreZone(store, fulfillmentTime || now);

  const sameTimeOfDay = () => {
    const isTwentyFourHours = is24hours(store, undefined, true, now);
    const { hours } = checkValidStoreTime(
      isTwentyFourHours,
      day,
      current.toFormat(PICKUP_TIME_FORMAT),
      store,
      isFutureOrder,
    );
    const time = atTime(day, hours);
    if (isTwentyFourHours || !isFutureOrder) return time;
    // If `time` is before the start of pickup, return this start instead. Exception: 00:30 is possible if the previous
    // day's pickup lasts until 01:00.
    const eveningBefore = pickupOn(store, addDays(day, -1));
    return eveningBefore && time < eveningBefore.close ? time : DateTime.max(time, pickupOn(store, day)?.open ?? time);
  };
  const firstOfDay = () =>
    offered.find((time) => dateNumberOf(time) === dateNumberOf(day)) ??
    getStoreOpenMoment(store, store?.storeTimezone, day);

  // If the order's time was "ASAP", there is no time of day to keep. So use the picked date's first time.
  const wanted = current.isValid ? sameTimeOfDay() : firstOfDay();
  const latest = offered.at(-1) ?? now;
  return toUtcIso(DateTime.min(wanted, latest));
}

/**
 * Always returns `nextWeekDay`, the day after `selectedDate`. To learn whether the store is open 24 hours, read
 * `isSelectedDateIs24hrs`.
 */
export function getNextWeekDayIfTodayIs24Hrs(
  store: MaybeStore,
  selectedDate?: Instant,
  zone?: string,
  latestDate?: Instant,
) {
  const selected = inTimeZone(selectedDate, zone);
  return {
    isSelectedDateIs24hrs: is24hours(store, weekdayOf(selected)),
    isNextDayIsAvailable: dateNumberOf(selected) < dateNumberOf(inTimeZone(latestDate, zone)),
    nextWeekDay: weekdayOf(addDays(selected, 1)),
  };
}

/** Returns the text for a time slot, such as "Today (05/01) at 2:30 PM - 2:40 PM". */
export function getSelectedDateFormattedString(time: Instant, zone?: string, minutes = 0, now?: Instant): string {
  const start = inTimeZone(time, zone);
  const day = dateNumberOf(start) === dateNumberOf(inTimeZone(now, zone)) ? 'Today' : start.toFormat(DAY_FORMAT);
  const range = [start, start.plus({ minutes })].map((end) => end.toFormat(TIME_FORMAT)).join(' - ');
  return `${day} (${start.toFormat(MONTH_WITH_DAY)}) at ${range}`;
}
