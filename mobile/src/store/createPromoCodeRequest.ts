import { getFormattedUniqueDeviceId, type RootState } from '@corvane/core';
import { deviceInfo } from '@corvane/platform';
import { kountBridge } from '../../libs/fraud-session/kountBridge';
import { isBrandIn } from '../config/brand';
import { ENABLE_PROMO_UI_BRANDS } from '../config/features/offers';
import { select } from './select/select';

/** With this cache key, the promo code field finds and shows the error of an `applyPromoCode` call. */
export const APPLY_PROMO_CODE_OPTIONS = { fixedCacheKey: 'shared-apply-promo' };

export async function createPromoCodeRequest(promocode: string | undefined, getState: () => RootState) {
  const hasPromoUi = isBrandIn(ENABLE_PROMO_UI_BRANDS);
  const deviceId = hasPromoUi ? deviceInfo.uniqueId() : getFormattedUniqueDeviceId(await kountBridge.getSessionId());
  const state = getState();
  return {
    customerTimezone: select.user.storeTimezone(state),
    deviceInfo: { deviceId },
    location: { id: select.user.storeId(state) },
    promocode,
    disablePromoUiBrands: hasPromoUi,
    newOMSMigrationFlagEnabled: select.remoteConfig.newOMSMigrationFlagEnabled(state),
  };
}
