import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_REWARDS_COUNT } from '../../config/features/offers';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { select } from '../../store/select/select';

/** For brands outside `BRANDS_WITH_REWARDS_COUNT`, counts the usable offers. */
export const countRewards = (state: RootState): number =>
  isBrandIn(BRANDS_WITH_REWARDS_COUNT)
    ? select.user.currentRewards(state).length
    : select.bag.usableOffers(state).length;

/** Returns `undefined` instead of 0, so that no badge is shown. */
export const useGetDealsCount = (): number | undefined => useTimeDependentSelector(countRewards) || undefined;
