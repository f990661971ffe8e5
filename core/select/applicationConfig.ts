import type { RootState } from '../store/RootState';

/** The whole slice `applicationConfig`. */
export const getConfig = (state: RootState) => state.applicationConfig;
/** The app's settings, as the back end sends them. */
export const configSelector = (state: RootState) => getConfig(state).config;
export const loadedAt = (state: RootState) => getConfig(state).loadedAt;

export const isTeacherVerificationEnabled = (state: RootState) =>
  configSelector(state).shouldShowTeacherVerification ?? false;
export const isBadgeEnabled = (state: RootState) => configSelector(state).enableBadges ?? true;
export const isNoTipOptionAllowed = (state: RootState) => configSelector(state).noTipOptionAllowed ?? false;
export const isBranchIOEnabled = (state: RootState) => configSelector(state).enableBranchIO ?? true;
/** True if the app offers delivery at all. For the selected restaurant, use the selector `user.isDeliveryEnabled`. */
export const isDeliveryEnabled = (state: RootState) => configSelector(state).enableStoreFrontDelivery ?? true;
export const enablePickupOptions = (state: RootState) => configSelector(state).enablePickupOptions ?? true;
/** The customers who may not enter promo codes, such as "Guest Users". "no" means that all customers may. */
export const disablePromoRole = (state: RootState) => configSelector(state).disablePromoCode ?? 'no';
/** True if the bag hides its section for deals. */
export const disablePromocodeMessage = (state: RootState) => configSelector(state).disablePromocodeMessage ?? false;

/** True if the back end has switched off the "join now" banner for the apps: its setting is "Mobile" or "Both". */
export const disableJoinNowBanner = (state: RootState) =>
  ['Mobile', 'Both'].includes(configSelector(state).disableJoinNowBanner ?? '');
