import type { StoreHours } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT } from '../../config/constants/time';
import { parseMinutes, shiftTime, toMinutes } from './timeOfDay';
import { addDays, atTime, daysToWeekday, type Instant, timeIn } from './zonedTime';

/** From `open` to just before `close`. */
export type OpeningWindow = { open: DateTime; close: DateTime };

export type OpeningTimes = Pick<StoreHours, 'openTime' | 'closeTime'>;

/** Hours that close at or before their opening end on the next calendar day. A missing time is midnight. */
export function windowOn(day: DateTime, { openTime, closeTime }: OpeningTimes = {}): OpeningWindow {
  const endsNextDay = (toMinutes(closeTime) || 0) <= (toMinutes(openTime) || 0);
  // Luxon keeps the offset of what it changes. So of a time that the clocks show twice, the first counts.
  const midnight = day.startOf('day');
  return { open: atTime(midnight, openTime), close: atTime(midnight, closeTime, endsNextDay ? 1 : 0) };
}

export const isWithin = (instant: DateTime, { open, close }: OpeningWindow) => open <= instant && instant < close;

export const overlap = (one: OpeningWindow, other = one): OpeningWindow => ({
  open: DateTime.max(one.open, other.open),
  close: DateTime.min(one.close, other.close),
});

/** Makes one of two windows, given in their order, where the second starts before the first has ended. */
export function mergeWindows(windows: readonly OpeningWindow[]): OpeningWindow[] {
  const result: OpeningWindow[] = [];
  for (const next of windows) {
    const last = result.at(-1);
    if (last && next.open <= last.close) last.close = DateTime.max(last.close, next.close);
    else result.push({ ...next });
  }
  return result;
}

export function closesWithin(minutes: number, now: DateTime, { close }: OpeningWindow): boolean {
  const millisecondsLeft = close.toMillis() - now.toMillis();
  return millisecondsLeft > 0 && millisecondsLeft <= minutes * 60_000;
}

/** The closing, moved to the next day when it is not after the opening. */
export const incrementStoreCloseDayIfStoreOpenGreater = (open: DateTime, close: DateTime) =>
  close <= open ? addDays(close, 1) : close;

export const isOpenAtThatMoment = (instant: DateTime, open: DateTime, close: DateTime) =>
  isWithin(instant, { open, close: incrementStoreCloseDayIfStoreOpenGreater(open, close) });

/** The hours, whose times are written in `pattern`, on their weekday of the current week. */
export function getTimeZoneOpenCloseTime(
  zone: string | undefined,
  hours?: StoreHours,
  pattern = PICKUP_TIME_FORMAT,
  now?: Instant,
): { openTime?: DateTime; closeTime?: DateTime } {
  if (!hours) return {};
  const today = timeIn(now, zone);
  const read = (text = '') => shiftTime('00:00', parseMinutes(text, pattern));
  const day = addDays(today, daysToWeekday(today, hours.dayOfWeek, 'Sunday'));
  const { open, close } = windowOn(day, { openTime: read(hours.openTime), closeTime: read(hours.closeTime) });
  return { openTime: open, closeTime: close };
}
