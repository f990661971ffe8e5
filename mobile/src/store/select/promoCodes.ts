/*
 * Decides from the brand, the login and the remote settings whether the customer can enter promo
 * codes.
 */
import { coreSelect, type RootState } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { PROMO_CODE_ROLE } from '../../config/constants/promoCodes';
import { ENABLE_PROMO_UI_BRANDS } from '../../config/features/offers';

const { applicationConfig, remoteConfig, user } = coreSelect;

/** Doesn't check whether the brand has a field for promo codes (`BRANDS_WITH_PROMOCODE`). */
export function canEnterPromoCodes(state: RootState): boolean {
  const isLoggedIn = user.isLoggedIn(state);
  // For these brands, the login alone decides, and the settings below have no effect.
  if (!isBrandIn(ENABLE_PROMO_UI_BRANDS)) return isLoggedIn;
  const hiddenFrom = applicationConfig.disablePromoRole(state);
  const ownRole = isLoggedIn ? PROMO_CODE_ROLE.AUTHENTICATED_USERS : PROMO_CODE_ROLE.GUEST_USERS;
  // A role that is hidden from guests leaves logged-in customers unaffected, and vice versa.
  return remoteConfig.showPromocode(state) && hiddenFrom !== ownRole && hiddenFrom !== PROMO_CODE_ROLE.ALL_USERS;
}
