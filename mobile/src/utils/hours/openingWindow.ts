import type { StoreHours } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT } from '../../config/constants/time';
import { parseMinutes, shiftTime, toMinutes } from './timeOfDay';
import { addDays, atTime, daysToWeekday, type Instant, inTimeZone } from './zonedTime';

/** A period in which a store is open, or takes orders. It includes the instant `open`, but not the instant `close`. */
export type OpeningWindow = { open: DateTime; close: DateTime };

/** The local times at which a store opens and closes, such as "06:00". */
export type OpeningTimes = Pick<StoreHours, 'openTime' | 'closeTime'>;

/**
 * Returns the opening window that begins on the date of `day`. It may end on the next date. A missing time means
 * midnight.
 */
export function windowOn(day: DateTime, { openTime, closeTime }: OpeningTimes = {}): OpeningWindow {
  const endsNextDay = (toMinutes(closeTime) || 0) <= (toMinutes(openTime) || 0);
  // When daylight saving time ends, times such as 01:30 occur twice. Start from midnight, because Luxon then returns
  // the earlier one.
  const midnight = day.startOf('day');
  return { open: atTime(midnight, openTime), close: atTime(midnight, closeTime, endsNextDay ? 1 : 0) };
}

export const isWithin = (instant: DateTime, { open, close }: OpeningWindow) => open <= instant && instant < close;

/**
 * Returns the period that both windows share. The windows don't overlap if the result's `close` isn't after its `open`.
 */
export const intersectWindows = (one: OpeningWindow, other = one): OpeningWindow => ({
  open: DateTime.max(one.open, other.open),
  close: DateTime.min(one.close, other.close),
});

/** Merges a store's opening windows that overlap or touch. They must be sorted by `open`. */
export function mergeWindows(windows: readonly OpeningWindow[]): OpeningWindow[] {
  const result: OpeningWindow[] = [];
  for (const next of windows) {
    const last = result.at(-1);
    if (last && next.open <= last.close) last.close = DateTime.max(last.close, next.close);
    else result.push({ ...next });
  }
  return result;
}

/** True if the window ends in the next `minutes`. False if it has already ended. */
export function closesWithin(minutes: number, now: DateTime, { close }: OpeningWindow): boolean {
  const millisecondsLeft = close.toMillis() - now.toMillis();
  return millisecondsLeft > 0 && millisecondsLeft <= minutes * 60_000;
}

/** Returns the closing time, moved to the next day if it isn't after the opening time. */
export const incrementStoreCloseDayIfStoreOpenGreater = (open: DateTime, close: DateTime) =>
  close <= open ? addDays(close, 1) : close;

/**
 * True if the instant is between `open` and `close`. A `close` that isn't after `open` is moved to the next day.
 * Unused, but exported in `storeTimeHandler`.
 */
export const isOpenAtThatMoment = (instant: DateTime, open: DateTime, close: DateTime) =>
  isWithin(instant, { open, close: incrementStoreCloseDayIfStoreOpenGreater(open, close) });

/**
 * Converts the opening and closing time in `hours` to date-times in `zone`. Monday's opening time gets the date of this
 * week's Monday. Weeks start on Sunday here. Unused, but exported in `storeTimeHandler`.
 */
export function getTimeZoneOpenCloseTime(
  zone: string | undefined,
  hours?: StoreHours,
  /** The format of the times in `hours`. */
  pattern = PICKUP_TIME_FORMAT,
  now?: Instant,
): { openTime?: DateTime; closeTime?: DateTime } {
  if (!hours) return {};
  const today = inTimeZone(now, zone);
  const read = (text = '') => shiftTime('00:00', parseMinutes(text, pattern));
  const day = addDays(today, daysToWeekday(today, hours.dayOfWeek, 'Sunday'));
  const { open, close } = windowOn(day, { openTime: read(hours.openTime), closeTime: read(hours.closeTime) });
  return { openTime: open, closeTime: close };
}
