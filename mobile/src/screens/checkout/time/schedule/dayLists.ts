// Turns the restaurant's list of possible order times into one list for each day.
import { isTimeStillAvailable } from '@corvane/core';
import type { DateTime } from 'luxon';
import { EXTEND_HRS_CUTOFF_TIME } from '../../../../config/constants/time';
import { isInClosure } from '../../../../utils/hours/closures';
import { openingWindowsAround } from '../../../../utils/hours/openings';
import { operationalHoursOn } from '../../../../utils/hours/openingTimes';
import { windowOn } from '../../../../utils/hours/openingWindow';
import {
  addDays,
  atTime,
  dateNumberOf,
  type Instant,
  inTimeZone,
  type MaybeStore,
  toUtcIso,
} from '../../../../utils/hours/zonedTime';

/** Despite the name, the restaurant can be open on this day. */
export type ClosedDayTimes = {
  date: string;
  /** The last times can be after midnight, such as 1:00 AM. */
  times: string[];
  /** False if the restaurant is open that day, but has no times left. */
  storeClosed: boolean;
  /** True if `times` also contains times after midnight. */
  hasExtendedHrs: boolean;
};

/** All dates have the time of day of `start`. */
export function getDatesInRange(start: Instant, end: Instant, zone?: string): DateTime[] {
  const first = inTimeZone(start, zone);
  const lastDate = dateNumberOf(inTimeZone(end, zone));
  const days: DateTime[] = [];
  for (let day = first; dateNumberOf(day) <= lastDate; day = addDays(first, days.length)) days.push(day);
  return days;
}

/** False if the restaurant closes exactly at midnight. */
export function isStoreClosingAfterMidnight(store: MaybeStore, zone?: string, date?: Instant): boolean {
  const day = inTimeZone(date, zone);
  return windowOn(day, operationalHoursOn(store, day)).close > atTime(day, '00:00', 1);
}

/** Returns the times after midnight that checkout also lists under `date`. Empty for the last night in `times`. */
export function getExtendedHrs(
  zone: string,
  date: Instant,
  range: readonly DateTime[],
  times: readonly string[],
): string[] {
  const day = inTimeZone(date, zone);
  const midnight = atTime(day, '00:00', 1);
  if (!range.some((other) => dateNumberOf(inTimeZone(other, zone)) === dateNumberOf(midnight))) return [];

  const cutOff = atTime(day, EXTEND_HRS_CUTOFF_TIME, 1);
  const first = times.findIndex((time) => inTimeZone(time, zone) >= midnight);
  const firstAfterCutOff = times.findIndex((time) => inTimeZone(time, zone).startOf('minute') > cutOff);
  if (firstAfterCutOff < 0) return [];
  return times.slice(first, firstAfterCutOff).filter((time) => isTimeStillAvailable(time, zone));
}

type OfferedTimes = {
  times?: readonly string[];
  start: Instant;
  end: Instant;
  /** Decides to which day a time belongs. Defaults to the restaurant's time zone. */
  timeZone?: string;
  /** With `true`, a restaurant that opens at 10:00 offers no time at exactly 10:00. */
  removeOpeningSlot?: boolean;
};

/** Despite the name, also returns open days. */
export function getClosedDaysWithAvailableTimes(
  store: MaybeStore,
  { times = [], start, end, timeZone, removeOpeningSlot = false }: OfferedTimes,
): ClosedDayTimes[] {
  const storeZone = store?.storeTimezone;
  const zone = timeZone || storeZone || '';
  const range = getDatesInRange(start, end, zone);
  const available = times
    .filter((text) => isTimeStillAvailable(text, zone))
    .map((text) => ({ text, time: inTimeZone(text, zone) }))
    .filter(({ time }) => !isInClosure(store, time));
  const availableTexts = available.map(({ text }) => text);

  return range.map((day) => {
    const openings = openingWindowsAround(store, day);
    const isOpening = (time: DateTime) => openings.some(({ open }) => +open === +time);
    const ownTimes = available.filter(
      ({ time }) => dateNumberOf(time) === dateNumberOf(day) && !(removeOpeningSlot && isOpening(time)),
    );
    const night = isStoreClosingAfterMidnight(store, storeZone || zone, day)
      ? getExtendedHrs(zone, day, range, availableTexts)
      : [];
    const listed = [...ownTimes.map(({ text }) => text), ...night];
    const opensThatDay = openings.some(({ open, close }) => open < atTime(day, '00:00', 1) && close > atTime(day));
    return {
      date: toUtcIso(day),
      times: listed,
      storeClosed: listed.length === 0 && !opensThatDay,
      hasExtendedHrs: night.length > 0,
    };
  });
}
