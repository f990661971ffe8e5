// Orders are taken ahead ("OA") while the order-ahead service, the shop and its pickup are open.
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

/** The later opening and the earlier closing; nothing where the two do not overlap. */
function narrow(orderAhead?: StoreHours, shop?: StoreHours): StoreHours | undefined {
  if (!orderAhead || !shop || shop.isTwentyFourHourService) return orderAhead;
  const opener = opensAt(shop) >= opensAt(orderAhead) && shop.openTime ? shop : orderAhead;
  const closer = closesAt(shop) < closesAt(orderAhead) ? shop : orderAhead;
  if (closesAt(closer) <= opensAt(opener)) return undefined;
  return withTimes(orderAhead, { openTime: opener.openTime ?? '', closeTime: closer.closeTime ?? '' });
}

/** The order-ahead hours of a day on which the shop keeps `shop`. Pickup may end before the shop closes. */
function narrowedOn(store: MaybeStore, day: DateTime, shop?: StoreHours): StoreHours | undefined {
  const pickupWeek = findService(store, EServiceType.PICKUP)?.hours;
  if (isClosedOn(pickupWeek, day)) return undefined;
  const orderAhead = hoursOnWeekdayOf(weeklyHoursOf(store, EServiceType.ORDER_AHEAD), day);
  return narrow(narrow(orderAhead, shop), hoursOnWeekdayOf(pickupWeek, day));
}

/** The narrowed hours of the instant's date. */
export const orderAheadHoursAt = (store: MaybeStore, instant: DateTime) =>
  narrowedOn(store, instant, effectiveHours(store, instant).current);

export function orderAheadDays(store: MaybeStore, now: DateTime): { yesterday?: OpenDay; today?: OpenDay } {
  if (!store?.storeTimezone) return {};
  const yesterday = addDays(now, -1);
  const { before, after } = effectiveHours(store, yesterday);
  return {
    yesterday: openDayOn(yesterday, narrowedOn(store, yesterday, after ?? before)),
    today: openDayOn(now, orderAheadHoursAt(store, now)),
  };
}

/** The store with the narrowed hours of the current week, Monday to Sunday, as its opening hours. */
export function getStoreWithMinimalLocationHours(store: MaybeStore, instant?: Instant) {
  const now = inStoreZone(store, instant);
  const locationHours = (weeklyHoursOf(store, EServiceType.ORDER_AHEAD) ?? []).flatMap(
    ({ dayOfWeek }) => orderAheadHoursAt(store, addDays(now, daysToWeekday(now, dayOfWeek, 'Monday'))) ?? [],
  );
  return { ...store, locationHours };
}
