import { type EOrderOption, EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { is24HoursStore, MINUTES_PER_DAY, toMinutes } from './timeOfDay';
import { type MaybeStore, weekdayOf } from './zonedTime';

/** Returns the store's record of a service, such as pickup or holiday hours. */
export const findService = (store: MaybeStore, type: EServiceType | EOrderOption) =>
  store?.services?.find(({ serviceType }) => serviceType === type);

function sentEntryFor(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const weekday = weekdayOf(day);
  return week?.find(({ dayOfWeek }) => dayOfWeek === weekday);
}

/** True for a 24-hour day. Some servers can't send "24:00", and end such a day at "23:59". */
const isFullDay = ({ isTwentyFourHourService, openTime, closeTime }: StoreHours) =>
  isTwentyFourHourService || (toMinutes(openTime) === 0 && toMinutes(closeTime) === MINUTES_PER_DAY - 1);

/** True if the store is closed on this day. Then the entry has no times, or a word such as "Closed" instead. */
const isClosed = (hours: StoreHours) =>
  !isFullDay(hours) && ![hours.openTime, hours.closeTime].some((time) => /\d/.test(time ?? ''));

/**
 * True if the week marks the weekday of `day` as closed. False if the week doesn't contain the weekday, because other
 * hours may apply then.
 */
export function isClosedOn(week: StoreHours[] | undefined, day: DateTime): boolean {
  const sent = sentEntryFor(week, day);
  return !!sent && isClosed(sent);
}

/**
 * Returns the hours on the weekday of `day`, or `undefined` if the store is closed then or the week doesn't contain
 * this weekday. A day that is marked as open 24 hours gets the times "00:00" to "00:00".
 */
export function hoursOnWeekdayOf(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const sent = sentEntryFor(week, day);
  if (!sent || isClosed(sent)) return undefined;
  if (isFullDay(sent)) return { ...sent, openTime: '00:00', closeTime: '00:00', isTwentyFourHourService: true };
  // A day from "06:00" to "06:00" is also 24 hours long, but keeps its times.
  return is24HoursStore(sent.openTime, sent.closeTime) ? { ...sent, isTwentyFourHourService: true } : sent;
}

/**
 * Returns the weekly hours of a service, such as pickup. A service without hours of its own has the store's hours.
 * Returns `undefined` if the store doesn't have the service.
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

/**
 * Returns a copy of the store whose `locationHours` are the hours of its service "STORE", or `undefined` if it has no
 * such service.
 */
export const getStoreWithStoreLocationHours = (store: MaybeStore) =>
  findService(store, EServiceType.STORE) && { ...store, locationHours: weeklyHoursOf(store, EServiceType.STORE) };
