import { coreSelect, deriveEachMinute } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { storeTimeHandler } from '../../utils/hours/storeTimeHandler';

export const isHappyHour = deriveEachMinute(
  [coreSelect.user.store, coreSelect.user.activeAutoDiscounts],
  (store, autoDiscounts) => {
    if (!store) return false;
    return isBrandIn(BRAND_IDS.Nobix) ? autoDiscounts.length > 0 : storeTimeHandler.isHappyHour(store);
  },
);
