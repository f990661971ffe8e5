/*
 * Answers questions about a store's regular, holiday and order-ahead hours, and moves a chosen
 * pickup time to another date. An optional instant is first put into the store's zone, or into an
 * explicitly passed one, and a missing instant means the present. The neighboring modules then
 * find the hours or the opening window, and the result leaves as a boolean, a formatted text, a
 * date-time or a store copy.
 */
import { EServiceType, type StoreHours } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT, TIME_PATTERN } from '../../config/constants/time';
import type { TextLookup } from '../../locales/t';
import { checkValidStoreTime, pickupOn } from './chosenTime';
import { closuresOf } from './closures';
import { dateOnWeekday, effectiveHours, hoursAt, nextOpenDayHours, type StoreTimeFrame } from './daySchedule';
import { holidaysOf } from './holidays';
import { is24hours, isStoreOpen } from './isStoreOpen';
import { openingWindowAt } from './openings';
import { getStoreOpenMoment } from './openingTimes';
import {
  closesWithin,
  incrementStoreCloseDayIfStoreOpenGreater,
  intersectWindows,
  isWithin,
  type OpeningTimes,
  windowOn,
} from './openingWindow';
import { orderAheadHoursAt } from './orderAheadHours';
import { findService, hoursOnWeekdayOf, weeklyHoursOf } from './serviceHours';
import { formatTime, MINUTES_PER_DAY, parseMinutes, shiftTime, toMinutes } from './timeOfDay';
import {
  addDays,
  atTime,
  dateNumberOf,
  daysToWeekday,
  type Instant,
  inStoreZone,
  inTimeZone,
  type MaybeStore,
  toUtcIso,
  weekdayOf,
} from './zonedTime';

// Nothing in the app uses these names. They are kept as public exports of `storeTimeHandler.ts`.

export function getCombinedTimeDataMoments(shop?: StoreTimeFrame, orderAhead?: StoreTimeFrame) {
  const windowOf = ({ openMomentInStoreZone: open, closeMomentInStoreZone: close }: StoreTimeFrame) => ({
    open,
    close: incrementStoreCloseDayIfStoreOpenGreater(open, close),
  });
  // Without `orderAhead`, both returned moments are undefined, whatever `shop` holds.
  const combined = orderAhead && intersectWindows(windowOf(orderAhead), shop && windowOf(shop));
  return { resultTimeDataOpenMoment: combined?.open, resultTimeDataCloseMoment: combined?.close };
}

/**
 * Checks only that there are hours, and doesn't itself compare the instant with the opening or
 * closing time.
 */
export const isStoreOpenToday = (store: MaybeStore, now?: Instant) =>
  hoursAt(store, inStoreZone(store, now)) !== undefined;

export const isStoreClosed = (store: MaybeStore, now?: Instant) => !isStoreOpen(store, now);

export function shouldShowClosingSoonFor24hrOpenStore(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  // The limit is the midnight that ends today. On Friday at 22:00, a window closing on Saturday at
  // 00:00 counts, but one lasting until Saturday at 06:00 doesn't.
  const closesByMidnight = !!opening && opening.close <= atTime(now, '00:00', 1);
  return is24hours(store, undefined, true, now) && closesByMidnight;
}

export function isClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  return !!opening && closesWithin(minutes, now, opening);
}

/**
 * `end` selects which time the created function reads. Without hours, `formatTime` gets undefined
 * and returns an empty string.
 */
const timeOn =
  (end: keyof OpeningTimes) =>
  (store: MaybeStore, weekday?: string, pattern = TIME_PATTERN, applyHolidays = true, now?: Instant): string =>
    formatTime(hoursAt(store, dateOnWeekday(inStoreZone(store, now), weekday), applyHolidays)?.[end], pattern);

export const getClosingTime = timeOn('closeTime');

export const getOpeningTimeForDay = timeOn('openTime');

/**
 * The text doesn't tell which day `nextOpenDayHours` picked.
 */
