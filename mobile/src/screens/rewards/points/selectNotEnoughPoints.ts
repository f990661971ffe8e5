import type { RootState } from '@corvane/core';
import { select } from '../../../store/select/select';

/** Whether even the cheapest certificate costs more than the member has. */
export const selectNotEnoughPoints = (state: RootState) =>
  select.user.pointsBalance(state) < (select.rewardsCatalog.minimalCertificatesPrice(state) ?? 0);
