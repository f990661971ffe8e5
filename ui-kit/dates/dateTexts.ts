import { DateTime } from 'luxon';

// Our patterns, such as "MM/DD/YYYY", use other tokens than luxon.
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

/** Formats an ISO 8601 string, by default in the device's time zone. An invalid date becomes "". */
export function format(value: string, pattern: string, timezone?: string): string {
  return write(DateTime.fromISO(value, { zone: timezone || 'default' }), pattern);
}

/** Formats a `Date`, by default in UTC, or in the device's time zone if `isLocal` is true. */
export function toDateString(date: Date, pattern: string, timezone?: string, isLocal = false): string {
  return write(DateTime.fromJSDate(date, { zone: timezone || (isLocal ? 'default' : 'utc') }), pattern);
}

/** The default time zone is UTC. `undefined` counts as today, because an order without a date is for today. */
export function isToday(value?: string, timezone?: string): boolean {
  const zone = timezone || 'utc';
  const now = DateTime.now().setZone(zone);
  // With an invalid `timezone`, today's date is unknown.
  if (value === undefined) return now.isValid;
  // luxon would read a birthday such as "05-17" as a time of today.
  return /^\d{4}-\d{2}-\d{2}/.test(value) && DateTime.fromISO(value, { zone }).hasSame(now, 'day');
}

interface DateFieldValue {
  /** An ISO 8601 date if there is a `timezone`. Otherwise, a text that is already formatted. */
  value?: string;
  defaultValue?: string;
  timezone?: string;
  /** Replaces today's date, such as "Today". Also shown if `value` is `undefined`. */
  todayLabel?: string;
}

export function getDateText({ value, defaultValue, timezone, todayLabel }: DateFieldValue, pattern: string): string {
  if (todayLabel && isToday(value, timezone)) return todayLabel;
  const text = value || defaultValue || '';
  return text && timezone ? format(text, pattern, timezone) : text;
}
