import type { DateTime } from 'luxon';
import type { Offer, RedemptionTimeRange } from '../../domain/records/offer';
import type { StoreInfo } from '../../domain/records/store';
import { isDateInPastForTimezone, isTimeBefore } from '../time/compareTimes';
import { inZone, type TimeInput } from '../time/inZone';
import { dayAfter, weekdayName } from '../time/isValidAtTime';

/** If `redemptionDate` is set, the offer was already used. */
export type OfferTimes = Pick<
  Offer,
  'startDateTime' | 'endDateTime' | 'displayExpirationDate' | 'redemptionDate' | 'redemptionTimeRanges'
>;

/** For the expiry dates that customers read, and while no restaurant is chosen. */
export const DEFAULT_TIMEZONE = 'America/Chicago';

/** Matches "06/02/2024" (June 2), but not "00/00/0000", which means "no date". */
const SHOWN_DAY = /^(0[1-9]|1[0-2])\/(0[1-9]|[12]\d|3[01])\/(\d{4})$/;

/** A date without a time, or with a time in its first hour. Both mean the whole day, in every time zone. */
const WHOLE_DAY = /^(\d{4}-\d\d-\d\d)(T00.*)?$/;

/** Only midnight means the whole day, because a reward that is given later in the first hour starts at once. */
const START_DAY = /^(\d{4}-\d\d-\d\d)(T00:00:00.*)?$/;

/** The phone's clock can be slow, so an offer that starts within this time already counts as started. */
const SLOW_CLOCK_MS = 5 * 60_000;

/** Returns the day on which something ends, such as "2024-06-02". Returns an unreadable time unchanged. */
export const endDayOf = (time: string, timeZone = DEFAULT_TIMEZONE): string =>
  WHOLE_DAY.exec(time)?.[1] ?? (inZone(time, timeZone).toISODate() || time);

/** Returns a day such as "2024-06-02", or `undefined` if the offer has no end. */
export function lastDayOf(
  { endDateTime, displayExpirationDate }: OfferTimes,
  timeZone = DEFAULT_TIMEZONE,
): string | undefined {
  const [, month, day, year] = SHOWN_DAY.exec(displayExpirationDate ?? '') ?? [];
  const shownDay = year && `${year}-${month}-${day}`;
  // 23:59 in Chicago is already the next day in New York. So return the earliest day, which customers have read.
  const endDays = endDateTime ? [endDayOf(endDateTime), endDayOf(endDateTime, timeZone)] : [];
  return [...endDays, shownDay].filter((day) => !!day).sort()[0];
}

/** If true, the back end can reject the offer, although the app shows it until midnight. */
export const hasEndTimePassed = (
  { endDateTime }: OfferTimes,
  timeZone?: string,
  time: TimeInput = Date.now(),
): boolean => !!endDateTime && isTimeBefore(endDateTime.replace(WHOLE_DAY, '$1T24:00'), time, timeZone);

/** `undefined` if the offer has started, or if its start is missing or unreadable. */
function futureStartOf({ startDateTime = '' }: OfferTimes, timeZone?: string): DateTime | undefined {
  const start = START_DAY.exec(startDateTime)?.[1] ?? startDateTime;
  return isTimeBefore(Date.now() + SLOW_CLOCK_MS, start, timeZone) ? inZone(start, timeZone) : undefined;
}

export const startsLater = (offer: OfferTimes, timeZone?: string): boolean => !!futureStartOf(offer, timeZone);

/** True if the offer was redeemed or has expired. Without a time zone, each offer with an end counts as expired. */
export function isPastDeal(offer: OfferTimes | null | undefined, timeZone?: string): boolean {
  if (!offer) return false;
  const lastDay = lastDayOf(offer, timeZone);
  return offer.redemptionDate !== undefined || (!!lastDay && isDateInPastForTimezone(lastDay, timeZone));
}

function secondOfDay(clockTime = ''): number {
  const [hours, minutes, seconds = 0] = clockTime.split(':');
  return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds);
}

/** Splits hours such as "18:00" to "02:00" into one range for each day. */
export function splitAtMidnight(range: RedemptionTimeRange): RedemptionTimeRange[] {
  const { weekday, startTime, endTime } = range;
  const endsNextDay = secondOfDay(endTime) < secondOfDay(startTime);
  if (!endsNextDay) return [range];

  const evening = { ...range, endTime: '24:00' };
  const nextDay = dayAfter(weekday);
  const endsAtMidnight = secondOfDay(endTime) === 0;
  if (!nextDay || endsAtMidnight) return [evening];
  return [evening, { weekday: nextDay, startTime: '00:00', endTime }];
}

/** Doesn't check whether the offer has expired. */
export function isAutoDiscountActive(
  // Hours that end after midnight never match, so callers must split them (see `splitAtMidnight`).
  hours?: Pick<StoreInfo, 'storeTimezone' | 'locationHours'> | null,
  time = Date.now(),
): boolean {
  const local = inZone(time, hours?.storeTimezone || 'UTC');
  const second = local.hour * 3600 + local.minute * 60 + local.second;
  return !!hours?.locationHours?.some(
    ({ dayOfWeek, openTime, closeTime }) =>
      dayOfWeek?.toUpperCase() === weekdayName(local.weekday) &&
      secondOfDay(openTime) <= second &&
      second <= secondOfDay(closeTime),
  );
}

export function isInTimeRange(ranges: readonly RedemptionTimeRange[], storeTimezone?: string, time?: number): boolean {
  const locationHours = ranges.map(({ weekday, startTime, endTime }) => ({
    dayOfWeek: weekday,
    openTime: startTime,
    closeTime: endTime,
  }));
  return isAutoDiscountActive({ storeTimezone, locationHours }, time);
}

/** Returns when an offer that can't be used at `time` can be used instead, or `undefined` if never. */
export function getStartOfUsableHours(
  offer: OfferTimes,
  storeTimezone?: string,
  time = Date.now(),
): DateTime | undefined {
  const start = futureStartOf(offer, storeTimezone || 'UTC');
  if (start && !offer.redemptionTimeRanges?.length) return start;
  const now = start ?? inZone(Date.now(), storeTimezone || 'UTC');
  const lastDay = lastDayOf(offer, storeTimezone);
  const nextDays = Array.from({ length: 8 }, (_, days) => now.startOf('day').plus({ days }));
  const at = (day: DateTime, clockTime: string) => day.set({ second: secondOfDay(clockTime) });
  const ranges = nextDays.flatMap((day) =>
    (offer.redemptionTimeRanges ?? [])
      // `at` would throw an error for an invalid time (`NaN`). Ranges past midnight were already split.
      .filter(({ startTime, endTime }) => secondOfDay(startTime) <= secondOfDay(endTime))
      .filter(({ weekday }) => weekday?.toUpperCase() === weekdayName(day.weekday))
      .map(({ startTime, endTime }) => ({ start: at(day, startTime), end: at(day, endTime) }))
      .map((range) => (start && range.start < start ? { ...range, start } : range))
      .sort((one, other) => one.start.toMillis() - other.start.toMillis()),
  );
  const isBeforeEnd = (time: DateTime) =>
    (!lastDay || time.toFormat('yyyy-MM-dd') <= lastDay) && !hasEndTimePassed(offer, storeTimezone, time);
  const remainingRanges = ranges.filter((range) => range.end > now && isBeforeEnd(range.start));
  const nextRange = remainingRanges.find(({ start }) => start.toMillis() > time);
  return (nextRange ?? remainingRanges[0])?.start;
}
