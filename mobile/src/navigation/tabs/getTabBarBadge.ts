import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { TabTarget } from '../../config/navigation/routeParams';
import { filteredDeal } from '../../hooks/deals/filteredDeal';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';
import { countRewards } from '../headers/useGetDealsCount';

function bagCount(state: RootState): number | string {
  if (!select.user.store(state)?.orderAheadAvailable) return 0;
  const count = select.bag.badgeCount(state);
  return count > 9 && !isBrandIn([BRAND_IDS.ZAQ, BRAND_IDS.Mervos]) ? t('navigation.badge.moreThan9') : count;
}

function dealsCount(state: RootState, isInstoreOn: boolean): number {
  const code = select.user.userRewards(state).instoreRedemptionOffer;
  return select.bag.usableOffers(state).filter((offer) => filteredDeal(offer, { code, isInstoreOn })).length;
}

export function getTabBarBadge(tab: TabTarget['tab'], state: RootState, isInstoreRedemptionOn: boolean) {
  switch (tab) {
    case 'REWARDS_STACK':
      return (select.user.isLoggedIn(state) && countRewards(state)) || undefined;
    case 'BAG_STACK':
      return bagCount(state) || undefined;
    case 'DEAL_STACK':
      return dealsCount(state, isInstoreRedemptionOn) || undefined;
    default:
      return undefined;
  }
}
