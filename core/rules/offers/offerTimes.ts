import type { Offer, RedemptionTimeRange } from '../../domain/records/offer';
import type { StoreInfo } from '../../domain/records/store';
import { isDateInPastForTimezone } from '../time/compareTimes';
import { inZone } from '../time/inZone';
import { weekdayName } from '../time/isValidAtTime';
import { isEmptyRecord } from '../values/isRecord';

/** "06/02/2024"; "00/00/0000" is no day. */
const SHOWN_DAY = /^(0[1-9]|1[0-2])\/(0[1-9]|[12]\d|3[01])\/(\d{4})$/;

/**
 * The last day that an offer holds, or nothing for one without an end. The day for display counts too: written in UTC,
 * an end at midnight has the next day's date.
 */
export function lastDayOf({ endDateTime, displayExpirationDate }: Partial<Offer>): string | undefined {
  const [, month, day, year] = SHOWN_DAY.exec(displayExpirationDate ?? '') ?? [];
  const shownDay = year && `${year}-${month}-${day}`;
  return [endDateTime?.replace(/T.*/, ''), shownDay].filter((day) => !!day).sort()[0] ?? undefined;
}

export function isPastDeal(offer: Partial<Offer> | null | undefined, timeZone?: string): boolean {
  if (!offer || isEmptyRecord(offer)) return false;
  return 'redemptionDate' in offer || isDateInPastForTimezone(lastDayOf(offer), timeZone);
}

function secondOfDay(clockTime = ''): number {
  const [hours, minutes, seconds = 0] = clockTime.split(':');
  return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds);
}

/** Whether one of today's windows holds the present time. Both ends count; no window wraps past midnight. */
export function isAutoDiscountActive(hours?: Pick<StoreInfo, 'storeTimezone' | 'locationHours'> | null): boolean {
  const now = inZone(Date.now(), hours?.storeTimezone || 'UTC');
  const second = now.hour * 3600 + now.minute * 60 + now.second;
  return !!hours?.locationHours?.some(
    ({ dayOfWeek, openTime, closeTime }) =>
      dayOfWeek?.toUpperCase() === weekdayName(now.weekday) &&
      secondOfDay(openTime) <= second &&
      second <= secondOfDay(closeTime),
  );
}

/** The same for the hours in which an offer can be redeemed. */
export const isInTimeRange = (ranges: readonly RedemptionTimeRange[], storeTimezone?: string): boolean =>
  isAutoDiscountActive({
    storeTimezone,
    locationHours: ranges.map(({ weekday, startTime, endTime }) => ({
      dayOfWeek: weekday,
      openTime: startTime,
      closeTime: endTime,
    })),
  });
