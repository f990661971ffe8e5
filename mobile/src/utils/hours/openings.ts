// These hours include holidays and temporary closures. `store.locationHours` only contains the regular hours.
import { EFacilityStatus, EOrderOption, EServiceType } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { withoutClosures } from './closures';
import { hasSchedule } from './daySchedule';
import { withHolidayHours } from './holidays';
import { intersectWindows, isWithin, mergeWindows, type OpeningWindow, windowOn } from './openingWindow';
import { findService, getStoreWithOALocationHours, hoursOnWeekdayOf } from './serviceHours';
import { addDays, atTime, dateNumberOf, type MaybeStore } from './zonedTime';

/** Yesterday's hours can last beyond midnight. Without later days, a 24-hour store would seem to close. */
const DAYS_AROUND = [-1, 0, 1, 2];

/** Caches the result of `find`, because the app often needs the same hours. */
function oncePerDay(find: (store: MaybeStore, noon: DateTime) => OpeningWindow[]) {
  const known = new WeakMap<object, { date: number; windows: OpeningWindow[] }>();
  return (store: MaybeStore, instant: DateTime): OpeningWindow[] => {
    if (!store || !hasSchedule(store)) return [];
    const date = dateNumberOf(instant);
    const last = known.get(store);
    if (last?.date === date) return last.windows;
    const windows = find(store, atTime(instant, '12:00'));
    known.set(store, { date, windows });
    return windows;
  };
}

/** For this date and the days around it (`DAYS_AROUND`). Hours across midnight form a single window. */
export const openingWindowsAround = oncePerDay((store, noon) => {
  const days = DAYS_AROUND.flatMap((offset) => {
    const day = addDays(noon, offset);
    const hours = withHolidayHours(store, day, hoursOnWeekdayOf(store?.locationHours, day));
    return hours ? windowOn(day, hours) : [];
  });
  return withoutClosures(store, mergeWindows(days));
});

/** Also check `isOutOfService`, because the back end can mark a store as closed during these hours. */
export const openingWindowAt = (store: MaybeStore, instant: DateTime) =>
  openingWindowsAround(store, instant).find((opening) => isWithin(instant, opening));

const overlaps = (some: OpeningWindow[], others: OpeningWindow[]) =>
  some.flatMap((one) => others.map((other) => intersectWindows(one, other)).filter(({ open, close }) => open < close));

function forEachOption(find: (option: EOrderOption) => (store: MaybeStore, noon: DateTime) => OpeningWindow[]) {
  const { PICKUP, DELIVERY } = EOrderOption;
  const windows = { [PICKUP]: oncePerDay(find(PICKUP)), [DELIVERY]: oncePerDay(find(DELIVERY)) };
  return (store: MaybeStore, instant: DateTime, option = PICKUP) => windows[option](store, instant);
}

const { TEMP_CLOSED, CLOSED } = EFacilityStatus;

/** True if the back end has marked the store as closed, whatever its opening hours are. */
export const isOutOfService = (store: MaybeStore) =>
  store?.facilityStatus === TEMP_CLOSED || store?.facilityStatus === CLOSED;

/** The hours for pickup or delivery (`option`), as far as the store is open. */
export const handOverWindowsAround = forEachOption((option) => (store, noon) => {
  if (isOutOfService(store)) return [];
  const openings = openingWindowsAround(store, noon);
  // The first entry for a weekday counts, so the pickup or delivery hours replace the "STORE" hours.
  const locationHours = [option, EServiceType.STORE].flatMap((type) => findService(store, type)?.hours ?? []);
  return locationHours.length > 0
    ? overlaps(openingWindowsAround({ ...store, locationHours }, noon), openings)
    : openings;
});

/** The order-ahead hours, as far as the store also offers pickup or delivery (`option`) then. */
export const orderingWindowsAround = forEachOption((option) => (store, noon) => {
  const orderAhead = openingWindowsAround(getStoreWithOALocationHours(store), noon);
  return overlaps(orderAhead, handOverWindowsAround(store, noon, option));
});

/** To check whether the store takes an order, use `isOrderAheadOpen`, because Nobix's stores stop earlier. */
export const orderingWindowAt = (store: MaybeStore, instant: DateTime, option?: EOrderOption) =>
  orderingWindowsAround(store, instant, option).find((ordering) => isWithin(instant, ordering));
