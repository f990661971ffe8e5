import { coreSelect, derive, deriveEachMinute, memoizeByArguments, type SodiumWarning } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { isStoreOpen } from '../../utils/hours/isStoreOpen';

const { byId, sodiumWarningData, allSodiumWarningItems } = coreSelect.store;

/** True if the store with this id is open now. Not used at present. @public */
export const isOpen = memoizeByArguments((storeId?: string) => deriveEachMinute([byId(storeId)], isStoreOpen));

/** The sodium warning to show. Its text and icon can depend on the restaurant's area. */
export const sodiumWarningDataByArea = derive(
  [sodiumWarningData, allSodiumWarningItems],
  (general, { items, area }): SodiumWarning => {
    if (isBrandIn(BRAND_IDS.ZAQ)) return general;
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
