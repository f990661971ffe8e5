// Nobix uses the pickup times of `getTimeIntervals` while the back end's time slots are turned off.
import type { DateTime } from 'luxon';
import { PICKUP_ASAP_RESERVE_TIME_IN_MINUTES } from '../../config/constants/time';
import { formDates, openPeriodsOn } from './daySchedule';
import { orderingWindowsAround } from './openings';
import { windowOn } from './openingWindow';
import { getStoreWithOALocationHours } from './serviceHours';
import { addDays, dateNumberOf, type Instant, inStoreZone, type MaybeStore, toUtcIso } from './zonedTime';

const DEFAULT_PREPARATION_MINUTES = 5;

function firstSlotAfter(start: DateTime, step: number, prepTime = step): DateTime {
  const ready = start.plus({ minutes: prepTime });
  // The next slot can be only one minute away, so skip it: at 14:04, start with 14:10 instead of 14:05.
  let slot = start.plus({ minutes: 2 * step - (start.minute % step) }).startOf('minute');
  while (slot < ready) slot = slot.plus({ minutes: step });
  return slot;
}

/** Returns a timestamp. Yesterday's hours count, too, because they can end after midnight. */
const lastClosing = (store: MaybeStore, now: DateTime) =>
  Math.max(
    ...[addDays(now, -1), now].flatMap((day) => openPeriodsOn(store, day).map((hours) => +windowOn(day, hours).close)),
  );

/** Today's pickup times after `fromTime` (by default, the opening time), as ISO strings. `step` is in minutes. */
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

  // Use timestamps, because a day can have hundreds of slots, and date-times are slow.
  const slots: string[] = [];
  const end = lastClosing(store, now);
  for (let slot = +firstSlotAfter(start, step, prepTime); slot < end; slot += step * 60_000) {
    const ready = slot + prepTime * 60_000;
    if (openings.some(({ open, close }) => +open <= slot && ready <= +close)) slots.push(new Date(slot).toISOString());
  }
  return slots;
}

/** Don't use this for an order on another day, because any time after today's hours counts as expired. */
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

/** Adds a little extra time to the preparation time. */
export function getAsapISOTimeString(store: MaybeStore, now?: Instant): string {
  const prepTime = store?.additionalFeatures?.prepTime ?? DEFAULT_PREPARATION_MINUTES;
  return toUtcIso(inStoreZone(store, now).plus({ minutes: prepTime + PICKUP_ASAP_RESERVE_TIME_IN_MINUTES }));
}
