import type { EOrderOption } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { isBrandIn } from '../../config/brand';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING,
  OA_CLOSE_MARGIN,
  OA_OPEN_MARGIN,
  PICKUP_TIME_FORMAT,
  TIME_PATTERN,
} from '../../config/constants/time';
import {
  APPLY_ORDER_AHEAD_THRESHOLD,
  BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT,
} from '../../config/features/hours';
import { dateOnWeekday, findNextHours } from './daySchedule';
import { orderingWindowAt } from './openings';
import { closesWithin, isWithin, type OpeningWindow, windowOn } from './openingWindow';
import { orderAheadHoursAt, orderAheadPeriodsOn, recentOrderAheadHours } from './orderAheadHours';
import { getOrderingWindow } from './orderAheadThresholds';
import { formatTime, minutesOfDay, parseMinutes } from './timeOfDay';
import { type Instant, inStoreZone, inTimeZone, type MaybeStore } from './zonedTime';

const hasThresholds = isBrandIn(APPLY_ORDER_AHEAD_THRESHOLD);

/** Some brands stop taking orders some minutes before the order-ahead hours end. */
const orderable = (day: OpeningWindow) => (hasThresholds ? getOrderingWindow(day) : day);

/** For example, "9:40PM". `weekday` is a day of the current week, by default today. */
export function getOAClosingTime(
  store: MaybeStore,
  weekday?: string,
  pattern = TIME_PATTERN,
  instant?: Instant,
): string {
  const now = inStoreZone(store, instant);
  // After midnight, yesterday's hours may still be running.
  const running = weekday ? undefined : orderingWindowAt(store, now);
  const closeTime =
    running?.close.toFormat(PICKUP_TIME_FORMAT) ?? orderAheadHoursAt(store, dateOnWeekday(now, weekday))?.closeTime;
  const shift = hasThresholds ? -MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING : 0;
  // Without a known closing time, return the default `OA_CLOSE_MARGIN`, not an empty string.
  return formatTime(closeTime, pattern, shift) || formatTime(OA_CLOSE_MARGIN, pattern);
}

/** For example, "6:00AM". After today's order-ahead hours, returns a later day's time. */
export function getOAOpeningTime(store: MaybeStore, pattern = TIME_PATTERN, instant?: Instant): string {
  const now = inStoreZone(store, instant);
  const remainingHoursOn = (day: DateTime) => orderAheadPeriodsOn(store, day).find(({ close }) => now <= close)?.hours;
  // Other brands than Nobix ignore today's hours. This does no harm, because only Nobix shows this time.
  const hoursToday = hasThresholds ? remainingHoursOn(now) : undefined;
  const nextHoursEvenIfClosed = () => findNextHours(now, (day) => orderAheadHoursAt(store, day));
  const hours = hoursToday ?? findNextHours(now, remainingHoursOn) ?? nextHoursEvenIfClosed();
  const shift = hasThresholds ? MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING : 0;
  // Without a known opening time, return the default `OA_OPEN_MARGIN`, not an empty string.
  return formatTime(hours?.openTime, pattern, shift) || formatTime(OA_OPEN_MARGIN, pattern);
}

/** The times are texts such as "9:40PM". */
export function isOAClosedForTheDay(
  zone: string | undefined,
  closingTime: string,
  openingTime = '',
  now?: Instant,
): boolean {
  const closing = parseMinutes(closingTime, TIME_PATTERN);
  const closesNextDay = closing <= parseMinutes(openingTime, TIME_PATTERN);
  return !closesNextDay && closing < minutesOfDay(inTimeZone(now, zone));
}

/** @public */
export function isLocalTimeWithinOAMargins(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant).startOf('minute');
  const { yesterday, today } = recentOrderAheadHours(store, now);
  // Without hours for today, the store doesn't count as closed. Assume some hours, as `getOAClosingTime` does.
  const margins = () =>
    windowOn(now, { openTime: getOAOpeningTime(store, PICKUP_TIME_FORMAT, now), closeTime: OA_CLOSE_MARGIN });
  const windows = [yesterday && orderable(yesterday), today ? orderable(today) : margins()];
  return windows.some((window) => window && window.open <= now && now <= window.close);
}

/** Only checks the hours, not `orderAheadAvailable`. */
export function isOrderAheadOpen(store: MaybeStore, instant?: Instant, option?: EOrderOption): boolean {
  const now = inStoreZone(store, instant);
  const ordering = orderingWindowAt(store, now, option);
  return !!ordering && isWithin(now, orderable(ordering));
}

/** To check for Nobix's last order, add `MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING` to `minutes`. */
export function isOAClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const ordering = orderingWindowAt(store, now);
  return !!ordering && closesWithin(minutes, now, ordering);
}

/** Always false for brands without an alert about this. */
export function isOrderingUnavailableDueWorkingHours(
  store: MaybeStore,
  instant?: Instant,
  option?: EOrderOption,
): boolean {
  if (!store || !isBrandIn(BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT)) return false;
  const now = inStoreZone(store, instant);
  return !store.orderAheadAvailable || !isOrderAheadOpen(store, now, option);
}