export function getOpeningTime(store: MaybeStore, pattern = TIME_PATTERN, applyHolidays = true, now?: Instant): string {
  return formatTime(nextOpenDayHours(store, inStoreZone(store, now), applyHolidays)?.openTime, pattern);
}

/**
 * Stricter than `isStoreOpenToday`: hours that lack one of the two times don't count.
 */
export function checkIfStoreHasLocationHours(store: MaybeStore, now?: Instant): boolean {
  const hours = hoursAt(store, inStoreZone(store, now));
  return Boolean(hours?.openTime && hours.closeTime);
}

export function getStoreOpenCloseMoment(store: MaybeStore, zone?: string, instant?: Instant) {
  const day = inTimeZone(instant, zone);
  // Reads the weekly hours directly, without applying holidays. The weekday depends on `zone`, not
  // on the store's own time zone.
  const storeHours = hoursOnWeekdayOf(store?.locationHours, day);
  const { open, close } = windowOn(day, storeHours);
  return {
    openTz: open,
    closeTz: close,
    isTwentyFourHourService: storeHours?.isTwentyFourHourService ?? false,
    storeHours,
  };
}

export function updatedSelectedDateTime(
  date: Instant,
  fulfillmentTime: string | undefined,
  store: MaybeStore,
  isFutureOrder?: boolean,
  offeredTimes: readonly string[] = [],
  instant?: Instant,
): string {
  const now = inStoreZone(store, instant);
  const picked = inStoreZone(store, date);
  // An invalid date falls back to today.
  const day = picked.isValid ? picked : now;
  const offered = offeredTimes.map((time) => inStoreZone(store, time)).filter(({ isValid }) => isValid);
  // `||` also replaces an empty string with the present. A text that isn't a date stays invalid,
  // which selects `firstOfDay` below.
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
    // Only future orders at stores that close are moved to the opening time.
    if (isTwentyFourHours || !isFutureOrder) return time;
    // 00:30 is possible if the previous day's pickup lasts until 01:00.
    const eveningBefore = pickupOn(store, addDays(day, -1));
    // If the previous day's pickup ends at 01:00 and today's starts at 10:00, a `time` of 00:30
    // stays, but 02:00 becomes 10:00. Without pickup hours today, `time` is compared with itself
    // and stays.
    return eveningBefore && time < eveningBefore.close ? time : DateTime.max(time, pickupOn(store, day)?.open ?? time);
  };
  const firstOfDay = () =>
    offered.find((time) => dateNumberOf(time) === dateNumberOf(day)) ??
    getStoreOpenMoment(store, store?.storeTimezone, day);

  // "ASAP" has no time of day to keep.
  const wanted = current.isValid ? sameTimeOfDay() : firstOfDay();
  // `offeredTimes` must be in ascending order, because its last entry is the limit: if that is
  // 20:45, a wanted 22:00 becomes 20:45. With an empty list, the limit is the present.
  const latest = offered.at(-1) ?? now;
  return toUtcIso(DateTime.min(wanted, latest));
}

export function getExceptionDates(store: MaybeStore, instant?: Instant | null): string | undefined {
  const date = dateNumberOf(inStoreZone(store, instant));
  // Compares calendar dates and leaves out the reopening day: a closure from December 24 to 26
  // matches on the 24th and 25th. One that reopens on the date it closes never matches.
  const overnightClosure = closuresOf(store).find(
    ({ closes, reopens }) => dateNumberOf(closes) <= date && date < dateNumberOf(reopens),
  );
  return overnightClosure?.reOpenDate;
}

export function getExceptionDateTime(
  store: MaybeStore,
  reOpenDate: string,
  t: TextLookup,
  openTime?: string,
  pattern = TIME_PATTERN,
): string {
  // `setZone` keeps the offset written in the string. Otherwise "2026-06-05T00:00:00-05:00", a
  // Friday, would be a Thursday on a phone further west.
  const weekday = weekdayOf(DateTime.fromISO(reOpenDate, { setZone: true }));
  const regular = store?.locationHours?.find((hours) => hours.dayOfWeek === weekday && hours.openTime);
  const time = formatTime(openTime || regular?.openTime, pattern);
  return time ? `${weekday} ${t('storesList.at')} ${time}` : weekday;
}

