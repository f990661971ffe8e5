import type { DateTime } from 'luxon';
import type { Offer, RedemptionTimeRange } from '../../domain/records/offer';
import type { StoreInfo } from '../../domain/records/store';
import { isDateInPastForTimezone } from '../time/compareTimes';
import { inZone } from '../time/inZone';
import { dayAfter, weekdayName } from '../time/isValidAtTime';

/** An offer without any of these can be used at any time. */
export type OfferTimes = Pick<
  Offer,
  'endDateTime' | 'displayExpirationDate' | 'redemptionDate' | 'redemptionTimeRanges'
>;

/** "06/02/2024"; "00/00/0000" is no day. */
const SHOWN_DAY = /^(0[1-9]|1[0-2])\/(0[1-9]|[12]\d|3[01])\/(\d{4})$/;

/**
 * The last day that an offer holds, or nothing for one without an end. The day for display counts too: written in UTC,
 * an end at midnight has the next day's date.
 */
export function lastDayOf({ endDateTime, displayExpirationDate }: OfferTimes): string | undefined {
  const [, month, day, year] = SHOWN_DAY.exec(displayExpirationDate ?? '') ?? [];
  const shownDay = year && `${year}-${month}-${day}`;
  return [endDateTime?.replace(/T.*/, ''), shownDay].filter((day) => !!day).sort()[0] ?? undefined;
}

/** Whether an offer was used or is over. It lasts through its last day in the zone, and for ever when it names none. */
export function isPastDeal(offer: OfferTimes | null | undefined, timeZone?: string): boolean {
  if (!offer) return false;
  const lastDay = lastDayOf(offer);
  return offer.redemptionDate !== undefined || (!!lastDay && isDateInPastForTimezone(lastDay, timeZone));
}

function secondOfDay(clockTime = ''): number {
  const [hours, minutes, seconds = 0] = clockTime.split(':');
  return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds);
}

/** Hours that end after midnight are two ranges, since the next day has its own: "18:00" to "02:00". */
export function splitAtMidnight(range: RedemptionTimeRange): RedemptionTimeRange[] {
  const { weekday, startTime, endTime } = range;
  if (!(secondOfDay(endTime) < secondOfDay(startTime))) return [range];
  const evening = { ...range, endTime: '24:00' };
  const nextDay = dayAfter(weekday);
  return nextDay && secondOfDay(endTime) > 0 ? [evening, { weekday: nextDay, startTime: '00:00', endTime }] : [evening];
}

/** Whether one of the day's windows holds the time, which is now by default. Both ends count; none wraps past midnight. */
export function isAutoDiscountActive(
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

/** The same for the hours in which an offer can be redeemed. */
export function isInTimeRange(ranges: readonly RedemptionTimeRange[], storeTimezone?: string, time?: number): boolean {
  const locationHours = ranges.map(({ weekday, startTime, endTime }) => ({
    dayOfWeek: weekday,
    openTime: startTime,
    closeTime: endTime,
  }));
  return isAutoDiscountActive({ storeTimezone, locationHours }, time);
}

/**
 * When an offer with hours can be used next after that time, or else from now on, as seen in the zone; nothing when it ends
 * before.
 */
export function getNextUsableTime(offer: OfferTimes, storeTimezone?: string, time = Date.now()): DateTime | undefined {
  const now = inZone(Date.now(), storeTimezone || 'UTC');
  const lastDay = lastDayOf(offer);
  const days = Array.from({ length: 8 }, (_, ahead) => now.startOf('day').plus({ days: ahead }));
  const at = (day: DateTime, clockTime: string) => day.set({ second: secondOfDay(clockTime) });
  const ranges = days.flatMap((day) =>
    (offer.redemptionTimeRanges ?? [])
      // A range that can't be read compares as false.
      .filter(({ startTime, endTime }) => secondOfDay(startTime) <= secondOfDay(endTime))
      .filter(({ weekday }) => weekday?.toUpperCase() === weekdayName(day.weekday))
      .map(({ startTime, endTime }) => ({ start: at(day, startTime), end: at(day, endTime) }))
      .sort((one, other) => one.start.toMillis() - other.start.toMillis()),
  );
  const ahead = ranges.filter(({ start, end }) => end > now && (!lastDay || start.toFormat('yyyy-MM-dd') <= lastDay));
  return (ahead.find(({ start }) => start.toMillis() > time) ?? ahead[0])?.start;
}
