/*
 * Builds the form schema that accepts a pickup time if it's ASAP or hasn't expired. Each brand
 * rejects past days, and Nobix also checks the time of day against the store's slots.
 */
import { ASAP, inZone, type StoreInfo } from '@corvane/core';
import { z } from 'zod';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ASAP_LABEL, NOBIX_INTERVAL_STEP } from '../../config/constants/time';
import { t } from '../../locales/t';
import { isStartTimeExpired } from '../hours/timeSlots';

const isAsap = (time: string) => time === ASAP || time === ASAP_LABEL;

/**
 * Compares with midnight in the store's zone: on Thursday at 20:00, Thursday 00:30 passes but
 * Wednesday 23:30 doesn't. Without a zone, no day counts as expired.
 */
const isDayExpired = (time: string, zone?: string) =>
  !!zone && inZone(time, zone) < inZone(Date.now(), zone).startOf('day');

/** Unused. Only for orders for today, because at Nobix, it rejects most times on later days. */
export function createFulfillmentValidationSchema(store?: StoreInfo | null) {
  const checksTimeOfDay = isBrandIn(BRAND_IDS.Nobix);
  const message = checksTimeOfDay ? t('checkout.form.fulfillment.validation.incorrect') : undefined;
  const isExpired = (time: string) =>
    isDayExpired(time, store?.storeTimezone) ||
    (checksTimeOfDay && isStartTimeExpired(store, NOBIX_INTERVAL_STEP, time));

  return z.object({
    fulfillment: z.string(message).refine((time) => time !== '' && (isAsap(time) || !isExpired(time)), message),
  });
}
