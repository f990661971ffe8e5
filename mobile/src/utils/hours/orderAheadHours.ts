import { EServiceType, type StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { effectiveHours, type OpenDay, openPeriodsOn, toOpenDay } from './daySchedule';
import { withTimes } from './holidays';
import { findService, hoursOnWeekdayOf, isClosedOn, weeklyHoursOf } from './serviceHours';
import { MINUTES_PER_DAY, toMinutes } from './timeOfDay';
import { addDays, type MaybeStore } from './zonedTime';

const opensAt = ({ openTime }: StoreHours) => toMinutes(openTime) || 0;

function closesAt(hours: StoreHours): number {
  if (!hours.closeTime) return Number.POSITIVE_INFINITY;
  const minutes = toMinutes(hours.closeTime);
  return minutes <= opensAt(hours) ? minutes + MINUTES_PER_DAY : minutes;
}

/** Returns the hours for app orders (`orderAhead`), limited by `shop`: the hours of the store or its pickup service. */
function narrow(orderAhead?: StoreHours, shop?: StoreHours): StoreHours | undefined {
  if (!orderAhead || !shop || shop.isTwentyFourHourService) return orderAhead;
  const opener = opensAt(shop) >= opensAt(orderAhead) && shop.openTime ? shop : orderAhead;
  const closer = closesAt(shop) < closesAt(orderAhead) ? shop : orderAhead;
  if (closesAt(closer) <= opensAt(opener)) return undefined;
  return withTimes(orderAhead, { openTime: opener.openTime ?? '', closeTime: closer.closeTime ?? '' });
}

function limitedHoursOn(store: MaybeStore, day: DateTime, shop?: StoreHours): StoreHours | undefined {
  const pickupWeek = findService(store, EServiceType.PICKUP)?.hours;
  if (isClosedOn(pickupWeek, day)) return undefined;
  const orderAhead = hoursOnWeekdayOf(weeklyHoursOf(store, EServiceType.ORDER_AHEAD), day);
  return narrow(narrow(orderAhead, shop), hoursOnWeekdayOf(pickupWeek, day));
}

/**
 * Also check `openPeriodsOn`, because this can return hours even if the store is closed that day. If a temporary
 * closure splits the day, returns only the part that applies at `instant`.
 */
export const orderAheadHoursAt = (store: MaybeStore, instant: DateTime) =>
  limitedHoursOn(store, instant, effectiveHours(store, instant).current);

/** Two entries if a temporary closure splits the day. None if the store is closed or takes no orders in the app. */
export const orderAheadPeriodsOn = (store: MaybeStore, day: DateTime): OpenDay[] =>
  openPeriodsOn(store, day).flatMap((period) => toOpenDay(day, limitedHoursOn(store, day, period)) ?? []);

/** Yesterday's hours may continue after midnight. */
export function recentOrderAheadHours(store: MaybeStore, now: DateTime): { yesterday?: OpenDay; today?: OpenDay } {
  if (!store?.storeTimezone) return {};
  const yesterday = addDays(now, -1);
  const { before, after } = effectiveHours(store, yesterday);
  return {
    yesterday: toOpenDay(yesterday, limitedHoursOn(store, yesterday, after ?? before)),
    today: toOpenDay(now, orderAheadHoursAt(store, now)),
  };
}
