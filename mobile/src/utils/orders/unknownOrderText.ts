import { t } from '../../locales/t';

/**
 * Returns the message for a customer whose order may have been placed. The app checks a pending order before it sends
 * another one. But a sign-out deletes the pending order, and then the customer has to check their email.
 */
export const unknownOrderText = (hasPendingOrder = true) =>
  t(hasPendingOrder ? 'checkout.networkErrorDescription' : 'checkout.forgottenOrderDescription');

/**
 * Returns the message for an order that wasn't sent. If it is also unknown whether an earlier order was placed, the
 * message is about that one.
 */
export const unsentOrderText = (isEarlierUnknown = false) =>
  isEarlierUnknown ? unknownOrderText() : t('checkout.offline');
