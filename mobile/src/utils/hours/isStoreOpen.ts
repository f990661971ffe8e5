import { EServiceType } from '@corvane/core/domain';
import { MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING } from '../../config/constants/time';
import { getExceptionDates } from './closures';
import { hoursAt, isTemporarilyClosed, nextDayOf, onWeekday, todayOf, yesterdayOf } from './daySchedule';
import { checkHolidayHourTimings } from './holidays';
import { closesWithin, isWithin, type OpeningWindow } from './openingWindow';
import { withThresholds } from './orderAheadThresholds';
import { entryFor, findService } from './serviceHours';
import { shiftTime, toMinutes } from './timeOfDay';
import { type Instant, inStoreZone, type MaybeStore } from './zonedTime';

/** Whether the store is open at the instant; at present for none, or for a text that is no date, such as "ASAP". */
export function isStoreOpen(store: MaybeStore, instant?: Instant | null, applyThresholds = false): boolean {
  const given = inStoreZone(store, instant);
  const now = given.isValid ? given : inStoreZone(store);
  if (isTemporarilyClosed(store, now)) return false;

  const today = todayOf(store, now);
  if (today?.hours.isTwentyFourHourService && !applyThresholds) return true;
  const holdsNow = (day?: OpeningWindow) => !!day && isWithin(now, applyThresholds ? withThresholds(day) : day);
  return holdsNow(today) || holdsNow(yesterdayOf(store, now));
}

export const isStoreOpenToday = (store: MaybeStore, now?: Instant) =>
  hoursAt(store, inStoreZone(store, now)) !== undefined;

/** On a date with both holiday hours and a closure, the closure wins. */
export function isClosedOnHoliday(store: MaybeStore, now?: Instant): boolean {
  const [holiday] = checkHolidayHourTimings(store, now);
  return Boolean(holiday?.openTime && holiday.closeTime && getExceptionDates(store, now));
}

export const isStoreClosed = (store: MaybeStore, now?: Instant) =>
  !isStoreOpen(store, now) || isClosedOnHoliday(store, now);

export const is24hours = (store: MaybeStore, weekday?: string, applyHolidays = true, now?: Instant) =>
  hoursAt(store, onWeekday(inStoreZone(store, now), weekday), applyHolidays)?.isTwentyFourHourService ?? false;

export function isHappyHour(store: MaybeStore, instant?: Instant | null): boolean {
  const service = store?.services?.find(
    ({ serviceType, isActive }) => serviceType === EServiceType.HAPPY_HOUR && isActive,
  );
  return isStoreOpen({ ...store, locationHours: service?.hours }, instant);
}

/** Pickup ends a little before its hours do, unless it never ends. On a day without pickup hours the shop's own count. */
export function isPickupAvailable(store: MaybeStore, now?: Instant): boolean {
  const pickupHours = findService(store, EServiceType.PICKUP)?.hours;
  const locationHours = entryFor(pickupHours, inStoreZone(store, now))
    ? pickupHours?.map((day) =>
        day.isTwentyFourHourService
          ? day
          : { ...day, closeTime: shiftTime(day.closeTime, -MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING) },
      )
    : findService(store, EServiceType.STORE)?.hours;
  return isStoreOpen({ ...store, locationHours }, now);
}

/** Whether today is a 24-hour day that tomorrow does not continue. */
export function shouldShowClosingSoonFor24hrOpenStore(store: MaybeStore, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  if (!hoursAt(store, now)?.isTwentyFourHourService) return false;
  const tomorrow = nextDayOf(store, now, true, 1)?.hours;
  return !(tomorrow?.isTwentyFourHourService || toMinutes(tomorrow?.openTime) === 0);
}

/** Looks at today's hours only, not at yesterday's after midnight. */
export function isClosingWithinShiftedMinutes(store: MaybeStore, minutes = 0, instant?: Instant): boolean {
  const now = inStoreZone(store, instant);
  const today = todayOf(store, now);
  return !!store?.services?.length && !!today && closesWithin(minutes, now, today);
}
