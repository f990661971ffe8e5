// Functions for times of day, such as "06:00", without a date or a time zone.
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT } from '../../config/constants/time';

export const MINUTES_PER_DAY = 24 * 60;

/** Converts a time such as "18:00" to minutes since midnight. Returns `NaN` if the string isn't a time. */
export function toMinutes(time?: string): number {
  const [hour, minute = 0] = time ? time.split(':') : [];
  return Number(hour) * 60 + Number(minute);
}

/** Returns the time of day in minutes: 180 for 3:00 AM, even on a day when the clocks change. */
export const minutesOfDay = ({ hour, minute }: DateTime) => hour * 60 + minute;

/**
 * Adds `shift` minutes to a time of day, and formats it with a Luxon pattern. Returns an empty string if `time` isn't a
 * time.
 */
export function formatTime(time: string | undefined, pattern: string, shift = 0): string {
  const minutes = toMinutes(time) + shift;
  if (Number.isNaN(minutes)) return '';
  return DateTime.fromMillis(minutes * 60_000, { zone: 'utc', locale: 'en-US' }).toFormat(pattern);
}

/** Adds minutes to a time of day. For example, "06:00" and 30 minutes give "06:30". */
export const shiftTime = (time: string | undefined, minutes: number) => formatTime(time, PICKUP_TIME_FORMAT, minutes);

/** Parses a time of day that is written in a Luxon pattern. Returns its minutes since midnight. */
export const parseMinutes = (text: string, pattern: string) =>
  minutesOfDay(DateTime.fromFormat(text, pattern, { zone: 'utc', locale: 'en-US' }));

/**
 * True if a store with these opening and closing times is open 24 hours: both are the same time of day. If you have the
 * store object, use `is24hours`.
 */
export const is24HoursStore = (openTime?: string, closeTime?: string) =>
  toMinutes(openTime) % MINUTES_PER_DAY === toMinutes(closeTime) % MINUTES_PER_DAY;
