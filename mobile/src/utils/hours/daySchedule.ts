import type { StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { isBrandIn } from '../../config/brand';
import { APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS, START_WEEK_FROM_MONDAY } from '../../config/features/hours';
import { splitByClosure } from './closures';
import { withHolidayHours } from './holidays';
import { type OpeningWindow, windowOn } from './openingWindow';
import { hoursOnWeekdayOf } from './serviceHours';
import { addDays, daysToWeekday, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

/** `hours` has local times such as "06:00", while `open` and `close` are date-times. */
export type OpenDay = OpeningWindow & { hours: StoreHours };

const appliesExceptions = isBrandIn(APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS);

export const hasSchedule = (store: MaybeStore) => Boolean(store?.storeTimezone && store.locationHours?.length);

export const toOpenDay = (day: DateTime, hours?: StoreHours): OpenDay | undefined =>
  hours && { ...windowOn(day, hours), hours };

/** Applies holidays and temporary closures. A closure can split the day: see `splitByClosure`. */
export const effectiveHours = (
  store: MaybeStore,
  instant: DateTime,
  regular = hoursOnWeekdayOf(store?.locationHours, instant),
) => splitByClosure(store, instant, withHolidayHours(store, instant, regular));

function brandHours(store: MaybeStore, instant: DateTime, applyHolidays: boolean): ReturnType<typeof effectiveHours> {
  if (!hasSchedule(store)) return {};
  if (appliesExceptions && applyHolidays) return effectiveHours(store, instant);
  const regular = hoursOnWeekdayOf(store?.locationHours, instant);
  return { before: regular, current: regular };
}

/**
 * The day's hours, even before opening. With `applyHolidays`, a temporary closure splits them: before it, this returns
 * the first part, during it `undefined`, and after it the second part.
 */
export const hoursAt = (store: MaybeStore, instant: DateTime, applyHolidays = true) =>
  brandHours(store, instant, applyHolidays).current;

/** There are two periods if a temporary closure splits the day. */
export function openPeriodsOn(store: MaybeStore, day: DateTime, applyHolidays = true): StoreHours[] {
  const { before, after } = brandHours(store, day, applyHolidays);
  return [before, after].filter((hours) => hours !== undefined);
}

/** These hours may continue after midnight. */
export function yesterdaysHours(store: MaybeStore, now: DateTime, applyHolidays = true): OpenDay | undefined {
  const yesterday = addDays(now, -1);
  return toOpenDay(yesterday, openPeriodsOn(store, yesterday, applyHolidays).at(-1));
}

/** Starts with tomorrow, not today. */
export function findNextHours(now: DateTime, hoursOn: (day: DateTime) => StoreHours | undefined, maxDays = 7) {
  for (let daysAhead = 1; daysAhead <= maxDays; daysAhead++) {
    const hours = hoursOn(addDays(now, daysAhead));
    if (hours) return hours;
  }
  return undefined;
}

export const nextOpenDayHours = (store: MaybeStore, now: DateTime, applyHolidays = true, maxDays?: number) =>
  findNextHours(now, (day) => openPeriodsOn(store, day, applyHolidays)[0], maxDays);

const daysWithinWeek = (now: DateTime, weekday = '') =>
  daysToWeekday(now, weekday, isBrandIn(START_WEEK_FROM_MONDAY) ? 'Monday' : 'Sunday');

/** A date of this week, even a past one. The week's first day depends on the brand. By default, today. */
export const dateOnWeekday = (now: DateTime, weekday?: string) => addDays(now, daysWithinWeek(now, weekday));

export type StoreTimeFrame = {
  /** If this is missing, ignore the opening and closing times below. */
  storeLocationHours?: StoreHours;
  storeLocationHoursNextDay?: StoreHours;
  /** The `instant` that `formDates` received, moved to `weekday` in the same week. */
  currentMomentInStoreZone: DateTime;
  /** The opening time of `weekday`, but on the date of `instant`. */
  openMomentInStoreZone: DateTime;
  /** Like `openMomentInStoreZone`, but on the next date if the store closes at midnight or later. */
  closeMomentInStoreZone: DateTime;
  /** On the day before `instant`, whatever `weekday` you pass to `formDates`. */
  previousOpenMomentInStoreZone: DateTime;
  previousCloseMomentInStoreZone: DateTime;
};

/** The store's hours on `weekday`, in the same week as `instant`. */
export function formDates(
  store: MaybeStore,
  /** By default, the weekday of `instant`. */
  weekday?: string,
  instant?: Instant,
  applyHolidays = true,
): StoreTimeFrame | undefined {
  if (!hasSchedule(store)) return undefined;
  const given = inStoreZone(store, instant);
  const reference = given.isValid ? given : inStoreZone(store);
  const shift = daysWithinWeek(reference, weekday);
  const current = addDays(reference, shift);
  const hours = hoursAt(store, current, applyHolidays);
  const times = windowOn(reference, hours);
  const yesterday = yesterdaysHours(store, reference, applyHolidays) ?? windowOn(addDays(reference, -1));

  return {
    storeLocationHours: hours,
    storeLocationHoursNextDay: nextOpenDayHours(store, reference, applyHolidays, 7 + shift),
    currentMomentInStoreZone: current,
    openMomentInStoreZone: times.open,
    closeMomentInStoreZone: times.close,
    previousOpenMomentInStoreZone: yesterday.open,
    previousCloseMomentInStoreZone: yesterday.close,
  };
}
