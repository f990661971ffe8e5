import { t } from '../../locales/t';

/**
 * Returns the message that the app doesn't know whether the order was placed. Pass `false` if the app won't check the
 * order again.
 */
export const unknownOrderText = (hasPendingOrder = true) =>
  t(hasPendingOrder ? 'checkout.networkErrorDescription' : 'checkout.forgottenOrderDescription');

/**
 * Returns the message for an order that couldn't be sent. Pass `true` if the app doesn't know yet whether an earlier
 * order was placed.
 */
export const unsentOrderText = (isEarlierUnknown = false) =>
  // If an earlier order may have been charged, don't show `checkout.offline`. Its text says that the customer wasn't
  // charged.
  isEarlierUnknown ? unknownOrderText() : t('checkout.offline');
