import { EOrderOption, EServiceType, type StoreService } from '@corvane/core/domain';
import { dateOnWeekday, hoursAt } from './daySchedule';
import { handOverWindowsAround, isOutOfService, openingWindowAt } from './openings';
import { closesWithin, isWithin, type OpeningWindow } from './openingWindow';
import { withThresholds } from './orderAheadThresholds';
import { findService, hoursOnWeekdayOf } from './serviceHours';
import { atTime, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

const LONGEST_ASAP_WAIT_HOURS = 6;

/**
 * Whether the store is open at the instant; at present for none, or for a text that is no date, such as "ASAP".
 * With the thresholds it is no longer open for the last minutes, in which it takes no orders.
 */
export function isStoreOpen(store: MaybeStore, instant?: Instant | null, applyThresholds = false): boolean {
  const given = inStoreZone(store, instant);
  const now = given.isValid ? given : inStoreZone(store);
  const opening = isOutOfService(store) ? undefined : openingWindowAt(store, now);
  return !!opening && isWithin(now, applyThresholds ? withThresholds(opening) : opening);
}

/** @public */
export const isStoreOpenToday = (store: MaybeStore, now?: Instant) =>
  hoursAt(store, inStoreZone(store, now)) !== undefined;

/** @public */
export const isStoreClosed = (store: MaybeStore, now?: Instant) => !isStoreOpen(store, now);

export const is24hours = (store: MaybeStore, weekday?: string, applyHolidays = true, now?: Instant) =>
  hoursAt(store, dateOnWeekday(inStoreZone(store, now), weekday), applyHolidays)?.isTwentyFourHourService ?? false;

/** Holidays do not move the happy hour. It only holds while the store is open. */
export function isHappyHour(store: MaybeStore, instant?: Instant | null): boolean {
  const isHappyHours = ({ serviceType, isActive }: StoreService) => serviceType === EServiceType.HAPPY_HOUR && isActive;
  const happyHours = store?.services?.find(isHappyHours)?.hours;
  return isStoreOpen({ ...store, locationHours: happyHours, services: [] }, instant) && isStoreOpen(store, instant);
}

/**
 * The running hours in which the store hands such orders over; nothing while an order for now is too late.
 * The service stops a little before its own hours end. Where it has none that day, the shop's count to their end.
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

/** Whether the restaurant is still open, but has taken the last such order of the day. */
export function isAfterLastOrder(store: MaybeStore, option: EOrderOption, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  if (!opening || handOverWindowAt(store, option, now)) return false;
  const handOvers = handOverWindowsAround(store, now, option).filter(({ close }) => close > opening.open);
  // A restaurant that never closes hands over again in the morning.
  const isBackToday = handOvers.some(({ open }) => open > now && open < opening.close && open.hasSame(now, 'day'));
  return !isBackToday && handOvers.some(({ open }) => open <= now);
}

export const isPickupAvailable = (store: MaybeStore, now?: Instant) =>
  !!handOverWindowAt(store, EOrderOption.PICKUP, now);

/**
 * Until when an order placed now counts as "as soon as possible", in milliseconds: to the end of the running hours.
 * Nothing where the food would be ready only after it. A restaurant that never closes still has no "soon" next morning.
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

/** Whether today is a 24-hour day that tomorrow does not continue. @public */
export function shouldShowClosingSoonFor24hrOpenStore(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  return is24hours(store, undefined, true, now) && !!opening && opening.close <= atTime(now, '00:00', 1);
}

/** @public */
export function isClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingWindowAt(store, now);
  return !!opening && closesWithin(minutes, now, opening);
}
