import { type EOrderOption, EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { type MaybeStore, weekdayOf } from './zonedTime';

export const findService = (store: MaybeStore, type: EServiceType | EOrderOption) =>
  store?.services?.find(({ serviceType }) => serviceType === type);

/** The entry of a week's hours for the weekday of `day`. */
export function entryFor(week: StoreHours[] | undefined, day: DateTime): StoreHours | undefined {
  const weekday = weekdayOf(day);
  return week?.find(({ dayOfWeek }) => dayOfWeek === weekday);
}

/** The store as if its order-ahead hours were its opening hours. */
export const getStoreWithOALocationHours = (store: MaybeStore) => ({
  ...store,
  locationHours: findService(store, EServiceType.ORDER_AHEAD)?.hours,
});

/** The store with the hours of its "STORE" service; nothing without one. */
export function getStoreWithStoreLocationHours(store: MaybeStore) {
  const service = findService(store, EServiceType.STORE);
  return service && { ...store, locationHours: service.hours };
}
