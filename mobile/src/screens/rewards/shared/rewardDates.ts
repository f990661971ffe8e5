import { inZone } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { MONTH_WITH_DAY } from '../../../config/constants/dateFormats';
import { DEFAULT_TIMEZONE } from '../../../config/constants/time';
import { BRANDS_WITH_DATE_FORMAT } from '../../../config/features/offers';

function readable(value: string, pattern: string, zone?: string): string {
  const date = inZone(value, zone);
  return date.isValid ? date.toFormat(pattern) : '';
}

/**
 * Formats the day on which a reward or points expire. Uses the same time zone on all phones, so that they all show the
 * same day. If the back end has already formatted the date, returns it unchanged.
 */
export function formatDisplayEndDate(value?: string): string {
  if (!value?.includes('-') || !isBrandIn(BRANDS_WITH_DATE_FORMAT)) return value ?? '';
  return readable(value, 'MM/dd/yyyy', DEFAULT_TIMEZONE);
}

/** Formats the first day of a reward, in UTC. */
export function formatDisplayStartDate(value?: string): string {
  return value && isBrandIn(BRANDS_WITH_DATE_FORMAT) ? readable(value, MONTH_WITH_DAY, 'UTC') : (value ?? '');
}
