import { ETipType, type TipOption } from '@corvane/core';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

type PaymentInfo = {
  storeId?: string;
  /** "Apple Pay", "Gift Card", or the card's network, such as "VISA". */
  paymentMethod?: string;
  fulfillmentType?: string;
  paymentType?: string;
  isSplit?: boolean;
};

/** Logs nothing if a field other than `isSplit` is missing. */
export function logPaymentInfoOnPayCTA({
  storeId,
  paymentMethod,
  fulfillmentType,
  paymentType,
  isSplit = false,
}: PaymentInfo): void {
  const params = {
    store_id: storeId,
    payment_method: paymentMethod,
    fulfillment_type: fulfillmentType,
    payment_type: paymentType,
  };
  if (!Object.values(params).every(Boolean)) return;
  logAnalyticsEvent(ANALYTICS_EVENTS.PAYMENT_METHOD, {
    ...params,
    ...(isSplit && { split: ANALYTICS_EVENTS.SPLIT_EVENT }),
  });
}

/** Only for checkout, not for the wallet. */
export const logAddNewGiftCard = () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.ADD_GIFT_CARD, { action: 'Use Gift Card', label: 'Pay' });

function describeTip(isNobix: boolean, { type, amount, currency = '', text, percent }: Partial<TipOption>) {
  if (!isNobix) return text || `${percent ?? 0}%`;
  return type === ETipType.fixed ? `${amount ?? 0}${currency}` : text;
}

/** If the customer hasn't chosen yet, pass the back end's proposal. */
export function logSelectedTip(isNobix: boolean, tip: Partial<TipOption>): void {
  if (tip.type === ETipType.variable && !tip.amount) return;
  logAnalyticsEvent(ANALYTICS_EVENTS.CHECKOUT_TIPPING, {
    tipping_amount: tip.amount,
    tipping_choice: describeTip(isNobix, tip),
  });
}

/** In dollars. Drivers' tips aren't included, so deliveries have no `label`. */
export function logTips(label?: string | number | null): void {
  if (label === undefined || label === null) return;
  logAnalyticsEvent(ANALYTICS_EVENTS.TIP_SELECTION, { action: ANALYTICS_EVENTS.TIP_SELECTION, label });
}
