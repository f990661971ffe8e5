import { type EOrderOption, EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { is24HoursStore, MINUTES_PER_DAY, toMinutes } from './timeOfDay';
import { type MaybeStore, weekdayOf } from './zonedTime';

/** For holidays, use `holidaysOf`, because a store can have several holiday services. */
export const findService = (store: MaybeStore, type: EServiceType | EOrderOption) =>
  store?.services?.find(({ serviceType }) => serviceType === type);

function sentEntryFor(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const weekday = weekdayOf(day);
  return week?.find(({ dayOfWeek }) => dayOfWeek === weekday);
}

/** Some days are marked as 24 hours. Others have the times "00:00" and "23:59". */
const isFullDay = ({ isTwentyFourHourService, openTime, closeTime }: StoreHours) =>
  isTwentyFourHourService || (toMinutes(openTime) === 0 && toMinutes(closeTime) === MINUTES_PER_DAY - 1);

/** The times of a closed day are missing, or words such as "Closed". */
const isClosed = (hours: StoreHours) =>
  !isFullDay(hours) && ![hours.openTime, hours.closeTime].some((time) => /\d/.test(time ?? ''));

/** A weekday that `week` doesn't list isn't closed. */
export function isClosedOn(week: StoreHours[] | undefined, day: DateTime): boolean {
  const sent = sentEntryFor(week, day);
  return !!sent && isClosed(sent);
}

/** `undefined` if the weekday is closed or missing. */
export function hoursOnWeekdayOf(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const sent = sentEntryFor(week, day);
  if (!sent || isClosed(sent)) return undefined;
  if (isFullDay(sent)) return { ...sent, openTime: '00:00', closeTime: '00:00', isTwentyFourHourService: true };
  // From "06:00" to "06:00" means 24 hours from "06:00" on, so keep these times.
  return is24HoursStore(sent.openTime, sent.closeTime) ? { ...sent, isTwentyFourHourService: true } : sent;
}

/** Without hours of its own, a service has the store's hours. `undefined` if the store has no such service. */
export function weeklyHoursOf(store: MaybeStore, type: EServiceType): StoreHours[] | undefined {
  const service = findService(store, type);
  if (!service) return undefined;
  return service.hours?.length ? service.hours : store?.locationHours;
}

/** In this copy, `locationHours` are the order-ahead ("OA") hours. */
export const getStoreWithOALocationHours = (store: MaybeStore) => ({
  ...store,
  locationHours: weeklyHoursOf(store, EServiceType.ORDER_AHEAD),
});
