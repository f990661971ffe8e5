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

/** Without a `limit`, returns all `hours`. `undefined` if `hours` and `limit` don't overlap. */
function limitHours(hours?: StoreHours, limit?: StoreHours): StoreHours | undefined {
  if (!hours || !limit || limit.isTwentyFourHourService) return hours;
  const opener = opensAt(limit) >= opensAt(hours) && limit.openTime ? limit : hours;
  const closer = closesAt(limit) < closesAt(hours) ? limit : hours;
  if (closesAt(closer) <= opensAt(opener)) return undefined;
  return withTimes(hours, { openTime: opener.openTime ?? '', closeTime: closer.closeTime ?? '' });
}

function orderAheadHoursWithin(openingHours: StoreHours | undefined, store: MaybeStore, day: DateTime) {
  const pickupWeek = findService(store, EServiceType.PICKUP)?.hours;
  if (isClosedOn(pickupWeek, day)) return undefined;
  const orderAheadHours = hoursOnWeekdayOf(weeklyHoursOf(store, EServiceType.ORDER_AHEAD), day);
  const hoursWhileOpen = limitHours(orderAheadHours, openingHours);
  return limitHours(hoursWhileOpen, hoursOnWeekdayOf(pickupWeek, day));
}

/**
 * Also check `openPeriodsOn`, because this can return hours even if the store is closed that day. If a temporary
 * closure splits the day, returns only the part that applies at `instant`.
 */
export const orderAheadHoursAt = (store: MaybeStore, instant: DateTime) =>
  orderAheadHoursWithin(effectiveHours(store, instant).current, store, instant);

/** Two entries if a temporary closure splits the day. None if the store is closed or takes no orders in the app. */
export const orderAheadPeriodsOn = (store: MaybeStore, day: DateTime): OpenDay[] =>
  openPeriodsOn(store, day).flatMap((period) => toOpenDay(day, orderAheadHoursWithin(period, store, day)) ?? []);

/** Yesterday's hours may continue after midnight. */
export function recentOrderAheadHours(store: MaybeStore, now: DateTime): { yesterday?: OpenDay; today?: OpenDay } {
  if (!store?.storeTimezone) return {};
  const yesterday = addDays(now, -1);
  const { before, after } = effectiveHours(store, yesterday);
  const lastOpenPeriod = after ?? before;
  return {
    yesterday: toOpenDay(yesterday, orderAheadHoursWithin(lastOpenPeriod, store, yesterday)),
    today: toOpenDay(now, orderAheadHoursAt(store, now)),
  };
}
