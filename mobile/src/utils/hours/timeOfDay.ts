// Opening hours are wall-clock texts, "HH:mm". These rules need neither a date nor a zone.
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT } from '../../config/constants/time';

export const MINUTES_PER_DAY = 24 * 60;

/** Minutes since midnight; NaN, which compares false with everything, for a text that is no time. */
export function toMinutes(time?: string): number {
  const [hour, minute = 0] = time ? time.split(':') : [];
  return Number(hour) * 60 + Number(minute);
}

export const minutesOfDay = ({ hour, minute }: DateTime) => hour * 60 + minute;

/** The time, moved round the clock by `shift` minutes, in a Luxon pattern; "" for a text that is no time. */
export function formatTime(time: string | undefined, pattern: string, shift = 0): string {
  const minutes = toMinutes(time) + shift;
  if (Number.isNaN(minutes)) return '';
  return DateTime.fromMillis(minutes * 60_000, { zone: 'utc', locale: 'en-US' }).toFormat(pattern);
}

export const shiftTime = (time: string | undefined, minutes: number) => formatTime(time, PICKUP_TIME_FORMAT, minutes);

/** Minutes since midnight of a text written in a Luxon pattern. */
export const parseMinutes = (text: string, pattern: string) =>
  minutesOfDay(DateTime.fromFormat(text, pattern, { zone: 'utc', locale: 'en-US' }));

export const is24HoursStore = (openTime?: string, closeTime?: string) =>
  toMinutes(openTime) % MINUTES_PER_DAY === toMinutes(closeTime) % MINUTES_PER_DAY;

/** Whether `time` lies from `start` to `end`, both included. The span may cross midnight. */
export function isStoreClosingSoon(time: string, start: string, end: string): boolean {
  const sinceStart = (other: string) => (toMinutes(other) - toMinutes(start) + MINUTES_PER_DAY) % MINUTES_PER_DAY;
  return sinceStart(time) <= sinceStart(end);
}
