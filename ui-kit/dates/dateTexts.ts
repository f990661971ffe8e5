import { DateTime } from 'luxon';

// Patterns are written as customers read them ("MM/DD/YYYY", "dddd M/DD"); these tokens differ in luxon.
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

/** An ISO 8601 text in the pattern, as a clock in the zone shows it. What cannot be read gives the empty text. */
export function format(value: string, pattern: string, timezone?: string): string {
  return write(DateTime.fromISO(value, { zone: timezone || 'default' }), pattern);
}

/** Without a zone the date is written in UTC, unless `isLocal`. */
export function toDateString(date: Date, pattern: string, timezone?: string, isLocal = false): string {
  return write(DateTime.fromJSDate(date, { zone: timezone || (isLocal ? 'default' : 'utc') }), pattern);
}

/** Whether an ISO 8601 text falls on today in the zone (UTC without one). No value at all stands for now. */
export function isToday(value?: string, timezone?: string): boolean {
  const zone = timezone || 'utc';
  const now = DateTime.now().setZone(zone);
  if (value === undefined) return now.isValid;
  // A month and a day alone ("05-17") would be read as a time of today.
  return /^\d{4}-\d{2}-\d{2}/.test(value) && DateTime.fromISO(value, { zone }).hasSame(now, 'day');
}

interface DateFieldValue {
  value?: string;
  defaultValue?: string;
  timezone?: string;
  todayLabel?: string;
}

/** What a date field shows. Without a zone its value is a text in the pattern already. */
export function shownDateText({ value, defaultValue, timezone, todayLabel }: DateFieldValue, pattern: string): string {
  if (todayLabel && isToday(value, timezone)) return todayLabel;
  const text = value || defaultValue || '';
  return text && timezone ? format(text, pattern, timezone) : text;
}
