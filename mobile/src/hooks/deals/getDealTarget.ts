import type { OfferApplicability } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { useAppSelector } from '../../store/hooks';
import type { PageTarget } from '../../store/openPage';
import { select } from '../../store/select/select';
import { type SuggestedStep, toRedeemDealParams } from './suggestedStep';
import { useSuggestedStep } from './useSuggestedStep';

type Deal = { id?: string; applicability?: OfferApplicability; initialStep?: number };

type Setting = { isNobix: boolean; isMigrated: boolean; suggested: SuggestedStep };

/** Returns the page where the customer can add the deal's items to the bag. */
export function getDealTarget(
  { id, applicability, initialStep }: Deal,
  { isNobix, isMigrated, suggested }: Setting,
): PageTarget {
  const { eligibleIds = [], buyCount, isIncludesAll } = applicability ?? {};

  if (isNobix && !(isMigrated && isIncludesAll)) {
    return {
      over: 'REDEEM_DEAL',
      params: { id, isNobixReward: true, isAutosuggest: false, ...toRedeemDealParams(suggested) },
    };
  }
  if (isIncludesAll) return { tab: 'MENU_STACK' };
  const [item, ...others] = eligibleIds;
  if (!item?.menuId || others.length > 0 || buyCount !== 1) {
    return {
      over: 'REDEEM_DEAL',
      params: { id, initialStep, remainingProductsToSelect: suggested.remainingProductsToSelect },
    };
  }
  return { product: item.menuId, params: { offer: id } };
}

/** Unused. @public */
export function useDealNavigationSolver(
  id?: string,
  applicability?: OfferApplicability,
  initialStep?: number,
): PageTarget {
  const isMigrated = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const isNobix = useBrandFlag(BRAND_IDS.Nobix);
  const suggested = useSuggestedStep(id);
  return getDealTarget({ id, applicability, initialStep }, { isNobix, isMigrated, suggested });
}
