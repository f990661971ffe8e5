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
 * Returns when the store opens next, such as "Thursday at 6:00AM". Returns an empty string if no opening is known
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
  // A store that is closed today may next open after exactly seven days. Return no text then, because the weekday would
  // seem to mean today.
  const seemsToBeToday = daysUntil > 6 && !hasHoursToday;
  if (!next || daysUntil > 7 || seemsToBeToday) return '';

  const at = `${t('storesList.at')} ${next.open.toFormat(TIME_PATTERN)}`;
  const isNear = daysUntil === 0 || (daysUntil === 1 && hasHoursToday);
  return isNear ? at : `${weekdayOf(next.open)} ${at}`;
}

/** Returns the date's hours with holiday hours applied. Unlike `hoursAt`, this ignores temporary closures. */
export const operationalHoursOn = (store: MaybeStore, day: DateTime) =>
  withHolidayHours(store, day, hoursOnWeekdayOf(store?.locationHours, day));

/**
 * Returns the opening hours on the next date with this weekday, which can be today. There can be two entries, if the
 * store is temporarily closed in between.
 */
export function openingTimesOn(store: MaybeStore, weekday: string, now?: Instant): OpeningTimes[] {
  const today = inStoreZone(store, now);
  const day = addDays(today, (daysToWeekday(today, weekday, 'Monday') + 7) % 7);
  const hours = operationalHoursOn(store, day);
  if (!hours) return [];

  const whole = windowOn(day, hours);
  return (
    withoutClosures(store, [whole])
      // If a closure splits the hours, the second part can begin after midnight. Leave it out then, because it belongs
      // to the next date.
      .filter(({ open }) => dateNumberOf(open) === dateNumberOf(day))
      .map(({ open, close }) => ({
        // Prefer the times from `hours`, because calculated times can be wrong when the clocks change.
        openTime: +open === +whole.open ? hours.openTime : open.toFormat(PICKUP_TIME_FORMAT),
        closeTime: +close === +whole.close ? hours.closeTime : close.toFormat(PICKUP_TIME_FORMAT),
      }))
  );
}

/**
 * Returns the store's opening time on the instant's date, even if the store is temporarily closed then. On a day
 * without hours, returns midnight.
 */
export function getStoreOpenMoment(store: MaybeStore, zone?: string, instant?: Instant): DateTime {
  const day = inTimeZone(instant, zone);
  return atTime(day, operationalHoursOn(store, day)?.openTime);
}
