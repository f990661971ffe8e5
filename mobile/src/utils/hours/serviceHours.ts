import { type EOrderOption, EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { is24HoursStore, MINUTES_PER_DAY, toMinutes } from './timeOfDay';
import { type MaybeStore, weekdayOf } from './zonedTime';

export const findService = (store: MaybeStore, type: EServiceType | EOrderOption) =>
  store?.services?.find(({ serviceType }) => serviceType === type);

function sentEntryFor(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const weekday = weekdayOf(day);
  return week?.find(({ dayOfWeek }) => dayOfWeek === weekday);
}

/** Some servers can't send "24:00", and end a full day at "23:59". */
const isFullDay = ({ isTwentyFourHourService, openTime, closeTime }: StoreHours) =>
  isTwentyFourHourService || (toMinutes(openTime) === 0 && toMinutes(closeTime) === MINUTES_PER_DAY - 1);

/** A closed day has no times, or a word such as "Closed" in their place. */
const isClosed = (hours: StoreHours) =>
  !isFullDay(hours) && ![hours.openTime, hours.closeTime].some((time) => /\d/.test(time ?? ''));

/** Whether the week names the weekday of `day` as closed. One that it leaves out may have its hours elsewhere. */
export function isClosedOn(week: StoreHours[] | undefined, day: DateTime): boolean {
  const sent = sentEntryFor(week, day);
  return !!sent && isClosed(sent);
}

/** The hours that a week has for the weekday of `day`; nothing where it is closed. A full day ends at midnight. */
export function hoursOnWeekdayOf(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const sent = sentEntryFor(week, day);
  if (!sent || isClosed(sent)) return undefined;
  if (isFullDay(sent)) return { ...sent, openTime: '00:00', closeTime: '00:00', isTwentyFourHourService: true };
  // A day round the clock may also begin at six, and then keeps its times.
  return is24HoursStore(sent.openTime, sent.closeTime) ? { ...sent, isTwentyFourHourService: true } : sent;
}

/** A service's hours, which are the shop's where it has none of its own. Nothing without the service. */
export function weeklyHoursOf(store: MaybeStore, type: EServiceType): StoreHours[] | undefined {
  const service = findService(store, type);
  if (!service) return undefined;
  return service.hours?.length ? service.hours : store?.locationHours;
}

/** The store as if its order-ahead hours were its opening hours. */
export const getStoreWithOALocationHours = (store: MaybeStore) => ({
  ...store,
  locationHours: weeklyHoursOf(store, EServiceType.ORDER_AHEAD),
});

/** The store with the hours of its "STORE" service; nothing without one. */
export const getStoreWithStoreLocationHours = (store: MaybeStore) =>
  findService(store, EServiceType.STORE) && { ...store, locationHours: weeklyHoursOf(store, EServiceType.STORE) };
