// The slots of the brands that compute them on the phone.
import { DateTime } from 'luxon';
import { NOBIX_INTERVAL_STEP, PICKUP_ASAP_RESERVE_TIME_IN_MINUTES } from '../../config/constants/time';
import {
  formDates,
  hasSchedule,
  isTemporarilyClosed,
  type OpenDay,
  type StoreTimeFrame,
  todayOf,
  yesterdayOf,
} from './daySchedule';
import { incrementStoreCloseDayIfStoreOpenGreater, type OpeningWindow } from './openingWindow';
import { getStoreWithOALocationHours, getStoreWithStoreLocationHours } from './serviceHours';
import { minutesOfDay } from './timeOfDay';
import { type Instant, inStoreZone, type MaybeStore, toUtcIso } from './zonedTime';

const overlap = (one: OpeningWindow, other = one): OpeningWindow => ({
  open: DateTime.max(one.open, other.open),
  close: DateTime.min(one.close, other.close),
});

/** On the grid of `step`, and more than one step away: with a step of 5, 14:00 to 14:04 give 14:10. */
const firstSlotAfter = (start: DateTime, step: number) =>
  start.plus({ minutes: 2 * step - (start.minute % step) }).startOf('minute');

/** From the first to the last minute at which a day's orders can be picked up. */
function pickupWindow(
  store: MaybeStore,
  dayOf: (view: MaybeStore) => OpenDay | undefined,
  prepTime: number,
): OpeningWindow | undefined {
  const shopView = getStoreWithStoreLocationHours(store);
  const orderAhead = dayOf(getStoreWithOALocationHours(store));
  const shop = hasSchedule(shopView) ? dayOf(shopView) : orderAhead;
  if (!orderAhead || !shop) return undefined;

  const [limit, otherLimit] = [orderAhead, shop].filter(({ hours }) => !hours.isTwentyFourHourService);
  if (!limit) return { open: orderAhead.open.startOf('day'), close: orderAhead.open.endOf('day') };
  const { open, close } = overlap(limit, otherLimit);
  return { open, close: close.minus({ minutes: prepTime }) };
}

/** The slots from today's `fromTime` on (else from the opening): the rest of last night's hours, then today's. */
export function getTimeIntervals(
  store: MaybeStore,
  step: number,
  fromTime?: Instant,
  prepTime = NOBIX_INTERVAL_STEP,
  instant?: Instant,
): string[] {
  const now = inStoreZone(store, instant);
  const today = pickupWindow(store, (view) => todayOf(view, now), prepTime);
  const yesterday = pickupWindow(store, (view) => yesterdayOf(view, now), prepTime);
  const windows = [yesterday, today].filter((window) => window !== undefined);
  const from = fromTime ? inStoreZone(store, fromTime) : undefined;
  const start = from?.isValid ? now.set({ hour: from.hour, minute: from.minute }) : today?.open;
  if (!start || !(step > 0)) return [];

  const slots: DateTime[] = [];
  const end = Math.max(...windows.map(({ close }) => close.toMillis()));
  for (let slot = firstSlotAfter(start, step); slot.toMillis() <= end; slot = slot.plus({ minutes: step })) {
    if (windows.some(({ open, close }) => open <= slot && slot <= close) && !isTemporarilyClosed(store, slot))
      slots.push(slot);
  }

  const [first] = slots;
  const isFirstTooSoon =
    from && first && prepTime > NOBIX_INTERVAL_STEP && minutesOfDay(first) - minutesOfDay(from) <= prepTime;
  return slots.slice(isFirstTooSoon ? 1 : 0).map(toUtcIso);
}

/** Whether a chosen time is earlier than the first slot by now, or later than today's order-ahead hours. */
export function isStartTimeExpired(store: MaybeStore, step: number, chosenTime: Instant, now?: Instant): boolean {
  const frame = formDates(getStoreWithOALocationHours(store), undefined, now);
  if (!frame) return false;
  const close = frame.closeMomentInStoreZone;
  const latest = frame.storeLocationHours?.isTwentyFourHourService ? close.endOf('day') : close;
  const chosen = inStoreZone(store, chosenTime);
  return chosen < firstSlotAfter(frame.currentMomentInStoreZone, step) || chosen > latest;
}

export function getAsapISOTimeString(store: MaybeStore, now?: Instant): string {
  const prepTime = store?.additionalFeatures?.prepTime ?? NOBIX_INTERVAL_STEP;
  return toUtcIso(inStoreZone(store, now).plus({ minutes: prepTime + PICKUP_ASAP_RESERVE_TIME_IN_MINUTES }));
}

export function getCombinedTimeDataMoments(shop?: StoreTimeFrame, orderAhead?: StoreTimeFrame) {
  const windowOf = ({ openMomentInStoreZone: open, closeMomentInStoreZone: close }: StoreTimeFrame) => ({
    open,
    close: incrementStoreCloseDayIfStoreOpenGreater(open, close),
  });
  const combined = orderAhead && overlap(windowOf(orderAhead), shop && windowOf(shop));
  return { resultTimeDataOpenMoment: combined?.open, resultTimeDataCloseMoment: combined?.close };
}
