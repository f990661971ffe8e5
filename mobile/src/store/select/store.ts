import { coreSelect, derive, deriveEachMinute, memoizeByArguments, type SodiumWarning } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { isStoreOpen } from '../../utils/hours/isStoreOpen';

const { byId, sodiumWarningData, allSodiumWarningItems } = coreSelect.store;

/**
 * True if the store with this id is open now. False if `storeData.storeList` doesn't contain the store. Unused in the
 * app, but kept as a public part of `select.store`. @public
 */
export const isOpen = memoizeByArguments((storeId?: string) => deriveEachMinute([byId(storeId)], isStoreOpen));

/** The warning about salty dishes that applies in the selected restaurant's area, with its text and icon. */
export const sodiumWarningDataByArea = derive(
  [sodiumWarningData, allSodiumWarningItems, coreSelect.user.store],
  (zaqWarning, { items, area: areaAtLoad }, store): SodiumWarning => {
    // At ZAQ, the app loads the warning again whenever a restaurant is chosen. So `zaqWarning` already fits the
    // restaurant's area.
    if (isBrandIn(BRAND_IDS.ZAQ)) return zaqWarning;
    // If a restaurant is selected, show the warning for its area. `areaAtLoad` may belong to a restaurant that was
    // selected earlier.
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
