// Calculates when ASAP orders should be ready. Also calculates Nobix's pickup times while the back end's time slots are
// turned off.
import type { DateTime } from 'luxon';
import { PICKUP_ASAP_RESERVE_TIME_IN_MINUTES } from '../../config/constants/time';
import { formDates, openPeriodsOn } from './daySchedule';
import { orderingWindowsAround } from './openings';
import { windowOn } from './openingWindow';
import { getStoreWithOALocationHours } from './serviceHours';
import { addDays, dateNumberOf, type Instant, inStoreZone, type MaybeStore, toUtcIso } from './zonedTime';

const DEFAULT_PREPARATION_MINUTES = 5;

/** Returns the first time slot that isn't too early for an order placed at `start`. */
function firstSlotAfter(start: DateTime, step: number, prepTime = step): DateTime {
  const ready = start.plus({ minutes: prepTime });
  // Skip the next slot, because it can be only one minute away. At 14:04, for example, start with 14:10 instead of
  // 14:05.
  let slot = start.plus({ minutes: 2 * step - (start.minute % step) }).startOf('minute');
  while (slot < ready) slot = slot.plus({ minutes: step });
  return slot;
}

/**
 * Returns when today's opening hours end, as a timestamp. If the store doesn't open today, returns the end of
 * yesterday's hours, which can be after midnight.
 */
const lastClosing = (store: MaybeStore, now: DateTime) =>
  Math.max(
    ...[addDays(now, -1), now].flatMap((day) => openPeriodsOn(store, day).map((hours) => +windowOn(day, hours).close)),
  );

/**
 * Returns today's possible pickup times, every `step` minutes, as ISO strings. They are after `fromTime`, by default
 * the opening time, and before closing time, which can be after midnight.
 */
export function getTimeIntervals(
  store: MaybeStore,
  step: number,
  fromTime?: Instant,
  prepTime = DEFAULT_PREPARATION_MINUTES,
  instant?: Instant,
): string[] {
  const now = inStoreZone(store, instant);
  const openings = orderingWindowsAround(store, now);
  const from = fromTime ? inStoreZone(store, fromTime) : undefined;
  const start = from?.isValid
    ? now.set({ hour: from.hour, minute: from.minute })
    : openings.find(({ open }) => dateNumberOf(open) === dateNumberOf(now))?.open;
  if (!start || !(step > 0)) return [];

  // Calculate with timestamps, because a day can have hundreds of slots, and date-times are slow.
  const slots: string[] = [];
  const end = lastClosing(store, now);
  for (let slot = +firstSlotAfter(start, step, prepTime); slot < end; slot += step * 60_000) {
    const ready = slot + prepTime * 60_000;
    if (openings.some(({ open, close }) => +open <= slot && ready <= +close)) slots.push(new Date(slot).toISOString());
  }
  return slots;
}

/**
 * True if the order's time (`chosenTime`) is too soon, or after today's hours for app orders. So don't use this for an
 * order on another day.
 */
export function isStartTimeExpired(store: MaybeStore, step: number, chosenTime: Instant, now?: Instant): boolean {
  const frame = formDates(getStoreWithOALocationHours(store), undefined, now);
  if (!frame) return false;
  const close = frame.closeMomentInStoreZone;
  const latest = frame.storeLocationHours?.isTwentyFourHourService ? close.endOf('day') : close;
  const chosen = inStoreZone(store, chosenTime);
  const prepTime = store?.additionalFeatures?.prepTime;
  const earliest = firstSlotAfter(frame.currentMomentInStoreZone, step, prepTime);
  return chosen < earliest || chosen > latest;
}

/**
 * Returns when an ASAP order should be ready if the customer orders now. Adds a little extra time to the preparation
 * time.
 */
export function getAsapISOTimeString(store: MaybeStore, now?: Instant): string {
  const prepTime = store?.additionalFeatures?.prepTime ?? DEFAULT_PREPARATION_MINUTES;
  return toUtcIso(inStoreZone(store, now).plus({ minutes: prepTime + PICKUP_ASAP_RESERVE_TIME_IN_MINUTES }));
}
