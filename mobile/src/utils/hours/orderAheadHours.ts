// "OA" stands for "order ahead", which means to order in the app. The store takes such orders while its order-ahead
// service, the store itself and its pickup service are all open.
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
 * Returns the part of the order-ahead hours that is also inside `shop`, the hours of the store or of its pickup
 * service. Returns `undefined` if there is no such part, and all of the order-ahead hours without `shop`.
 */
function narrow(orderAhead?: StoreHours, shop?: StoreHours): StoreHours | undefined {
  if (!orderAhead || !shop || shop.isTwentyFourHourService) return orderAhead;
  const opener = opensAt(shop) >= opensAt(orderAhead) && shop.openTime ? shop : orderAhead;
  const closer = closesAt(shop) < closesAt(orderAhead) ? shop : orderAhead;
  if (closesAt(closer) <= opensAt(opener)) return undefined;
  return withTimes(orderAhead, { openTime: opener.openTime ?? '', closeTime: closer.closeTime ?? '' });
}

/**
 * Returns a day's order-ahead hours, limited to the store's hours on this day (`shop`) and to its pickup hours, which
 * may end earlier.
 */
function limitedHoursOn(store: MaybeStore, day: DateTime, shop?: StoreHours): StoreHours | undefined {
  const pickupWeek = findService(store, EServiceType.PICKUP)?.hours;
  if (isClosedOn(pickupWeek, day)) return undefined;
  const orderAhead = hoursOnWeekdayOf(weeklyHoursOf(store, EServiceType.ORDER_AHEAD), day);
  return narrow(narrow(orderAhead, shop), hoursOnWeekdayOf(pickupWeek, day));
}

/**
 * Returns the hours in which the store takes app orders on the date of `instant`. The order-ahead service, the store
 * and its pickup service must all be open.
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
 * Returns a copy of the store whose `locationHours` are the hours in which it takes app orders (see
 * `orderAheadHoursAt`). They cover the current week, from Monday to Sunday.
 */
export function getStoreWithMinimalLocationHours(store: MaybeStore, instant?: Instant) {
  const now = inStoreZone(store, instant);
  const locationHours = (weeklyHoursOf(store, EServiceType.ORDER_AHEAD) ?? []).flatMap(
    ({ dayOfWeek }) => orderAheadHoursAt(store, addDays(now, daysToWeekday(now, dayOfWeek, 'Monday'))) ?? [],
  );
  return { ...store, locationHours };
}
