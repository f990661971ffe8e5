import type { OfferApplicability } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { useAppSelector } from '../../store/hooks';
import type { Target } from '../../store/openPage';
import { select } from '../../store/select/select';
import { openingAt } from './suggestedStep';
import { useSuggestedStep } from './useSuggestedStep';

/** Where a tap on the deal leads. */
export function useDealNavigationSolver(id?: string, applicability?: OfferApplicability, initialStep?: number): Target {
  const { eligibleIds = [], buyCount, isIncludesAll } = applicability ?? {};
  const isMigrated = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const isNobix = useBrandFlag(BRAND_IDS.Nobix);
  const suggested = useSuggestedStep(id);

  if (isNobix && !(isMigrated && isIncludesAll)) {
    return { over: 'REDEEM_DEAL', params: { id, isNobixReward: true, isAutosuggest: false, ...openingAt(suggested) } };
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