export const applyHolidaysAndExceptions = (store: MaybeStore, instant: DateTime, regular?: StoreHours) =>
  effectiveHours(store, instant, regular).current;

export function getStoreWithMinimalLocationHours(store: MaybeStore, instant?: Instant) {
  const now = inStoreZone(store, instant);
  // Uses the dates of the current week, Monday to Sunday: on a Wednesday, Monday is 2 days back
  // and Sunday 4 days ahead. Weekdays without order-ahead hours are dropped.
  const locationHours = (weeklyHoursOf(store, EServiceType.ORDER_AHEAD) ?? []).flatMap(
    ({ dayOfWeek }) => orderAheadHoursAt(store, addDays(now, daysToWeekday(now, dayOfWeek, 'Monday'))) ?? [],
  );
  return { ...store, locationHours };
}

/**
 * If `findService` finds nothing, its falsy result is returned instead of a store.
 */
export const getStoreWithStoreLocationHours = (store: MaybeStore) =>
  findService(store, EServiceType.STORE) && { ...store, locationHours: weeklyHoursOf(store, EServiceType.STORE) };

export function isStoreClosingSoon(time: string, start: string, end: string): boolean {
  // Counting from `start` lets the period cross midnight. From 23:30 to 00:15, the end is at 45
  // minutes, so 00:05 (35) is inside and 00:30 (60) isn't. Adding a day first keeps the remainder
  // from being negative.
  const sinceStart = (other: string) => (toMinutes(other) - toMinutes(start) + MINUTES_PER_DAY) % MINUTES_PER_DAY;
  return sinceStart(time) <= sinceStart(end);
}

export const isOpenAtThatMoment = (instant: DateTime, open: DateTime, close: DateTime) =>
  isWithin(instant, { open, close: incrementStoreCloseDayIfStoreOpenGreater(open, close) });

export function getTimeZoneOpenCloseTime(
  zone: string | undefined,
  hours?: StoreHours,
  pattern = PICKUP_TIME_FORMAT,
  now?: Instant,
): { openTime?: DateTime; closeTime?: DateTime } {
  if (!hours) return {};
  const today = inTimeZone(now, zone);
  // Converts from `pattern` to the format of `shiftTime`: "9:30 PM" in "h:mm a" is 1290 minutes
  // after midnight. Unreadable text becomes an empty string.
  const read = (text = '') => shiftTime('00:00', parseMinutes(text, pattern));
  // Here the week starts on Sunday: on a Wednesday, Sunday is 3 days back and Saturday 3 days
  // ahead. An unknown weekday means today.
  const day = addDays(today, daysToWeekday(today, hours.dayOfWeek, 'Sunday'));
  const { open, close } = windowOn(day, { openTime: read(hours.openTime), closeTime: read(hours.closeTime) });
  return { openTime: open, closeTime: close };
}

export function checkHolidayHourTimings(store: MaybeStore, instant?: Instant): OpeningTimes[] {
  return holidaysOf(store).flatMap(({ from, to, hours }) => {
    const midnight = atTime(inStoreZone(store, instant));
    // Both ends are inclusive, so a holiday whose `to` is at midnight still covers that last day.
    const entry = from <= midnight && midnight <= to && hoursOnWeekdayOf(hours, midnight);
    return entry ? { openTime: entry.openTime, closeTime: entry.closeTime } : [];
  });
}

/**
 * If holidays overlap, the first match in the list decides, even if it has no opening time.
 */
export const getHolidayHourOpenTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.openTime;

export const getHolidayHourCloseTime = (store: MaybeStore, instant?: Instant) =>
  checkHolidayHourTimings(store, instant)[0]?.closeTime;
