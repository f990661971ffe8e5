import type { StoreHours } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import { isBrandIn } from '../../config/brand';
import { APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS, START_WEEK_FROM_MONDAY } from '../../config/features/hours';
import { splitByClosure } from './closures';
import { withHolidayHours } from './holidays';
import { type OpeningWindow, windowOn } from './openingWindow';
import { hoursOnWeekdayOf } from './serviceHours';
import { addDays, daysToWeekday, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

/**
 * A store's hours on one day. `hours` contains local times such as "06:00", while `open` and `close` are exact
 * date-times.
 */
export type OpenDay = OpeningWindow & { hours: StoreHours };

const appliesExceptions = isBrandIn(APPLY_HOLIDAY_HOURS_AND_EXCEPTIONS);

export const hasSchedule = (store: MaybeStore) => Boolean(store?.storeTimezone && store.locationHours?.length);

/**
 * Converts a day's `hours` to an `OpenDay`, which also contains the instants at which they begin and end. `undefined`
 * if `hours` is missing.
 */
export const toOpenDay = (day: DateTime, hours?: StoreHours): OpenDay | undefined =>
  hours && { ...windowOn(day, hours), hours };

/**
 * Returns a day's hours with holidays and temporary closures applied. A closure can split them into two parts: see
 * `splitByClosure`.
 */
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
 * Returns the store's hours on the day of `instant`. If a temporary closure splits the day, returns only the part that
 * applies at `instant`, or `undefined` during the closure. Ignores holidays and closures if `applyHolidays` is false.
 */
export const hoursAt = (store: MaybeStore, instant: DateTime, applyHolidays = true) =>
  brandHours(store, instant, applyHolidays).current;

/**
 * Returns the periods in which the store is open on a day, the earliest first. There are two if a closure splits the
 * day.
 */
export function openPeriodsOn(store: MaybeStore, day: DateTime, applyHolidays = true): StoreHours[] {
  const { before, after } = brandHours(store, day, applyHolidays);
  return [before, after].filter((hours) => hours !== undefined);
}

/** Returns yesterday's last open period, which may continue after midnight. */
export function yesterdaysHours(store: MaybeStore, now: DateTime, applyHolidays = true): OpenDay | undefined {
  const yesterday = addDays(now, -1);
  return toOpenDay(yesterday, openPeriodsOn(store, yesterday, applyHolidays).at(-1));
}

/**
 * Returns the first hours that `hoursOn` finds in the next `maxDays` days, starting tomorrow. `undefined` if there are
 * none.
 */
export function findNextHours(now: DateTime, hoursOn: (day: DateTime) => StoreHours | undefined, maxDays = 7) {
  for (let daysAhead = 1; daysAhead <= maxDays; daysAhead++) {
    const hours = hoursOn(addDays(now, daysAhead));
    if (hours) return hours;
  }
  return undefined;
}

/** Returns the hours of the next day on which the store opens, tomorrow at the earliest. */
export const nextOpenDayHours = (store: MaybeStore, now: DateTime, applyHolidays = true, maxDays?: number) =>
  findNextHours(now, (day) => openPeriodsOn(store, day, applyHolidays)[0], maxDays);

const daysWithinWeek = (now: DateTime, weekday = '') =>
  daysToWeekday(now, weekday, isBrandIn(START_WEEK_FROM_MONDAY) ? 'Monday' : 'Sunday');

/**
 * Returns the date of `weekday` in this week. Without `weekday`, returns today. The week's first day depends on the
 * brand.
 */
export const dateOnWeekday = (now: DateTime, weekday?: string) => addDays(now, daysWithinWeek(now, weekday));

/** A store's hours on a weekday, and its opening and closing times as date-times. */
export type StoreTimeFrame = {
  /**
   * Can be missing, for example if the store is closed all day or temporarily closed. Then ignore the opening and
   * closing times.
   */
  storeLocationHours?: StoreHours;
  storeLocationHoursNextDay?: StoreHours;
  /** The `instant` that `formDates` received, moved to the requested weekday of the same week. */
  currentMomentInStoreZone: DateTime;
  /**
   * The requested weekday's opening time, but with the date of `instant`. So the date is only right if you request the
   * weekday of `instant`.
   */
  openMomentInStoreZone: DateTime;
  /**
   * Like `openMomentInStoreZone`, but the closing time. Moved to the next date if the store closes at midnight or
   * later.
   */
  closeMomentInStoreZone: DateTime;
  /** The opening time on the day before `instant`, whatever `weekday` you pass to `formDates`. */
  previousOpenMomentInStoreZone: DateTime;
  previousCloseMomentInStoreZone: DateTime;
};

/** Returns a store's hours on `weekday`, in the same week as `instant`. */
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
