// Whether a restaurant is open at an instant. Whatever asks for the present, for a slot or for the next closing asks here.
import type { DateTime } from 'luxon';
import { withoutClosures } from './closures';
import { hasSchedule } from './daySchedule';
import { withHolidayHours } from './holidays';
import { isWithin, joined, type OpeningWindow, overlap, windowOn } from './openingWindow';
import { entryFor, getStoreWithOALocationHours } from './serviceHours';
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
export const openingsAround = oncePerDay((store, noon) => {
  const days = DAYS_AROUND.flatMap((offset) => {
    const day = addDays(noon, offset);
    const hours = withHolidayHours(store, day, entryFor(store?.locationHours, day));
    return hours ? windowOn(day, hours) : [];
  });
  return withoutClosures(store, joined(days));
});

/** The one that holds at the instant; nothing while the restaurant is closed. */
export const openingAt = (store: MaybeStore, instant: DateTime) =>
  openingsAround(store, instant).find((opening) => isWithin(instant, opening));

/** When orders can be taken and picked up: both the order-ahead service and the shop are open. */
export const orderingAround = oncePerDay((store, noon) => {
  const shop = openingsAround(store, noon);
  return openingsAround(getStoreWithOALocationHours(store), noon).flatMap((service) =>
    shop.map((opening) => overlap(service, opening)).filter(({ open, close }) => open < close),
  );
});

export const orderingAt = (store: MaybeStore, instant: DateTime) =>
  orderingAround(store, instant).find((ordering) => isWithin(instant, ordering));
