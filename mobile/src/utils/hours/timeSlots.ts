// Calculates time slots, which are the times that customers can choose for their order. If the back end sends the time
// slots, the app doesn't calculate any.
import type { DateTime } from 'luxon';
import { NOBIX_INTERVAL_STEP, PICKUP_ASAP_RESERVE_TIME_IN_MINUTES } from '../../config/constants/time';
import { formDates, openPeriodsOn, type StoreTimeFrame } from './daySchedule';
import { orderingWindowsAround } from './openings';
import { incrementStoreCloseDayIfStoreOpenGreater, intersectWindows, windowOn } from './openingWindow';
import { getStoreWithOALocationHours } from './serviceHours';
import { addDays, dateNumberOf, type Instant, inStoreZone, type MaybeStore, toUtcIso } from './zonedTime';

/**
 * Returns the first time slot for an order that is placed at `start`. The slot right after `start` is always skipped:
 * with a slot every 5 minutes (`step`), the first one for an order at 14:00 is 14:10, and not 14:05. If the food takes
 * longer than that (`prepTime`), it is a later slot.
 */
function firstSlotAfter(start: DateTime, step: number, prepTime = step): DateTime {
  const ready = start.plus({ minutes: prepTime });
  let slot = start.plus({ minutes: 2 * step - (start.minute % step) }).startOf('minute');
  while (slot < ready) slot = slot.plus({ minutes: step });
  return slot;
}

/**
 * Returns when the last of today's hours end, as a timestamp. Yesterday's hours also count: they can end after
 * midnight, and today may have no others.
 */
const lastClosing = (store: MaybeStore, now: DateTime) =>
  Math.max(
    ...[addDays(now, -1), now].flatMap((day) => openPeriodsOn(store, day).map((hours) => +windowOn(day, hours).close)),
  );

/**
 * Returns today's time slots as ISO strings, beginning shortly after `fromTime`, or else after the store opens. If the
 * store is open past midnight, the slots after midnight are included.
 */
export function getTimeIntervals(
  store: MaybeStore,
  step: number,
  fromTime?: Instant,
  prepTime = NOBIX_INTERVAL_STEP,
  instant?: Instant,
): string[] {
  const now = inStoreZone(store, instant);
  const openings = orderingWindowsAround(store, now);
  const from = fromTime ? inStoreZone(store, fromTime) : undefined;
  const start = from?.isValid
    ? now.set({ hour: from.hour, minute: from.minute })
    : openings.find(({ open }) => dateNumberOf(open) === dateNumberOf(now))?.open;
  if (!start || !(step > 0)) return [];

  // Calculate with timestamps, because a day has hundreds of slots, and date-times are slow.
  const slots: string[] = [];
  const end = lastClosing(store, now);
  for (let slot = +firstSlotAfter(start, step, prepTime); slot < end; slot += step * 60_000) {
    const ready = slot + prepTime * 60_000;
    if (openings.some(({ open, close }) => +open <= slot && ready <= +close)) slots.push(new Date(slot).toISOString());
  }
  return slots;
}

/**
 * True if the chosen time isn't possible any more: it is earlier than the first slot that is still possible, or later
 * than the end of today's order-ahead hours.
 */
export function isStartTimeExpired(store: MaybeStore, step: number, chosenTime: Instant, now?: Instant): boolean {
  const frame = formDates(getStoreWithOALocationHours(store), undefined, now);
  if (!frame) return false;
  const close = frame.closeMomentInStoreZone;
  const latest = frame.storeLocationHours?.isTwentyFourHourService ? close.endOf('day') : close;
  const chosen = inStoreZone(store, chosenTime);
  const prepTime = store?.additionalFeatures?.prepTime;
  return chosen < firstSlotAfter(frame.currentMomentInStoreZone, step, prepTime) || chosen > latest;
}

/** Returns the time at which an ASAP order that is placed now should be ready, with a short reserve. */
export function getAsapISOTimeString(store: MaybeStore, now?: Instant): string {
  const prepTime = store?.additionalFeatures?.prepTime ?? NOBIX_INTERVAL_STEP;
  return toUtcIso(inStoreZone(store, now).plus({ minutes: prepTime + PICKUP_ASAP_RESERVE_TIME_IN_MINUTES }));
}

/**
 * Returns the start and the end of the time in which both the store's hours and the order-ahead hours are running. The
 * app itself never calls it. @public
 */
export function getCombinedTimeDataMoments(shop?: StoreTimeFrame, orderAhead?: StoreTimeFrame) {
  const windowOf = ({ openMomentInStoreZone: open, closeMomentInStoreZone: close }: StoreTimeFrame) => ({
    open,
    close: incrementStoreCloseDayIfStoreOpenGreater(open, close),
  });
  const combined = orderAhead && intersectWindows(windowOf(orderAhead), shop && windowOf(shop));
  return { resultTimeDataOpenMoment: combined?.open, resultTimeDataCloseMoment: combined?.close };
}
