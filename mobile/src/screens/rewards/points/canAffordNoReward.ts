import type { RootState } from '@corvane/core';
import { select } from '../../../store/select/select';

/** True if even the catalog's cheapest reward costs more points than the member has. */
export const canAffordNoReward = (state: RootState) =>
  select.user.pointsBalance(state) < (select.rewardsCatalog.minimalCertificatesPrice(state) ?? 0);
