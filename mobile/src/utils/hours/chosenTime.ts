import { EServiceType } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { DAY_FORMAT, MONTH_WITH_DAY } from '../../config/constants/dateFormats';
import { TIME_FORMAT } from '../../config/constants/time';
import { withHolidayHours } from './holidays';
import { is24hours } from './isStoreOpen';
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
  weekdayOf,
} from './zonedTime';

/** `undefined` if the weekday has no regular pickup hours, even if a holiday has special hours. */
export function pickupOn(store: MaybeStore, day: DateTime) {
  const regular = hoursOnWeekdayOf(findService(store, EServiceType.PICKUP)?.hours, day);
  const times = regular && withHolidayHours(store, day, regular);
  return times && { ...times, ...windowOn(day, times) };
}

/** If a future order's `time` is outside the pickup hours, the returned `hours` is the time when pickup starts. */
export function checkValidStoreTime<Day extends Instant>(
  isTwentyFourHours: boolean,
  date: Day,
  /** For example, "18:30". */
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

/** Despite the name, always returns `nextWeekDay`. `isSelectedDateIs24hrs` tells whether the store is open 24 hours. */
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

/** For example, "Today (05/01) at 2:30 PM - 2:40 PM". */
export function getSelectedDateFormattedString(time: Instant, zone?: string, minutes = 0, now?: Instant): string {
  const start = inTimeZone(time, zone);
  const day = dateNumberOf(start) === dateNumberOf(inTimeZone(now, zone)) ? 'Today' : start.toFormat(DAY_FORMAT);
  const range = [start, start.plus({ minutes })].map((end) => end.toFormat(TIME_FORMAT)).join(' - ');
  return `${day} (${start.toFormat(MONTH_WITH_DAY)}) at ${range}`;
}
