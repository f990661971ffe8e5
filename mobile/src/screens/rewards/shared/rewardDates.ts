import { endDayOf, inZone } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { MONTH_WITH_DAY } from '../../../config/constants/dateFormats';
import { BRANDS_WITH_DATE_FORMAT } from '../../../config/features/offers';

function readable(value: string, pattern: string, zone?: string): string {
  const date = inZone(value, zone);
  return date.isValid ? date.toFormat(pattern) : '';
}

/** Uses one time zone, so that all phones show the same day. */
export function formatDisplayEndDate(value?: string): string {
  // A date without hyphens, such as "Dec 2", was already formatted by the back end. `Nobix` shows all dates unchanged.
  if (!value?.includes('-') || !isBrandIn(BRANDS_WITH_DATE_FORMAT)) return value ?? '';
  return readable(endDayOf(value), 'MM/dd/yyyy');
}

/** Uses UTC, so that all phones show the same day. By design, the end date uses `DEFAULT_TIMEZONE`. */
export function formatDisplayStartDate(value?: string): string {
  return value && isBrandIn(BRANDS_WITH_DATE_FORMAT) ? readable(value, MONTH_WITH_DAY, 'UTC') : (value ?? '');
}
