import type { RootState } from '@corvane/core';
import { select } from '../../../store/select/select';

/** True if the member has fewer points than the cheapest reward costs. */
export const canAffordNoReward = (state: RootState) =>
  select.user.pointsBalance(state) < (select.rewardsCatalog.minimalCertificatesPrice(state) ?? 0);
