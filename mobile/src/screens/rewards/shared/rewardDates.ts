import { inZone } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { MONTH_WITH_DAY } from '../../../config/constants/dateFormats';
import { BRANDS_WITH_DATE_FORMAT } from '../../../config/features/offers';

function readable(value: string, pattern: string, zone?: string): string {
  const date = inZone(value, zone);
  return date.isValid ? date.toFormat(pattern) : '';
}

/** The day in the phone's zone. A text without a hyphen was written for display by the back end, and stays. */
export function formatDisplayEndDate(value?: string): string {
  return value?.includes('-') && isBrandIn(BRANDS_WITH_DATE_FORMAT) ? readable(value, 'MM/dd/yyyy') : (value ?? '');
}

/** The day in UTC. */
export function formatDisplayStartDate(value?: string): string {
  return value && isBrandIn(BRANDS_WITH_DATE_FORMAT) ? readable(value, MONTH_WITH_DAY, 'UTC') : (value ?? '');
}
