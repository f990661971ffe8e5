import { EServiceType, type StoreService } from '@corvane/core/domain';
import { hoursAt, onWeekday } from './daySchedule';
import { openingAt } from './openings';
import { closesWithin, isWithin } from './openingWindow';
import { withThresholds } from './orderAheadThresholds';
import { entryFor, findService } from './serviceHours';
import { atTime, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

/**
 * Whether the store is open at the instant; at present for none, or for a text that is no date, such as "ASAP".
 * With the thresholds it is no longer open for the last minutes, in which it takes no orders.
 */
export function isStoreOpen(store: MaybeStore, instant?: Instant | null, applyThresholds = false): boolean {
  const given = inStoreZone(store, instant);
  const now = given.isValid ? given : inStoreZone(store);
  const opening = openingAt(store, now);
  return !!opening && isWithin(now, applyThresholds ? withThresholds(opening) : opening);
}

/** @public */
export const isStoreOpenToday = (store: MaybeStore, now?: Instant) =>
  hoursAt(store, inStoreZone(store, now)) !== undefined;

/** @public */
export const isStoreClosed = (store: MaybeStore, now?: Instant) => !isStoreOpen(store, now);

export const is24hours = (store: MaybeStore, weekday?: string, applyHolidays = true, now?: Instant) =>
  hoursAt(store, onWeekday(inStoreZone(store, now), weekday), applyHolidays)?.isTwentyFourHourService ?? false;

/** Holidays do not move the happy hour. It only holds while the store is open. */
export function isHappyHour(store: MaybeStore, instant?: Instant | null): boolean {
  const isHappyHours = ({ serviceType, isActive }: StoreService) => serviceType === EServiceType.HAPPY_HOUR && isActive;
  const happyHours = store?.services?.find(isHappyHours)?.hours;
  return isStoreOpen({ ...store, locationHours: happyHours, services: [] }, instant) && isStoreOpen(store, instant);
}

/** Pickup ends a little before its hours do. On a day without pickup hours the shop's own count. */
export function isPickupAvailable(store: MaybeStore, now?: Instant): boolean {
  const pickupHours = findService(store, EServiceType.PICKUP)?.hours;
  const hasPickupHours = !!entryFor(pickupHours, inStoreZone(store, now));
  const locationHours = hasPickupHours ? pickupHours : findService(store, EServiceType.STORE)?.hours;
  return isStoreOpen({ ...store, locationHours }, now, hasPickupHours);
}

/** Whether today is a 24-hour day that tomorrow does not continue. @public */
export function shouldShowClosingSoonFor24hrOpenStore(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingAt(store, now);
  return is24hours(store, undefined, true, now) && !!opening && opening.close <= atTime(now, '00:00', 1);
}

/** @public */
export function isClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const opening = openingAt(store, now);
  return !!opening && closesWithin(minutes, now, opening);
}
