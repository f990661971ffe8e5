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

/**
 * Returns the part of the opening window in which customers can order. For some brands, this part ends some minutes
 * before the window does.
 */
const orderable = (day: OpeningWindow) => (hasThresholds ? getOrderingWindow(day) : day);

/**
 * Returns the time when the store stops taking app orders ("order ahead", OA), such as "9:40PM". `weekday` is a day of
 * the current week, such as "Friday", and defaults to today.
 */
export function getOAClosingTime(
  store: MaybeStore,
  weekday?: string,
  pattern = TIME_PATTERN,
  instant?: Instant,
): string {
  const now = inStoreZone(store, instant);
  // First look for the hours that are running now. After midnight, these may still be yesterday's hours.
  const running = weekday ? undefined : orderingWindowAt(store, now);
  const closeTime =
    running?.close.toFormat(PICKUP_TIME_FORMAT) ?? orderAheadHoursAt(store, dateOnWeekday(now, weekday))?.closeTime;
  const shift = hasThresholds ? -MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING : 0;
  // If this day has no hours for app orders, return a default time (`OA_CLOSE_MARGIN`). So the result is always a time.
  return formatTime(closeTime, pattern, shift) || formatTime(OA_CLOSE_MARGIN, pattern);
}

/**
 * Returns the time when the store starts taking app orders ("order ahead", OA), such as "6:00AM". If today's hours for
 * these orders are over, returns a later day's time.
 */
export function getOAOpeningTime(store: MaybeStore, pattern = TIME_PATTERN, instant?: Instant): string {
  const now = inStoreZone(store, instant);
  const remainingHoursOn = (day: DateTime) => orderAheadPeriodsOn(store, day).find(({ close }) => now <= close)?.hours;
  // For brands other than Nobix (`hasThresholds`), today's hours are ignored. This does no harm, because only Nobix
  // shows this time.
  const hoursToday = hasThresholds ? remainingHoursOn(now) : undefined;
  const nextHoursEvenIfClosed = () => findNextHours(now, (day) => orderAheadHoursAt(store, day));
  const hours = hoursToday ?? findNextHours(now, remainingHoursOn) ?? nextHoursEvenIfClosed();
  const shift = hasThresholds ? MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING : 0;
  // The next seven days may have no hours for app orders. Then return a default time, not an empty string.
  return formatTime(hours?.openTime, pattern, shift) || formatTime(OA_OPEN_MARGIN, pattern);
}

/** True if the hours for app orders ("order ahead", OA) are over for today. */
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
  // If today has no hours for app orders, the store doesn't count as closed. Assume some hours instead, as
  // `getOAClosingTime` does.
  const margins = () =>
    windowOn(now, { openTime: getOAOpeningTime(store, PICKUP_TIME_FORMAT, now), closeTime: OA_CLOSE_MARGIN });
  const windows = [yesterday && orderable(yesterday), today ? orderable(today) : margins()];
  return windows.some((window) => window && window.open <= now && now <= window.close);
}

/** True if the store's hours allow an order in the app at this instant. */
export function isOrderAheadOpen(store: MaybeStore, instant?: Instant, option?: EOrderOption): boolean {
  const now = inStoreZone(store, instant);
  const ordering = orderingWindowAt(store, now, option);
  return !!ordering && isWithin(now, orderable(ordering));
}

/**
 * True if the hours for app orders ("order ahead", OA) end within the next `minutes`. At Nobix, ordering stops
 * `MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING` minutes before these hours end. To check for that moment, add this
 * constant to `minutes`.
 */
export function isOAClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const ordering = orderingWindowAt(store, now);
  return !!ordering && closesWithin(minutes, now, ordering);
}

/**
 * True if the app should say that the store takes no orders at this instant. Always false for brands without such an
 * alert.
 */
export function isOrderingUnavailableDueWorkingHours(
  store: MaybeStore,
  instant?: Instant,
  option?: EOrderOption,
): boolean {
  if (!store || !isBrandIn(BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT)) return false;
  const now = inStoreZone(store, instant);
  return !store.orderAheadAvailable || !isOrderAheadOpen(store, now, option);
}
