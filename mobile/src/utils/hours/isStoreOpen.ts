import { EOrderOption, EServiceType, type StoreService } from '@corvane/core/domain';
import { dateOnWeekday, hoursAt } from './daySchedule';
import { handOverWindowsAround, isOutOfService, openingWindowAt } from './openings';
import { closesWithin, isWithin, type OpeningWindow } from './openingWindow';
import { withThresholds } from './orderAheadThresholds';
import { findService, hoursOnWeekdayOf } from './serviceHours';
import { atTime, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

const LONGEST_ASAP_WAIT_HOURS = 6;

/**
 * True if the store is open at the instant. Without an instant, or if it isn't a date (such as "ASAP"), this checks the
 * current time. With `applyThresholds`, the last minutes before closing don't count, because the store takes no more
 * orders then.
 */
export function isStoreOpen(store: MaybeStore, instant?: Instant | null, applyThresholds = false): boolean {
  const given = inStoreZone(store, instant);
  const now = given.isValid ? given : inStoreZone(store);
  const opening = isOutOfService(store) ? undefined : openingWindowAt(store, now);
  return !!opening && isWithin(now, applyThresholds ? withThresholds(opening) : opening);
}

/** True if the store has opening hours today. The app itself never calls it. @public */
export const isStoreOpenToday = (store: MaybeStore, now?: Instant) =>
  hoursAt(store, inStoreZone(store, now)) !== undefined;

/** The opposite of `isStoreOpen`. The app itself never calls it. @public */
export const isStoreClosed = (store: MaybeStore, now?: Instant) => !isStoreOpen(store, now);

/** True if the store is open 24 hours on a weekday of the current week, by default today. */
export const is24hours = (store: MaybeStore, weekday?: string, applyHolidays = true, now?: Instant) =>
  hoursAt(store, dateOnWeekday(inStoreZone(store, now), weekday), applyHolidays)?.isTwentyFourHourService ?? false;

/** True during the happy hour, as long as the store is open. Holiday hours don't change the happy hour. */
export function isHappyHour(store: MaybeStore, instant?: Instant | null): boolean {
  const isHappyHours = ({ serviceType, isActive }: StoreService) => serviceType === EServiceType.HAPPY_HOUR && isActive;
  const happyHours = store?.services?.find(isHappyHours)?.hours;
  return isStoreOpen({ ...store, locationHours: happyHours, services: [] }, instant) && isStoreOpen(store, instant);
}

/**
 * Returns the current period in which pickup or delivery (`option`) is possible, or `undefined` if the store takes no
 * such orders at this time. If the service has its own hours on this day, the store stops taking orders some minutes
 * before the period ends.
 */
export function handOverWindowAt(
  store: MaybeStore,
  option: EOrderOption,
  instant?: Instant,
): OpeningWindow | undefined {
  const now = inStoreZone(store, instant);
  const stopsEarly = !!hoursOnWeekdayOf(findService(store, option)?.hours, now);
  return handOverWindowsAround(store, now, option).find((hours) =>
    isWithin(now, stopsEarly ? withThresholds(hours) : hours),
  );
}

/** True if the restaurant is still open, but takes no more orders of this kind (pickup or delivery) today. */
export function isAfterLastOrder(store: MaybeStore, option: EOrderOption, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  if (!opening || handOverWindowAt(store, option, now)) return false;
  const handOvers = handOverWindowsAround(store, now, option).filter(({ close }) => close > opening.open);
  // A restaurant that is open 24 hours can pause pickup or delivery at night. If the service starts again later today,
  // customers can still order today.
  const isBackToday = handOvers.some(({ open }) => open > now && open < opening.close && open.hasSame(now, 'day'));
  return !isBackToday && handOvers.some(({ open }) => open <= now);
}

/** True if the store's hours allow a pickup order right now. */
export const isPickupAvailable = (store: MaybeStore, now?: Instant) =>
  !!handOverWindowAt(store, EOrderOption.PICKUP, now);

/**
 * Returns the latest time that still counts as "ASAP" for an order that is placed now, in milliseconds since 1970. This
 * is the end of the current pickup or delivery hours, but at most `LONGEST_ASAP_WAIT_HOURS` from now, because some
 * restaurants never close. Returns `undefined` if an ASAP order isn't possible, for example because the food wouldn't
 * be ready in time.
 */
export function getAsapDeadline(
  store: MaybeStore,
  option: EOrderOption,
  preparationTime: number,
  instant?: Instant,
): number | undefined {
  const now = inStoreZone(store, instant);
  const running = handOverWindowAt(store, option, now);
  if (!running || now.plus({ minutes: preparationTime }) > running.close) return undefined;
  return Math.min(running.close.toMillis(), now.plus({ hours: LONGEST_ASAP_WAIT_HOURS }).toMillis());
}

/** True if the store is open 24 hours today, but not tomorrow, so that it closes at midnight. @public */
export function shouldShowClosingSoonFor24hrOpenStore(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  return is24hours(store, undefined, true, now) && !!opening && opening.close <= atTime(now, '00:00', 1);
}

/** True if the store closes within `minutes`. The app itself never calls it. @public */
export function isClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  return !!opening && closesWithin(minutes, now, opening);
}
