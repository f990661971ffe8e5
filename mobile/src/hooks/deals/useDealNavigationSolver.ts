import type { OfferApplicability } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import type { RouteName } from '../../config/navigation/routeParams';
import { EAppTabsRoutes, EMenuTabScreens, EModalScreens } from '../../config/navigation/routes';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useSuggestedStep } from './useSuggestedStep';

export type DealRoute = { name: RouteName; params: object };

/** Where a tap on the deal leads. */
export function useDealNavigationSolver(
  id?: string,
  applicability?: OfferApplicability,
  initialStep?: number,
): DealRoute {
  const { eligibleIds = [], buyCount, isIncludesAll } = applicability ?? {};
  const product = useAppSelector(select.product.byId(eligibleIds[0]?.menuId));
  const isMigrated = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const isNobix = useBrandFlag(BRAND_IDS.Nobix);
  const { step, isOneSuggestedScreen, buyIdsToSelect, getIdsToSelect, remainingProductsToSelect } =
    useSuggestedStep(id);

  if (isNobix && !(isMigrated && isIncludesAll)) {
    return {
      name: EModalScreens.REDEEM_DEAL,
      params: {
        id,
        isNobixReward: true,
        isAutosuggest: false,
        step,
        initialStep: step,
        isOneSuggestedScreen,
        buyIdsToSelect,
        getIdsToSelect,
        remainingProductsToSelect,
      },
    };
  }
  if (isIncludesAll) return { name: EAppTabsRoutes.MENU_STACK, params: { screen: EMenuTabScreens.MENU } };
  if (eligibleIds.length !== 1 || buyCount !== 1) {
    return { name: EModalScreens.REDEEM_DEAL, params: { id, initialStep, remainingProductsToSelect } };
  }
  const { COMBO_PRODUCT_DETAILS, SINGLE_PRODUCT_DETAILS } = EMenuTabScreens;
  const name = product.childProducts?.length ? COMBO_PRODUCT_DETAILS : SINGLE_PRODUCT_DETAILS;
  return { name, params: { id: product.id, offer: id } };
}
