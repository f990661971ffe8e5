import type { OfferApplicability } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { useAppSelector } from '../../store/hooks';
import type { Target } from '../../store/openPage';
import { select } from '../../store/select/select';
import { openingAt, type SuggestedStep } from './suggestedStep';
import { useSuggestedStep } from './useSuggestedStep';

type Deal = { id?: string; applicability?: OfferApplicability; initialStep?: number };

type Setting = { isNobix: boolean; isMigrated: boolean; suggested: SuggestedStep };

/** Where a tap on the deal leads. */
export function dealTarget(
  { id, applicability, initialStep }: Deal,
  { isNobix, isMigrated, suggested }: Setting,
): Target {
  const { eligibleIds = [], buyCount, isIncludesAll } = applicability ?? {};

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

/** The same, kept up to date with the bag. @public */
export function useDealNavigationSolver(id?: string, applicability?: OfferApplicability, initialStep?: number): Target {
  const isMigrated = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const isNobix = useBrandFlag(BRAND_IDS.Nobix);
  const suggested = useSuggestedStep(id);
  return dealTarget({ id, applicability, initialStep }, { isNobix, isMigrated, suggested });
}
