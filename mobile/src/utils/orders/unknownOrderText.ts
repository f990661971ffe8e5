import { t } from '../../locales/t';

/**
 * What to tell a customer whose order may have been placed. The app asks for an order that it remembers before it sends
 * another one; a sign-out makes it forget, and then only the customer can look.
 */
export const unknownOrderText = (hasPendingOrder = true) =>
  t(hasPendingOrder ? 'checkout.networkErrorDescription' : 'checkout.forgottenOrderDescription');

/** What to tell a customer whose order has not left the phone. An earlier one may have been placed all the same. */
export const unsentOrderText = (isEarlierUnknown = false) =>
  isEarlierUnknown ? unknownOrderText() : t('checkout.offline');
