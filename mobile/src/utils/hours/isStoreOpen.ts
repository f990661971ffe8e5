import { EOrderOption, EServiceType, type StoreService } from '@corvane/core/domain';
import { dateOnWeekday, hoursAt } from './daySchedule';
import { handOverWindowsAround, isOutOfService, openingWindowAt } from './openings';
import { isWithin, type OpeningWindow } from './openingWindow';
import { getOrderingWindow } from './orderAheadThresholds';
import { findService, hoursOnWeekdayOf } from './serviceHours';
import { type Instant, inStoreZone, type MaybeStore } from './zonedTime';

const LONGEST_ASAP_WAIT_HOURS = 6;

/** With `applyThresholds`, the store counts as closed some minutes before its closing time. */
export function isStoreOpen(store: MaybeStore, instant?: Instant | null, applyThresholds = false): boolean {
  const given = inStoreZone(store, instant);
  // For a text such as "ASAP", use the current time.
  const now = given.isValid ? given : inStoreZone(store);
  const opening = isOutOfService(store) ? undefined : openingWindowAt(store, now);
  return !!opening && isWithin(now, applyThresholds ? getOrderingWindow(opening) : opening);
}

/** On `weekday` of the current week, by default today. */
export const is24hours = (store: MaybeStore, weekday?: string, applyHolidays = true, now?: Instant) =>
  hoursAt(store, dateOnWeekday(inStoreZone(store, now), weekday), applyHolidays)?.isTwentyFourHourService ?? false;

export function isHappyHour(store: MaybeStore, instant?: Instant | null): boolean {
  const isHappyHours = ({ serviceType, isActive }: StoreService) => serviceType === EServiceType.HAPPY_HOUR && isActive;
  const happyHours = store?.services?.find(isHappyHours)?.hours;
  // Leave out `services`, because they contain holiday hours, which would replace the happy hours.
  return isStoreOpen({ ...store, locationHours: happyHours, services: [] }, instant) && isStoreOpen(store, instant);
}

/** The pickup or delivery hours that include `instant`, if ASAP orders are still possible. */
export function asapWindowAt(store: MaybeStore, option: EOrderOption, instant?: Instant): OpeningWindow | undefined {
  const now = inStoreZone(store, instant);
  // If pickup or delivery has its own hours, ASAP orders stop some minutes before these hours end.
  const stopsEarly = !!hoursOnWeekdayOf(findService(store, option)?.hours, now);
  return handOverWindowsAround(store, now, option).find((hours) =>
    isWithin(now, stopsEarly ? getOrderingWindow(hours) : hours),
  );
}

/** True if the restaurant is still open, but it is too late for a pickup or delivery order (`option`). */
export function isAfterLastOrder(store: MaybeStore, option: EOrderOption, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  if (!opening || asapWindowAt(store, option, now)) return false;
  const handOvers = handOverWindowsAround(store, now, option).filter(({ close }) => close > opening.open);
  const startsAgainToday = handOvers.some(({ open }) => open > now && open < opening.close && open.hasSame(now, 'day'));
  return !startsAgainToday && handOvers.some(({ open }) => open <= now);
}

/** Only tells whether an ASAP order is possible. */
export const isPickupAvailable = (store: MaybeStore, now?: Instant) => !!asapWindowAt(store, EOrderOption.PICKUP, now);

/** The latest time that still counts as ASAP, as a timestamp. `undefined` if no ASAP order is possible. */
export function getAsapDeadline(
  store: MaybeStore,
  option: EOrderOption,
  preparationTime: number,
  instant?: Instant,
): number | undefined {
  const now = inStoreZone(store, instant);
  const running = asapWindowAt(store, option, now);
  // The food must be ready before the pickup or delivery hours end.
  if (!running || now.plus({ minutes: preparationTime }) > running.close) return undefined;
  // Some restaurants never close. Without this limit, an order for tomorrow could count as ASAP.
  return Math.min(running.close.toMillis(), now.plus({ hours: LONGEST_ASAP_WAIT_HOURS }).toMillis());
}
