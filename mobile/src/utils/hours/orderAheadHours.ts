// "OA" stands for "order ahead", which means to order in the app. A store can have its own hours for such orders: the
// order-ahead hours.
import { EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { effectiveHours, type OpenDay, openDayOn } from './daySchedule';
import { withTimes } from './holidays';
import { findService, hoursOnWeekdayOf, isClosedOn, weeklyHoursOf } from './serviceHours';
import { MINUTES_PER_DAY, toMinutes } from './timeOfDay';
import { addDays, daysToWeekday, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

const opensAt = ({ openTime }: StoreHours) => toMinutes(openTime) || 0;

function closesAt(hours: StoreHours): number {
  if (!hours.closeTime) return Number.POSITIVE_INFINITY;
  const minutes = toMinutes(hours.closeTime);
  return minutes <= opensAt(hours) ? minutes + MINUTES_PER_DAY : minutes;
}

/**
 * Returns the part of the order-ahead hours that is also in `shop` (the hours of the store, or of its pickup service),
 * or `undefined` if there is none. Without `shop`, the order-ahead hours are returned unchanged.
 */
function narrow(orderAhead?: StoreHours, shop?: StoreHours): StoreHours | undefined {
  if (!orderAhead || !shop || shop.isTwentyFourHourService) return orderAhead;
  const opener = opensAt(shop) >= opensAt(orderAhead) && shop.openTime ? shop : orderAhead;
  const closer = closesAt(shop) < closesAt(orderAhead) ? shop : orderAhead;
  if (closesAt(closer) <= opensAt(opener)) return undefined;
  return withTimes(orderAhead, { openTime: opener.openTime ?? '', closeTime: closer.closeTime ?? '' });
}

/** Returns a day's order-ahead hours, shortened to the hours of the store (`shop`) and of its pickup service. */
function limitedHoursOn(store: MaybeStore, day: DateTime, shop?: StoreHours): StoreHours | undefined {
  const pickupWeek = findService(store, EServiceType.PICKUP)?.hours;
  if (isClosedOn(pickupWeek, day)) return undefined;
  const orderAhead = hoursOnWeekdayOf(weeklyHoursOf(store, EServiceType.ORDER_AHEAD), day);
  return narrow(narrow(orderAhead, shop), hoursOnWeekdayOf(pickupWeek, day));
}

/**
 * Returns the order-ahead hours on the date of `instant`, shortened to the hours of the store and of its pickup
 * service. They don't prove that the store is open: if it is closed all day, such as on a holiday, its order-ahead
 * hours are still returned.
 */
export const orderAheadHoursAt = (store: MaybeStore, instant: DateTime) =>
  limitedHoursOn(store, instant, effectiveHours(store, instant).current);

/** Returns the order-ahead hours of today and of yesterday, because yesterday's may continue after midnight. */
export function orderAheadDays(store: MaybeStore, now: DateTime): { yesterday?: OpenDay; today?: OpenDay } {
  if (!store?.storeTimezone) return {};
  const yesterday = addDays(now, -1);
  const { before, after } = effectiveHours(store, yesterday);
  return {
    yesterday: openDayOn(yesterday, limitedHoursOn(store, yesterday, after ?? before)),
    today: openDayOn(now, orderAheadHoursAt(store, now)),
  };
}

/**
 * Returns a copy of the store whose `locationHours` are its order-ahead hours in the current week, from Monday to
 * Sunday (see `orderAheadHoursAt`).
 */
export function getStoreWithMinimalLocationHours(store: MaybeStore, instant?: Instant) {
  const now = inStoreZone(store, instant);
  const locationHours = (weeklyHoursOf(store, EServiceType.ORDER_AHEAD) ?? []).flatMap(
    ({ dayOfWeek }) => orderAheadHoursAt(store, addDays(now, daysToWeekday(now, dayOfWeek, 'Monday'))) ?? [],
  );
  return { ...store, locationHours };
}
