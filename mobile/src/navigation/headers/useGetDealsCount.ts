import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_REWARDS_COUNT } from '../../config/features/offers';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const { user, rewardsCatalog } = select;

const offerCount = (state: RootState) => select.bag.usableOffers(state).length;

function dealCount(state: RootState): number {
  if (isBrandIn(BRAND_IDS.Mervos)) return offerCount(state);
  if (isBrandIn(BRANDS_WITH_REWARDS_COUNT)) return user.currentRewards(state).length;
  if (!isBrandIn(BRAND_IDS.ZAQ)) return offerCount(state);

  const balance = user.pointsBalance(state);
  return rewardsCatalog.availableCertificates(state).filter(({ points = Infinity }) => points <= balance).length;
}

/** How many deals wait for the customer; nothing in place of 0. */
export const useGetDealsCount = (): number | undefined => useAppSelector(dealCount) || undefined;
