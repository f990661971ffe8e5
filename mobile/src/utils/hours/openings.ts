// Whether a restaurant is open at an instant. Whatever asks for the present, for a slot or for the next closing asks here.
import { EFacilityStatus, EOrderOption, EServiceType } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { withoutClosures } from './closures';
import { hasSchedule } from './daySchedule';
import { withHolidayHours } from './holidays';
import { isWithin, mergeWindows, type OpeningWindow, overlap, windowOn } from './openingWindow';
import { findService, getStoreWithOALocationHours, hoursOnWeekdayOf } from './serviceHours';
import { addDays, atTime, dateOf, type MaybeStore } from './zonedTime';

/** Yesterday's hours may run past midnight, and two days on is later than any question about the next closing. */
const DAYS_AROUND = [-1, 0, 1, 2];

/** A status line asks several times, and the answer holds all day: this works it out once for each record and date. */
function oncePerDay(find: (store: MaybeStore, noon: DateTime) => OpeningWindow[]) {
  const known = new WeakMap<object, { date: number; windows: OpeningWindow[] }>();
  return (store: MaybeStore, instant: DateTime): OpeningWindow[] => {
    if (!store || !hasSchedule(store)) return [];
    const date = dateOf(instant);
    const last = known.get(store);
    if (last?.date === date) return last.windows;
    const windows = find(store, atTime(instant, '12:00'));
    known.set(store, { date, windows });
    return windows;
  };
}

/** From opening to closing, around the instant. Hours that go on into the next day's have no closing between them. */
export const openingWindowsAround = oncePerDay((store, noon) => {
  const days = DAYS_AROUND.flatMap((offset) => {
    const day = addDays(noon, offset);
    const hours = withHolidayHours(store, day, hoursOnWeekdayOf(store?.locationHours, day));
    return hours ? windowOn(day, hours) : [];
  });
  return withoutClosures(store, mergeWindows(days));
});

/** The one that holds at the instant; nothing while the restaurant is closed. */
export const openingWindowAt = (store: MaybeStore, instant: DateTime) =>
  openingWindowsAround(store, instant).find((opening) => isWithin(instant, opening));

const overlaps = (some: OpeningWindow[], others: OpeningWindow[]) =>
  some.flatMap((one) => others.map((other) => overlap(one, other)).filter(({ open, close }) => open < close));

function forEachOption(find: (option: EOrderOption) => (store: MaybeStore, noon: DateTime) => OpeningWindow[]) {
  const { PICKUP, DELIVERY } = EOrderOption;
  const windows = { [PICKUP]: oncePerDay(find(PICKUP)), [DELIVERY]: oncePerDay(find(DELIVERY)) };
  return (store: MaybeStore, instant: DateTime, option = PICKUP) => windows[option](store, instant);
}

const { TEMP_CLOSED, CLOSED } = EFacilityStatus;

/** Whether the store is closed whatever its hours say. */
export const isOutOfService = (store: MaybeStore) =>
  store?.facilityStatus === TEMP_CLOSED || store?.facilityStatus === CLOSED;

/** When orders are handed over: the shop is open, and so is the service, which may keep shorter hours. */
export const handOverWindowsAround = forEachOption((option) => (store, noon) => {
  if (isOutOfService(store)) return [];
  const openings = openingWindowsAround(store, noon);
  // The first entry of a weekday counts, so the shop's hours stand in where the service has none of its own.
  const locationHours = [option, EServiceType.STORE].flatMap((type) => findService(store, type)?.hours ?? []);
  return locationHours.length > 0
    ? overlaps(openingWindowsAround({ ...store, locationHours }, noon), openings)
    : openings;
});

/** The hand-overs for which orders are taken ahead. */
export const orderingWindowsAround = forEachOption((option) => (store, noon) => {
  const orderAhead = openingWindowsAround(getStoreWithOALocationHours(store), noon);
  return overlaps(orderAhead, handOverWindowsAround(store, noon, option));
});

export const orderingWindowAt = (store: MaybeStore, instant: DateTime, option?: EOrderOption) =>
  orderingWindowsAround(store, instant, option).find((ordering) => isWithin(instant, ordering));
