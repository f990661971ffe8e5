import { EOrderOption, EServiceType, type StoreService } from '@corvane/core/domain';
import { dateOnWeekday, hoursAt } from './daySchedule';
import { handOverWindowsAround, isOutOfService, openingWindowAt } from './openings';
import { isWithin, type OpeningWindow } from './openingWindow';
import { getOrderingWindow } from './orderAheadThresholds';
import { findService, hoursOnWeekdayOf } from './serviceHours';
import { type Instant, inStoreZone, type MaybeStore } from './zonedTime';

const LONGEST_ASAP_WAIT_HOURS = 6;

/**
 * True if the store is open at `instant`. With `applyThresholds`, the store already counts as closed some minutes
 * before its closing time.
 */
export function isStoreOpen(store: MaybeStore, instant?: Instant | null, applyThresholds = false): boolean {
  const given = inStoreZone(store, instant);
  // If `instant` is a text such as "ASAP" and not a date, use the current time.
  const now = given.isValid ? given : inStoreZone(store);
  const opening = isOutOfService(store) ? undefined : openingWindowAt(store, now);
  return !!opening && isWithin(now, applyThresholds ? getOrderingWindow(opening) : opening);
}

/**
 * True if the store is open 24 hours on a weekday of the current week, by default today. If you only have an opening
 * and a closing time, use `is24HoursStore`.
 */
export const is24hours = (store: MaybeStore, weekday?: string, applyHolidays = true, now?: Instant) =>
  hoursAt(store, dateOnWeekday(inStoreZone(store, now), weekday), applyHolidays)?.isTwentyFourHourService ?? false;

/** True during the happy hour, as long as the store is open. */
export function isHappyHour(store: MaybeStore, instant?: Instant | null): boolean {
  const isHappyHours = ({ serviceType, isActive }: StoreService) => serviceType === EServiceType.HAPPY_HOUR && isActive;
  const happyHours = store?.services?.find(isHappyHours)?.hours;
  // Pass no `services`, because they contain the holiday hours. On a holiday, `isStoreOpen` would use these hours
  // instead of the happy hours.
  return isStoreOpen({ ...store, locationHours: happyHours, services: [] }, instant) && isStoreOpen(store, instant);
}

/** Returns the pickup or delivery hours that include `instant`, if ASAP orders are still possible. */
export function asapWindowAt(store: MaybeStore, option: EOrderOption, instant?: Instant): OpeningWindow | undefined {
  const now = inStoreZone(store, instant);
  // If pickup or delivery has its own hours, ASAP orders stop some minutes before these hours end.
  const stopsEarly = !!hoursOnWeekdayOf(findService(store, option)?.hours, now);
  return handOverWindowsAround(store, now, option).find((hours) =>
    isWithin(now, stopsEarly ? getOrderingWindow(hours) : hours),
  );
}

/** True if the restaurant is still open, but its time for the last pickup or delivery order (`option`) has passed. */
export function isAfterLastOrder(store: MaybeStore, option: EOrderOption, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  if (!opening || asapWindowAt(store, option, now)) return false;
  const handOvers = handOverWindowsAround(store, now, option).filter(({ close }) => close > opening.open);
  const startsAgainToday = handOvers.some(({ open }) => open > now && open < opening.close && open.hasSame(now, 'day'));
  return !startsAgainToday && handOvers.some(({ open }) => open <= now);
}

/**
 * True if the store's hours allow an ASAP pickup order at the time `now`. Such orders can stop some minutes before the
 * pickup hours end.
 */
export const isPickupAvailable = (store: MaybeStore, now?: Instant) => !!asapWindowAt(store, EOrderOption.PICKUP, now);

/**
 * Returns the latest pickup or delivery time that still counts as ASAP, as a timestamp. `undefined` means that no ASAP
 * order is possible.
 */
export function getAsapDeadline(
  store: MaybeStore,
  option: EOrderOption,
  preparationTime: number,
  instant?: Instant,
): number | undefined {
  const now = inStoreZone(store, instant);
  const running = asapWindowAt(store, option, now);
  // The food must be ready before the store's pickup or delivery hours end. Otherwise, no ASAP order is possible.
  if (!running || now.plus({ minutes: preparationTime }) > running.close) return undefined;
  // Limit the deadline, because some restaurants never close. Otherwise, an order for tomorrow could count as ASAP.
  return Math.min(running.close.toMillis(), now.plus({ hours: LONGEST_ASAP_WAIT_HOURS }).toMillis());
}
