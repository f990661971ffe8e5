/*
 * Reports a purchase as a conversion to the geofencing service, on iOS and for brands with
 * geofencing, and passes it through the consent check for behavioral advertising.
 */
import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { geofencing, os } from '@corvane/platform';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_RADAR_GEOFENCING } from '../../config/features/analytics';
import { RADAR_EVENTS } from '../vocabulary/eventNames';

/**
 * Evaluated once, when the module loads, so it can't follow a later change.
 */
const hasGeofencing = os === 'ios' && isBrandIn(BRANDS_WITH_RADAR_GEOFENCING);

type Purchase = {
  orderTotal?: number;
  discountApplied?: boolean;
  discountAmount?: number;
  orderType?: string;
  revenue?: number;
};

export async function logRadarPurchaseEvent({
  orderTotal = 0,
  discountApplied = false,
  discountAmount = 0,
  orderType = '',
  revenue = 0,
}: Purchase): Promise<void> {
  if (!hasGeofencing) return;
  // `revenue` is sent twice: as the conversion's own revenue and, in the metadata, as the subtotal
  // after the discount.
  const metadata = { discountApplied, discountAmount, orderType, orderTotal, subTotalAfterDiscount: revenue };
  await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, () =>
    geofencing.logConversion({ name: RADAR_EVENTS.PURCHASED, revenue, metadata }),
  );
}
