import { EPaymentType, inZone, type OrderSubmitRequest, roundToCents } from '@corvane/core';
import { ASAP_LABEL, DEFAULT_TIMEZONE } from '../../config/constants/time';
import { type MParticlePurchaseParams, mParticlePurchase } from '../customerData/commerceEvents';
import { CURRENCY, omitFalsy, toHandoffType } from '../eventParams';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import type { IProductData } from '../productData/getProductDataFiller';
import { setUserProperty, toCustomerProperties, type UserProperties } from '../userProperties';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { toPricedItem } from './analyticsItem';
import type { CheckoutProgress } from './checkout';

export type Purchase = {
  /** From `getPricedProductData`. */
  orderItems: readonly IProductData[];
  orderId: string | number;
  /** After the discounts. */
  subTotal: number;
  tax?: number;
  tip?: number;
  /** The promo code. */
  coupon?: string;
  mParticlePurchaseParams: MParticlePurchaseParams;
  storeId?: string;
  handoffType?: string;
};

const DATE = 'MM/dd/yyyy';
const TIME = 'h:mm a';

/** `zone` is the restaurant's time zone. */
export function purchaseOrderData(
  { orderData, payments }: Pick<OrderSubmitRequest, 'orderData' | 'payments'>,
  zone?: string,
) {
  const { serverTip, fulfillmentType, requestedDateTime, isAsap } = orderData;
  const handoff = inZone(requestedDateTime ?? Date.now(), zone || DEFAULT_TIMEZONE);
  return {
    tip: serverTip ?? null,
    checkout_option: payments.map(({ type }) => (type === EPaymentType.CREDIT_CARD ? 'CREDIT_CARD' : type)).join(','),
    handoff_type: fulfillmentType,
    handoff_date: handoff.toFormat(DATE),
    handoff_time: isAsap ? ASAP_LABEL : handoff.toFormat(TIME),
    isAsap,
  };
}

/** For the brands in `NOBIX_SPECIFIC_EVENTS`, call `logPurchaseEvent`. */
export function logPurchase(
  progress: CheckoutProgress | undefined,
  orderId: string | number,
  orderData: EventParams | undefined,
  user: UserProperties,
  mParticleParams: MParticlePurchaseParams,
): void {
  void mParticlePurchase(mParticleParams);
  if (!progress) return;
  logAnalyticsEvent(ANALYTICS_EVENTS.PURCHASE, {
    checkout_progress: 4,
    currency: CURRENCY,
    transaction_id: String(orderId),
    ...progress,
    ...orderData,
  });
  if (progress.is_logged_in) setUserProperty(toCustomerProperties(user));
}

/** Only for the brands in `NOBIX_SPECIFIC_EVENTS`. */
export function logPurchaseEvent(purchase: Purchase): void {
  const { orderItems, tax = 0, tip = 0 } = purchase;
  void mParticlePurchase(purchase.mParticlePurchaseParams);
  logAnalyticsEvent(
    ANALYTICS_EVENTS.PURCHASE,
    omitFalsy({
      transaction_id: String(purchase.orderId),
      value: roundToCents(purchase.subTotal),
      tax: roundToCents(tax),
      tip: roundToCents(tip),
      currency: CURRENCY,
      coupon: purchase.coupon,
      location_id: purchase.storeId,
      handoff_type: toHandoffType(purchase.handoffType),
      items: orderItems.map((product) => toPricedItem({ ...product, index: undefined })),
    }),
  );
}
