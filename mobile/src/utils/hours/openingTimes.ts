import type { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT, TIME_PATTERN } from '../../config/constants/time';
import type { TextLookup } from '../../locales/t';
import { withoutClosures } from './closures';
import { hoursAt } from './daySchedule';
import { withHolidayHours } from './holidays';
import { openingWindowsAround } from './openings';
import { type OpeningTimes, type OpeningWindow, windowOn } from './openingWindow';
import { hoursOnWeekdayOf } from './serviceHours';
import {
  addDays,
  atTime,
  dateNumberOf,
  daysToWeekday,
  type Instant,
  inStoreZone,
  inTimeZone,
  type MaybeStore,
  weekdayOf,
} from './zonedTime';

/**
 * For example, "Thursday at 6:00AM", or "at 6:00AM" if that is the next 6:00 AM. An empty string if no opening is known
 * within about a week.
 */
export function getNextAvailableOpeningTime(store: MaybeStore, t: TextLookup, instant?: Instant): string {
  const now = inStoreZone(store, instant);
  let next: OpeningWindow | undefined;
  for (let daysAhead = 0; !next && daysAhead < 7; daysAhead++) {
    next = openingWindowsAround(store, addDays(now, daysAhead)).find(({ open }) => now < open);
  }
  const daysUntil = next ? next.open.startOf('day').diff(now.startOf('day'), 'days').days : Infinity;
  const hasHoursToday = !!hoursAt(store, now);
  // If a store that is closed today opens in exactly seven days, the weekday would seem to mean today.
  const seemsToBeToday = daysUntil > 6 && !hasHoursToday;
  if (!next || daysUntil > 7 || seemsToBeToday) return '';

  const at = `${t('storesList.at')} ${next.open.toFormat(TIME_PATTERN)}`;
  // At 1:45 PM, "at 5:00PM" would mean today.
  const isUnambiguous = daysUntil === 0 || (hasHoursToday && next.open < addDays(now, 1));
  return isUnambiguous ? at : `${weekdayOf(next.open)} ${at}`;
}

/** Unlike `hoursAt`, this ignores temporary closures. */
export const operationalHoursOn = (store: MaybeStore, day: DateTime) =>
  withHolidayHours(store, day, hoursOnWeekdayOf(store?.locationHours, day));

/** On the next date with this weekday, which can be today. Two entries if a temporary closure splits the hours. */
export function openingTimesOn(store: MaybeStore, weekday: string, now?: Instant): OpeningTimes[] {
  const today = inStoreZone(store, now);
  const day = addDays(today, (daysToWeekday(today, weekday, 'Monday') + 7) % 7);
  const hours = operationalHoursOn(store, day);
  if (!hours) return [];

  const whole = windowOn(day, hours);
  return (
    withoutClosures(store, [whole])
      // After a closure, the second part can begin after midnight, and then belongs to the next date.
      .filter(({ open }) => dateNumberOf(open) === dateNumberOf(day))
      .map(({ open, close }) => ({
        // Calculated times can be wrong when the clocks change, so prefer those from `hours`.
        openTime: +open === +whole.open ? hours.openTime : open.toFormat(PICKUP_TIME_FORMAT),
        closeTime: +close === +whole.close ? hours.closeTime : close.toFormat(PICKUP_TIME_FORMAT),
      }))
  );
}

/** Midnight on a day without hours. Ignores temporary closures. */
export function getStoreOpenMoment(store: MaybeStore, zone?: string, instant?: Instant): DateTime {
  const day = inTimeZone(instant, zone);
  return atTime(day, operationalHoursOn(store, day)?.openTime);
}
