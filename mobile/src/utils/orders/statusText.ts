import { EOrderStatuses, inZone } from '@corvane/core';
import { BuildConfig } from '../../config/BuildConfig';
import { BRAND_IDS } from '../../config/brandIds';
import {
  DATE_FORMAT_FULL_MONTH_NAME,
  DATE_FORMAT_WITH_DOT_IN_MONTH,
  DATE_FORMAT_WITH_DOT_IN_MONTH_WITHOUT_YEAR,
  DATE_FORMAT_WITH_FULL_MONTH_NAME,
  DATE_FORMAT_WITHOUT_DOT_IN_MONTH,
} from '../../config/constants/dateFormats';
import { TIME_FORMAT } from '../../config/constants/time';
import { t } from '../../locales/t';
import { format } from '../time/formatInZone';
import { stageOf } from './orderFacts';

type Label = { status?: EOrderStatuses; createdAt?: string; zone?: string; now: number };

/** The customer's today, so this uses the phone's time zone, not the restaurant's. */
const isDateToday = (instant: string, now: number) => inZone(instant).hasSame(inZone(now), 'day');

function datePatternOf(brand: string, month: string, isCancelled: boolean): string {
  if (brand === BRAND_IDS.ZAQ) return DATE_FORMAT_WITH_DOT_IN_MONTH_WITHOUT_YEAR;
  // "May" is no abbreviation, so it takes no dot.
  if (brand === BRAND_IDS.Nobix && month.length <= 3) return DATE_FORMAT_WITHOUT_DOT_IN_MONTH;
  return brand === BRAND_IDS.Nobix || isCancelled ? DATE_FORMAT_WITH_DOT_IN_MONTH : DATE_FORMAT_WITH_FULL_MONTH_NAME;
}

/** For example, "Ready", "Placed 3:05 PM" or "Jun. 05, 2024 - Canceled". */
export function getStatusText({ status, createdAt = '', zone, now }: Label, brand = BuildConfig.BRAND): string {
  const stage = stageOf({ orderStatus: status });
  const created = (pattern: string) => format(createdAt, pattern, zone || 'UTC');
  const date = created(datePatternOf(brand, created(DATE_FORMAT_FULL_MONTH_NAME), stage === 'cancelled'));

  if (stage === 'fulfilled') return date;
  if (stage === 'cancelled') return [date, t('orders.statuses.cancelled')].filter(Boolean).join(' - ');
  if (status === EOrderStatuses.READY_FOR_PICKUP) return t('orders.statuses.ready');
  const when = isDateToday(createdAt, now) ? created(TIME_FORMAT) : date;
  // Without the word "Placed", customers would think that this is the pickup time.
  return status ? t('orders.statuses.placed', { when }).trim() : '';
}
