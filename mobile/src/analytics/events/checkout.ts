import { type EOrderOption, roundToCents } from '@corvane/core';
import { type MParticleCheckoutParams, mParticleCheckout } from '../customerData/commerceEvents';
import { CURRENCY, toHandoffType } from '../eventParams';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EUserActions } from '../vocabulary/parameterValues';
import { toPricedItem } from './analyticsItem';
import { getPricedProductData, type PricedBag } from './getPricedProductData';

/** Don't rename the keys, because the reports use them. */
export type CheckoutProgress = EventParams & { items?: readonly object[]; is_logged_in?: boolean };

export type BeginCheckoutData = PricedBag & {
  /** After the discounts. */
  subTotal: number;
  mParticleCheckoutParams: MParticleCheckoutParams;
  storeId?: string;
  handoffType?: EOrderOption;
};

const toStepParams = (step: number, action: string) => ({
  checkout_progress: step,
  currency: CURRENCY,
  event_category: 'ORDER',
  user_action: action,
});

/** The first step of checkout. For `Nobix`, use `logBeginCheckoutEvent`. */
export function logBeginCheckout(mParticleParams: MParticleCheckoutParams, progress?: CheckoutProgress): void {
  if (!progress) return;
  void mParticleCheckout(mParticleParams);
  logAnalyticsEvent(ANALYTICS_EVENTS.BEGIN_CHECKOUT, { ...toStepParams(1, EUserActions.CLICK), ...progress });
}

/** Only for `Nobix`. */
export function logBeginCheckoutEvent(checkout: BeginCheckoutData): void {
  void mParticleCheckout(checkout.mParticleCheckoutParams);
  logAnalyticsEvent(ANALYTICS_EVENTS.BEGIN_CHECKOUT, {
    currency: CURRENCY,
    value: roundToCents(checkout.subTotal),
    location_id: checkout.storeId,
    handoff_type: toHandoffType(checkout.handoffType),
    items: getPricedProductData(checkout).map(toPricedItem),
  });
}

const stepLogger = (name: string, step: number) => (progress?: CheckoutProgress) => {
  if (!progress) return;
  const { items: _items, ...params } = progress;
  logAnalyticsEvent(name, { ...toStepParams(step, 'SET'), ...params });
};

export const logAddContactInfo = stepLogger(ANALYTICS_EVENTS.ADD_CONTACT_INFO, 2);
/** Only for a new card, not for a saved one. */
export const logAddPaymentInfo = stepLogger(ANALYTICS_EVENTS.ADD_PAYMENT_INFO, 3);
