import type { DateTime } from 'luxon';
import { TIME_PATTERN } from '../../config/constants/time';
import type { TextLookup } from '../../locales/t';
import { hoursAt, nextDayOf, onWeekday } from './daySchedule';
import { withHolidayHours } from './holidays';
import { openingsAround } from './openings';
import { type OpeningTimes, type OpeningWindow, windowOn } from './openingWindow';
import { entryFor } from './serviceHours';
import { formatTime } from './timeOfDay';
import { addDays, atTime, type Instant, inStoreZone, type MaybeStore, timeIn, weekdayOf } from './zonedTime';

const timeOn =
  (end: keyof OpeningTimes) =>
  (store: MaybeStore, weekday?: string, pattern = TIME_PATTERN, applyHolidays = true, now?: Instant): string =>
    formatTime(hoursAt(store, onWeekday(inStoreZone(store, now), weekday), applyHolidays)?.[end], pattern);

export const getClosingTime = timeOn('closeTime');
export const getOpeningTimeForDay = timeOn('openTime');

/** The opening time of the next day that has hours, never today's. @public */
export function getOpeningTime(store: MaybeStore, pattern = TIME_PATTERN, applyHolidays = true, now?: Instant): string {
  return formatTime(nextDayOf(store, inStoreZone(store, now), applyHolidays)?.openTime, pattern);
}

/** "at 6:00AM" for today or tomorrow, else "Thursday at 6:00AM"; "" when the store stays closed for a week. */
export function getNextAvailableOpeningTime(store: MaybeStore, t: TextLookup, instant?: Instant): string {
  const now = inStoreZone(store, instant);
  let next: OpeningWindow | undefined;
  for (let daysAhead = 0; !next && daysAhead < 7; daysAhead++) {
    next = openingsAround(store, addDays(now, daysAhead)).find(({ open }) => now < open);
  }
  if (!next) return '';

  const at = `${t('storesList.at')} ${next.open.toFormat(TIME_PATTERN)}`;
  const daysUntil = next.open.startOf('day').diff(now.startOf('day'), 'days').days;
  const isNear = daysUntil === 0 || (daysUntil === 1 && hoursAt(store, now));
  return isNear ? at : `${weekdayOf(next.open)} ${at}`;
}

/** @public */
export function checkIfStoreHasLocationHours(store: MaybeStore, now?: Instant): boolean {
  const hours = hoursAt(store, inStoreZone(store, now));
  return Boolean(hours?.openTime && hours.closeTime);
}

/** The day's regular hours, without holidays and closures. @public */
export function getStoreOpenCloseMoment(store: MaybeStore, zone?: string, instant?: Instant) {
  const day = timeIn(instant, zone);
  const storeHours = entryFor(store?.locationHours, day);
  const { open, close } = windowOn(day, storeHours);
  return {
    openTz: open,
    closeTz: close,
    isTwentyFourHourService: storeHours?.isTwentyFourHourService ?? false,
    storeHours,
  };
}

/** The date's holiday times, else its regular ones, whatever the brand. */
export const operationalHoursOn = (store: MaybeStore, day: DateTime) =>
  withHolidayHours(store, day, entryFor(store?.locationHours, day));

export function getStoreOpenMoment(store: MaybeStore, zone?: string, instant?: Instant): DateTime {
  const day = timeIn(instant, zone);
  return atTime(day, operationalHoursOn(store, day)?.openTime);
}
