import { DateTime } from 'luxon';

// Maps the tokens of date patterns, such as "MM/DD/YYYY" or "dddd M/DD", to luxon's tokens.
const LUXON_TOKENS: Record<string, string> = {
  YYYY: 'yyyy',
  YY: 'yy',
  DD: 'dd',
  D: 'd',
  dddd: 'cccc',
  ddd: 'ccc',
  A: 'a',
};

function write(date: DateTime, pattern: string): string {
  const luxonPattern = pattern.replace(/Y+|D+|d+|A/g, (token) => LUXON_TOKENS[token] ?? token);
  return date.isValid ? date.toFormat(luxonPattern, { locale: 'en-US' }) : '';
}

/** Formats an ISO 8601 date in the time zone, by default the device's. Returns an empty string for an invalid date. */
export function format(value: string, pattern: string, timezone?: string): string {
  return write(DateTime.fromISO(value, { zone: timezone || 'default' }), pattern);
}

/** Formats a date in the time zone. The default is UTC, or with `isLocal` the device's time zone. */
export function toDateString(date: Date, pattern: string, timezone?: string, isLocal = false): string {
  return write(DateTime.fromJSDate(date, { zone: timezone || (isLocal ? 'default' : 'utc') }), pattern);
}

/** True if the ISO 8601 date is today in the time zone (by default UTC). `undefined` means now, so it returns true. */
export function isToday(value?: string, timezone?: string): boolean {
  const zone = timezone || 'utc';
  const now = DateTime.now().setZone(zone);
  if (value === undefined) return now.isValid;
  // Check for a full date, because luxon would read "05-17" as a time of today.
  return /^\d{4}-\d{2}-\d{2}/.test(value) && DateTime.fromISO(value, { zone }).hasSame(now, 'day');
}

interface DateFieldValue {
  value?: string;
  defaultValue?: string;
  timezone?: string;
  todayLabel?: string;
}

/**
 * Returns the text of a date field. With a `timezone`, `value` is an ISO 8601 date and gets formatted. Without one,
 * `value` already has the format of `pattern`.
 */
export function getDateText({ value, defaultValue, timezone, todayLabel }: DateFieldValue, pattern: string): string {
  if (todayLabel && isToday(value, timezone)) return todayLabel;
  const text = value || defaultValue || '';
  return text && timezone ? format(text, pattern, timezone) : text;
}
