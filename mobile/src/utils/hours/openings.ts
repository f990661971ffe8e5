// Finds out when a restaurant is open. Use these functions for the current status, for time slots and for the next
// closing time, so that the app never shows times that contradict each other.
import { EFacilityStatus, EOrderOption, EServiceType } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { withoutClosures } from './closures';
import { hasSchedule } from './daySchedule';
import { withHolidayHours } from './holidays';
import { intersectWindows, isWithin, mergeWindows, type OpeningWindow, windowOn } from './openingWindow';
import { findService, getStoreWithOALocationHours, hoursOnWeekdayOf } from './serviceHours';
import { addDays, atTime, dateNumberOf, type MaybeStore } from './zonedTime';

/**
 * The days to look at, relative to today. Yesterday's hours may continue after midnight, and two more days are enough
 * to find the next closing time.
 */
const DAYS_AROUND = [-1, 0, 1, 2];

/**
 * Caches the windows that `find` returns for a store, but only for the last requested date. A single status line needs
 * them several times.
 */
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

/**
 * Returns the windows in which the store is open on the days around the instant. If the hours of one day end when those
 * of the next day begin, they form a single window.
 */
export const openingWindowsAround = oncePerDay((store, noon) => {
  const days = DAYS_AROUND.flatMap((offset) => {
    const day = addDays(noon, offset);
    const hours = withHolidayHours(store, day, hoursOnWeekdayOf(store?.locationHours, day));
    return hours ? windowOn(day, hours) : [];
  });
  return withoutClosures(store, mergeWindows(days));
});

/**
 * Returns the opening window that contains the instant, or `undefined` if there is none. Doesn't check whether the back
 * end has marked the store as closed (see `isOutOfService`).
 */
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

/**
 * Returns the windows in which pickup (or delivery, depending on `option`) is possible, because both the store and this
 * service are open.
 */
export const handOverWindowsAround = forEachOption((option) => (store, noon) => {
  if (isOutOfService(store)) return [];
  const openings = openingWindowsAround(store, noon);
  // If this list contains a weekday twice, its first entry counts. So the hours of the "STORE" service only apply on
  // weekdays for which the pickup or delivery service has no entry.
  const locationHours = [option, EServiceType.STORE].flatMap((type) => findService(store, type)?.hours ?? []);
  return locationHours.length > 0
    ? overlaps(openingWindowsAround({ ...store, locationHours }, noon), openings)
    : openings;
});

/**
 * Returns the windows for orders in the app. In these windows, the store's order-ahead service is open, and pickup (or
 * delivery, depending on `option`) is possible.
 */
export const orderingWindowsAround = forEachOption((option) => (store, noon) => {
  const orderAhead = openingWindowsAround(getStoreWithOALocationHours(store), noon);
  return overlaps(orderAhead, handOverWindowsAround(store, noon, option));
});

/** Returns the window for orders in the app that contains the instant, or `undefined` if there is none. */
export const orderingWindowAt = (store: MaybeStore, instant: DateTime, option?: EOrderOption) =>
  orderingWindowsAround(store, instant, option).find((ordering) => isWithin(instant, ordering));
