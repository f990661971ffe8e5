import { coreSelect, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ORDER_DETAILS_TIPS_ENABLED } from '../../config/features/orders';
import { getTipError, withNoTip } from '../../utils/payment/tips';
import { isDelivery } from './user';

const { applicationConfig, checkout, remoteConfig, tally, user } = coreSelect;

const offersNoTip = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) &&
  applicationConfig.isNoTipOptionAllowed(state) &&
  remoteConfig.showNoTip(state) &&
  !isDelivery(state);

/** `undefined` if the customer can't add a tip to this order. */
export const tipOptions = derive([tally.tips, offersNoTip, user.isTippingEnabled], (tips, hasNoTip, isCharged) => {
  if (!isCharged || !isBrandIn(ORDER_DETAILS_TIPS_ENABLED)) return undefined;
  return tips && hasNoTip ? withNoTip(tips) : tips;
});

export const tipErrorMessage = (state: RootState) =>
  tipOptions(state) &&
  getTipError(checkout.selectedTip(state)?.amount ?? 0, tally.tallyOriginal(state), isDelivery(state));
