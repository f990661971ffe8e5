import { t } from '../../locales/t';

/**
 * Returns the message for a customer whose order may or may not have been placed. As long as the order is pending, the
 * app keeps checking it. A sign-out deletes the pending order, so the message then tells the customer to check their
 * email.
 */
export const unknownOrderText = (hasPendingOrder = true) =>
  t(hasPendingOrder ? 'checkout.networkErrorDescription' : 'checkout.forgottenOrderDescription');

/**
 * Returns the message for an order that wasn't sent. If it is also unknown whether an earlier order was placed, the
 * message is about that one.
 */
export const unsentOrderText = (isEarlierUnknown = false) =>
  isEarlierUnknown ? unknownOrderText() : t('checkout.offline');
