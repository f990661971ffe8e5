import type { StoreHours } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { toMinutes } from './timeOfDay';
import { addDays, atTime } from './zonedTime';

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
