// Functions for times of day, such as "06:00", without a date or a time zone.
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT } from '../../config/constants/time';

export const MINUTES_PER_DAY = 24 * 60;

/** `NaN` if the string isn't a time. */
export function toMinutes(time?: string): number {
  const [hour, minute = 0] = time ? time.split(':') : [];
  return Number(hour) * 60 + Number(minute);
}

/** 180 for 3:00 AM, even on a day when the clocks change. */
export const minutesOfDay = ({ hour, minute }: DateTime) => hour * 60 + minute;

/** `shift` is in minutes. Returns an empty string if `time` isn't a time. */
export function formatTime(time: string | undefined, pattern: string, shift = 0): string {
  const minutes = toMinutes(time) + shift;
  if (Number.isNaN(minutes)) return '';
  return DateTime.fromMillis(minutes * 60_000, { zone: 'utc', locale: 'en-US' }).toFormat(pattern);
}

export const shiftTime = (time: string | undefined, minutes: number) => formatTime(time, PICKUP_TIME_FORMAT, minutes);

/** `pattern` is a Luxon pattern. Returns the minutes since midnight. */
export const parseMinutes = (text: string, pattern: string) =>
  minutesOfDay(DateTime.fromFormat(text, pattern, { zone: 'utc', locale: 'en-US' }));

/** The same opening and closing time means 24 hours. If you have the store, use `is24hours`. */
export const is24HoursStore = (openTime?: string, closeTime?: string) =>
  toMinutes(openTime) % MINUTES_PER_DAY === toMinutes(closeTime) % MINUTES_PER_DAY;
