import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_REWARDS_COUNT } from '../../config/features/offers';
import type { TabTarget } from '../../config/navigation/routeParams';
import { filteredDeal } from '../../hooks/deals/filteredDeal';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';

const ZAQ_AND_MERVOS = [BRAND_IDS.ZAQ, BRAND_IDS.Mervos];

function rewardsCount(state: RootState): number {
  if (!select.user.isLoggedIn(state)) return 0;
  if (isBrandIn(BRANDS_WITH_REWARDS_COUNT)) return select.user.currentRewards(state).length;
  if (!isBrandIn(ZAQ_AND_MERVOS)) return select.bag.usableOffers(state).length;

  const balance = select.user.pointsBalance(state);
  const certificates = select.rewardsCatalog.availableCertificates(state);
  return certificates.filter(({ points }) => points !== undefined && points <= balance).length;
}

function bagCount(state: RootState): number | string {
  if (!select.user.store(state)?.orderAheadAvailable) return 0;
  const count = select.bag.badgeCount(state);
  return count > 9 && !isBrandIn(ZAQ_AND_MERVOS) ? t('navigation.badge.moreThan9') : count;
}

function dealsCount(state: RootState, isInstoreOn: boolean): number {
  const code = select.user.userRewards(state).instoreRedemptionOffer;
  return select.bag.usableOffers(state).filter((offer) => filteredDeal(offer, { code, isInstoreOn })).length;
}

/** Absent when the tab has nothing to count. */
export function getTabBarBadge(tab: TabTarget['tab'], state: RootState, isInstoreRedemptionOn: boolean) {
  switch (tab) {
    case 'REWARDS_STACK':
      return rewardsCount(state) || undefined;
    case 'BAG_STACK':
      return bagCount(state) || undefined;
    case 'DEAL_STACK':
      return dealsCount(state, isInstoreRedemptionOn) || undefined;
    default:
      return undefined;
  }
}
