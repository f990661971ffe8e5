import { t } from '../../locales/t';

/** Says that the order may have been placed. Pass `false` if the app won't check again whether it was placed. */
export const unknownOrderText = (hasPendingOrder = true) =>
  t(hasPendingOrder ? 'checkout.networkErrorDescription' : 'checkout.forgottenOrderDescription');

/** Pass `true` if an earlier order may have been placed. */
export const unsentOrderText = (isEarlierUnknown = false) =>
  // `checkout.offline` says that the customer wasn't charged, which may be wrong for the earlier order.
  isEarlierUnknown ? unknownOrderText() : t('checkout.offline');
