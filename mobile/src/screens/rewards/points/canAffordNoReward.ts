/*
 * Tells whether the member's balance is below the price of the cheapest certificate.
 */
import type { RootState } from '@corvane/core';
import { select } from '../../../store/select/select';

/**
 * A balance of 100 against a price of 250 gives true, and a balance of exactly 250 gives false.
 * While no price is known the comparison is with 0, so a balance of 0 or more gives false and the
 * banner stays hidden.
 */
export const canAffordNoReward = (state: RootState) =>
  select.user.pointsBalance(state) < (select.rewardsCatalog.minimalCertificatesPrice(state) ?? 0);
