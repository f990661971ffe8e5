import type { EOrderOption } from '@corvane/core/domain';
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
import { dateOnWeekday, findNextDay } from './daySchedule';
import { orderingWindowAt } from './openings';
import { closesWithin, isWithin, type OpeningWindow, windowOn } from './openingWindow';
import { orderAheadDays, orderAheadHoursAt } from './orderAheadHours';
import { withThresholds } from './orderAheadThresholds';
import { formatTime, minutesOfDay, parseMinutes } from './timeOfDay';
import { type Instant, inStoreZone, inTimeZone, type MaybeStore } from './zonedTime';

const hasThresholds = isBrandIn(APPLY_ORDER_AHEAD_THRESHOLD);

const orderable = (day: OpeningWindow) => (hasThresholds ? withThresholds(day) : day);

/**
 * Returns the time until which customers can order in the app on a weekday. "OA" stands for "order ahead". Without
 * `weekday`, the order-ahead hours that are running now count, or else today's. If there are none, returns the default
 * time `OA_CLOSE_MARGIN`.
 */
export function getOAClosingTime(
  store: MaybeStore,
  weekday?: string,
  pattern = TIME_PATTERN,
  instant?: Instant,
): string {
  const now = inStoreZone(store, instant);
  const running = weekday ? undefined : orderingWindowAt(store, now);
  const closeTime =
    running?.close.toFormat(PICKUP_TIME_FORMAT) ?? orderAheadHoursAt(store, dateOnWeekday(now, weekday))?.closeTime;
  const shift = hasThresholds ? -MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING : 0;
  return formatTime(closeTime, pattern, shift) || formatTime(OA_CLOSE_MARGIN, pattern);
}

/**
 * Returns the time from which customers can order in the app on the next day with order-ahead hours, tomorrow at the
 * earliest. For the brands in `APPLY_ORDER_AHEAD_THRESHOLD`, today also counts until its hours have ended. If the next
 * seven days have no such hours, returns the default time `OA_OPEN_MARGIN`.
 */
export function getOAOpeningTime(store: MaybeStore, pattern = TIME_PATTERN, instant?: Instant): string {
  const now = inStoreZone(store, instant);
  const { today } = orderAheadDays(store, now);
  const isToday = hasThresholds && today && now <= today.close;
  const hours = isToday ? today.hours : findNextDay(now, (day) => orderAheadHoursAt(store, day));
  const shift = hasThresholds ? MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING : 0;
  return formatTime(hours?.openTime, pattern, shift) || formatTime(OA_OPEN_MARGIN, pattern);
}

/**
 * True if `closingTime` has passed today. If it isn't later than `openingTime`, the store closes after midnight, so
 * this returns false.
 */
export function isOAClosedForTheDay(
  zone: string | undefined,
  closingTime: string,
  openingTime = '',
  now?: Instant,
): boolean {
  const closing = parseMinutes(closingTime, TIME_PATTERN);
  if (closing <= parseMinutes(openingTime, TIME_PATTERN)) return false;
  return closing < minutesOfDay(inTimeZone(now, zone));
}

/**
 * Like `isOrderAheadOpen`, but less exact. For example, it can also be true during a temporary closure of the store.
 * @public
 */
export function isLocalTimeWithinOAMargins(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant).startOf('minute');
  const { yesterday, today } = orderAheadDays(store, now);
  const margins = () =>
    windowOn(now, { openTime: getOAOpeningTime(store, PICKUP_TIME_FORMAT, now), closeTime: OA_CLOSE_MARGIN });
  const windows = [yesterday && orderable(yesterday), today ? orderable(today) : margins()];
  return windows.some((window) => window && window.open <= now && now <= window.close);
}

/**
 * True if the store's hours allow an order in the app at this instant. Some brands stop taking orders some minutes
 * before the order-ahead hours end.
 */
export function isOrderAheadOpen(store: MaybeStore, instant?: Instant, option?: EOrderOption): boolean {
  const now = inStoreZone(store, instant);
  const ordering = orderingWindowAt(store, now, option);
  return !!ordering && isWithin(now, orderable(ordering));
}

/**
 * True if the current window for orders in the app ends within `minutes`. Some brands stop taking orders some minutes
 * before its end, which isn't considered here.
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
