import type { StoreHours } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { toMinutes } from './timeOfDay';
import { addDays, atTime } from './zonedTime';

/** Includes the instant `open`, but not the instant `close`. */
export type OpeningWindow = { open: DateTime; close: DateTime };

/** Local times, such as "06:00". */
export type OpeningTimes = Pick<StoreHours, 'openTime' | 'closeTime'>;

/** The window begins on the date of `day`, and may end on the next date. A missing time means midnight. */
export function windowOn(day: DateTime, { openTime, closeTime }: OpeningTimes = {}): OpeningWindow {
  const endsNextDay = (toMinutes(closeTime) || 0) <= (toMinutes(openTime) || 0);
  // When the clocks go back, 01:30 occurs twice. Starting from midnight, Luxon returns the earlier one.
  const midnight = day.startOf('day');
  return { open: atTime(midnight, openTime), close: atTime(midnight, closeTime, endsNextDay ? 1 : 0) };
}

export const isWithin = (instant: DateTime, { open, close }: OpeningWindow) => open <= instant && instant < close;

/** If the windows don't overlap, the result's `close` isn't after its `open`. */
export const intersectWindows = (one: OpeningWindow, other = one): OpeningWindow => ({
  open: DateTime.max(one.open, other.open),
  close: DateTime.min(one.close, other.close),
});

/** The windows must be sorted by `open`. */
export function mergeWindows(windows: readonly OpeningWindow[]): OpeningWindow[] {
  const result: OpeningWindow[] = [];
  for (const next of windows) {
    const last = result.at(-1);
    if (last && next.open <= last.close) last.close = DateTime.max(last.close, next.close);
    else result.push({ ...next });
  }
  return result;
}

/** False if the window has already ended. */
export function closesWithin(minutes: number, now: DateTime, { close }: OpeningWindow): boolean {
  const millisecondsLeft = close.toMillis() - now.toMillis();
  return millisecondsLeft > 0 && millisecondsLeft <= minutes * 60_000;
}

export const incrementStoreCloseDayIfStoreOpenGreater = (open: DateTime, close: DateTime) =>
  close <= open ? addDays(close, 1) : close;
