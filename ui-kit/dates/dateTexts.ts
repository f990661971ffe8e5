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

/**
 * Formats a date, given as an ISO 8601 string, in `timezone` (default: the device's time zone). Returns an empty string
 * for an invalid date. For a `Date`, use `toDateString`.
 */
export function format(value: string, pattern: string, timezone?: string): string {
  return write(DateTime.fromISO(value, { zone: timezone || 'default' }), pattern);
}

/**
 * Formats a `Date` with a pattern, such as "MM-DD". Without a `timezone`, uses UTC, or the device's time zone if
 * `isLocal` is true. For an ISO 8601 string, use `format`.
 */
export function toDateString(date: Date, pattern: string, timezone?: string, isLocal = false): string {
  return write(DateTime.fromJSDate(date, { zone: timezone || (isLocal ? 'default' : 'utc') }), pattern);
}

/** True if the ISO date `value` is today in `timezone` (default: UTC). `undefined` also counts as today. */
export function isToday(value?: string, timezone?: string): boolean {
  const zone = timezone || 'utc';
  const now = DateTime.now().setZone(zone);
  // An order without a date is for today, so `undefined` counts as today. With an invalid `timezone`, today's date is
  // unknown, so return false.
  if (value === undefined) return now.isValid;
  // Return false for a date without a year, such as the birthday "05-17". luxon would read it as a time, so it could
  // count as today.
  return /^\d{4}-\d{2}-\d{2}/.test(value) && DateTime.fromISO(value, { zone }).hasSame(now, 'day');
}

interface DateFieldValue {
  /** An ISO 8601 date if there is a `timezone`. Otherwise, a text that is already formatted. */
  value?: string;
  defaultValue?: string;
  timezone?: string;
  /**
   * The text that replaces today's date, such as "Today". Also shown if `value` is `undefined`, because an order
   * without a date is for today.
   */
  todayLabel?: string;
}

/** Returns the text that a date field shows, such as "05-17" or "Today". */
export function getDateText({ value, defaultValue, timezone, todayLabel }: DateFieldValue, pattern: string): string {
  if (todayLabel && isToday(value, timezone)) return todayLabel;
  const text = value || defaultValue || '';
  return text && timezone ? format(text, pattern, timezone) : text;
}
