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
import { type Instant, inStoreZone, type MaybeStore, timeIn } from './zonedTime';

const hasThresholds = isBrandIn(APPLY_ORDER_AHEAD_THRESHOLD);

const orderable = (day: OpeningWindow) => (hasThresholds ? withThresholds(day) : day);

/** When the last order is taken on that weekday; without one, in the hours that are running. */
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

/** When orders start on the next day with hours. The brands with thresholds name today's until it has closed. */
export function getOAOpeningTime(store: MaybeStore, pattern = TIME_PATTERN, instant?: Instant): string {
  const now = inStoreZone(store, instant);
  const { today } = orderAheadDays(store, now);
  const isToday = hasThresholds && today && now <= today.close;
  const hours = isToday ? today.hours : findNextDay(now, (day) => orderAheadHoursAt(store, day));
  const shift = hasThresholds ? MINUTES_LEFT_BEFORE_LOCATION_OPENED_FOR_ORDERING : 0;
  return formatTime(hours?.openTime, pattern, shift) || formatTime(OA_OPEN_MARGIN, pattern);
}

/** Whether today's closing is past. Only `openingTime` tells a closing after midnight, which is never past today. */
export function isOAClosedForTheDay(
  zone: string | undefined,
  closingTime: string,
  openingTime = '',
  now?: Instant,
): boolean {
  const closing = parseMinutes(closingTime, TIME_PATTERN);
  if (closing <= parseMinutes(openingTime, TIME_PATTERN)) return false;
  return closing < minutesOfDay(timeIn(now, zone));
}

/** Like `isOrderAheadOpen`, but the closing minute counts, closures do not, and margins fill in for hours. @public */
export function isLocalTimeWithinOAMargins(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant).startOf('minute');
  const { yesterday, today } = orderAheadDays(store, now);
  const margins = () =>
    windowOn(now, { openTime: getOAOpeningTime(store, PICKUP_TIME_FORMAT, now), closeTime: OA_CLOSE_MARGIN });
  const windows = [yesterday && orderable(yesterday), today ? orderable(today) : margins()];
  return windows.some((window) => window && window.open <= now && now <= window.close);
}

export function isOrderAheadOpen(store: MaybeStore, instant?: Instant, option?: EOrderOption): boolean {
  const now = inStoreZone(store, instant);
  const ordering = orderingWindowAt(store, now, option);
  return !!ordering && isWithin(now, orderable(ordering));
}

/** Counts to the closing itself, not to the last order. */
export function isOAClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const ordering = orderingWindowAt(store, now);
  return !!ordering && closesWithin(minutes, now, ordering);
}

export function isOrderingUnavailableDueWorkingHours(
  store: MaybeStore,
  instant?: Instant,
  option?: EOrderOption,
): boolean {
  if (!store || !isBrandIn(BRANDS_WITH_STORE_UNAVAILABLE_DUE_WORKING_HOURS_ALERT)) return false;
  const now = inStoreZone(store, instant);
  return !store.orderAheadAvailable || !isOrderAheadOpen(store, now, option);
}
