import type { DateTime } from 'luxon';
import { TIME_PATTERN } from '../../config/constants/time';
import type { TextLookup } from '../../locales/t';
import { hoursAt, nextDayOf, onWeekday, stretchesOn } from './daySchedule';
import { checkHolidayHourTimings, getStoreOperationalHrs } from './holidays';
import { windowOn } from './openingWindow';
import { entryFor } from './serviceHours';
import { formatTime } from './timeOfDay';
import { atTime, type Instant, inStoreZone, type MaybeStore, timeIn } from './zonedTime';

export function getClosingTime(
  store: MaybeStore,
  weekday?: string,
  pattern = TIME_PATTERN,
  applyHolidays = true,
  now?: Instant,
): string {
  return formatTime(hoursAt(store, onWeekday(inStoreZone(store, now), weekday), applyHolidays)?.closeTime, pattern);
}

export function getOpeningTimeForDay(
  store: MaybeStore,
  weekday: string,
  pattern = TIME_PATTERN,
  applyHolidays = true,
  now?: Instant,
): string {
  return formatTime(hoursAt(store, onWeekday(inStoreZone(store, now), weekday), applyHolidays)?.openTime, pattern);
}

/** The opening time of the next day that has hours, never today's. */
export function getOpeningTime(store: MaybeStore, pattern = TIME_PATTERN, applyHolidays = true, now?: Instant): string {
  return formatTime(nextDayOf(store, inStoreZone(store, now), applyHolidays)?.hours.openTime, pattern);
}

/** "at 6:00AM" for today or tomorrow, else "Thursday at 6:00AM"; "" when the store stays closed for a week. */
export function getNextAvailableOpeningTime(store: MaybeStore, t: TextLookup, instant?: Instant): string {
  const now = inStoreZone(store, instant);
  const at = (time?: string) => `${t('storesList.at')} ${formatTime(time, TIME_PATTERN)}`;

  const laterToday = stretchesOn(store, now).find(({ openTime }) => now < atTime(now, openTime));
  if (laterToday) return at(laterToday.openTime);

  const next = nextDayOf(store, now);
  if (!next) return '';
  const { dayOfWeek, openTime } = next.hours;
  return next.isTomorrow && hoursAt(store, now) ? at(openTime) : `${dayOfWeek} ${at(openTime)}`;
}

export function checkIfStoreHasLocationHours(store: MaybeStore, now?: Instant): boolean {
  const hours = hoursAt(store, inStoreZone(store, now));
  return Boolean(hours?.openTime && hours.closeTime);
}

/** The day's regular hours, without holidays and closures. */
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
  getStoreOperationalHrs(entryFor(store?.locationHours, day), checkHolidayHourTimings(store, day));

export function getStoreOpenMoment(store: MaybeStore, zone?: string, instant?: Instant): DateTime {
  const day = timeIn(instant, zone);
  return atTime(day, operationalHoursOn(store, day).openTime);
}
