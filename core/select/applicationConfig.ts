import type { RootState } from '../store/RootState';

export const getConfig = (state: RootState) => state.applicationConfig;
export const configSelector = (state: RootState) => getConfig(state).config;
export const loadedAt = (state: RootState) => getConfig(state).loadedAt;

/** Teachers get extra benefits at Nobix. */
export const isTeacherVerificationEnabled = (state: RootState) =>
  configSelector(state).shouldShowTeacherVerification ?? false;
export const isBadgeEnabled = (state: RootState) => configSelector(state).enableBadges ?? true;
/** Only `ZAQ` uses this setting. */
export const isNoTipOptionAllowed = (state: RootState) => configSelector(state).noTipOptionAllowed ?? false;
/** If false, the app ignores all deep links, not only those of Branch. Product pages then have no share button. */
export const isBranchIOEnabled = (state: RootState) => configSelector(state).enableBranchIO ?? true;
/** Only `Mervos` uses this setting. For the selected restaurant, use `user.isDeliveryEnabled`. */
export const isDeliveryEnabled = (state: RootState) => configSelector(state).enableStoreFrontDelivery ?? true;
/** If true, customers can choose how to pick up the order, such as at the drive-through. */
export const enablePickupOptions = (state: RootState) => configSelector(state).enablePickupOptions ?? true;
/** The customers who can't enter promo codes at ZAQ, such as "Guest Users". The value "no" excludes nobody. */
export const disablePromoRole = (state: RootState) => configSelector(state).disablePromoCode ?? 'no';
/** If true, the bag hides the section about deals and promo codes. Applied discounts still count. */
export const disablePromocodeMessage = (state: RootState) => configSelector(state).disablePromocodeMessage ?? false;

export const disableJoinNowBanner = (state: RootState) =>
  ['Mobile', 'Both'].includes(configSelector(state).disableJoinNowBanner ?? '');
