import { coreSelect, derive, deriveEachMinute, memoizeByArguments, type SodiumWarning } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { isStoreOpen } from '../../utils/hours/isStoreOpen';

const { byId, sodiumWarningData, allSodiumWarningItems } = coreSelect.store;

/** Unused. @public */
export const isOpen = memoizeByArguments((storeId?: string) => deriveEachMinute([byId(storeId)], isStoreOpen));

export const sodiumWarningDataByArea = derive(
  [sodiumWarningData, allSodiumWarningItems, coreSelect.user.store],
  (zaqWarning, { items, area: areaAtLoad }, store): SodiumWarning => {
    // At ZAQ, the app loads the warning again whenever a restaurant is chosen, so `zaqWarning` is for this restaurant.
    if (isBrandIn(BRAND_IDS.ZAQ)) return zaqWarning;
    // `areaAtLoad` may belong to a restaurant that was selected earlier.
    const area = store ? store.legalSodiumWarning?.area : areaAtLoad;
    const warning = items?.find(({ type }) => type === area);
    return {
      icon: warning?.iconName,
      message: warning?.messageText?.replace(':', ''),
      richText: warning?.richText,
      iconUrl: warning?.iconUrl,
      area: warning?.type,
    };
  },
);
