import { type EOrderOption, EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { is24HoursStore, MINUTES_PER_DAY, toMinutes } from './timeOfDay';
import { type MaybeStore, weekdayOf } from './zonedTime';

/**
 * Returns the store's service of this type, such as pickup. For holidays, use `holidaysOf`, because a store can have
 * several holiday services.
 */
export const findService = (store: MaybeStore, type: EServiceType | EOrderOption) =>
  store?.services?.find(({ serviceType }) => serviceType === type);

function sentEntryFor(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const weekday = weekdayOf(day);
  return week?.find(({ dayOfWeek }) => dayOfWeek === weekday);
}

/** True if the store is open 24 hours on this day. The day is marked as such, or its times are "00:00" and "23:59". */
const isFullDay = ({ isTwentyFourHourService, openTime, closeTime }: StoreHours) =>
  isTwentyFourHourService || (toMinutes(openTime) === 0 && toMinutes(closeTime) === MINUTES_PER_DAY - 1);

/** True if the store is closed on this day. The times are then missing, or are words such as "Closed". */
const isClosed = (hours: StoreHours) =>
  !isFullDay(hours) && ![hours.openTime, hours.closeTime].some((time) => /\d/.test(time ?? ''));

/** True if `week` lists this weekday as closed. A missing weekday doesn't mean that the store is closed. */
export function isClosedOn(week: StoreHours[] | undefined, day: DateTime): boolean {
  const sent = sentEntryFor(week, day);
  return !!sent && isClosed(sent);
}

/**
 * Finds the hours for the weekday of `day` in the list `week`. Returns `undefined` if the weekday is closed or missing.
 */
export function hoursOnWeekdayOf(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const sent = sentEntryFor(week, day);
  if (!sent || isClosed(sent)) return undefined;
  if (isFullDay(sent)) return { ...sent, openTime: '00:00', closeTime: '00:00', isTwentyFourHourService: true };
  // From "06:00" to "06:00" means 24 hours that begin at "06:00". So don't replace these times with "00:00", as the
  // line above does.
  return is24HoursStore(sent.openTime, sent.closeTime) ? { ...sent, isTwentyFourHourService: true } : sent;
}

/**
 * Returns the weekly hours of a service, such as pickup. Without hours of its own, a service has the store's hours.
 * `undefined` if the store has no such service.
 */
export function weeklyHoursOf(store: MaybeStore, type: EServiceType): StoreHours[] | undefined {
  const service = findService(store, type);
  if (!service) return undefined;
  return service.hours?.length ? service.hours : store?.locationHours;
}

/**
 * Returns a copy of the store whose `locationHours` are its order-ahead ("OA") hours, in which it takes orders in the
 * app.
 */
export const getStoreWithOALocationHours = (store: MaybeStore) => ({
  ...store,
  locationHours: weeklyHoursOf(store, EServiceType.ORDER_AHEAD),
});
