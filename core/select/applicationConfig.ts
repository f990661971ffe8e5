import type { RootState } from '../store/RootState';

export const getConfig = (state: RootState) => state.applicationConfig;
/** The app's settings, as the back end sends them. */
export const configSelector = (state: RootState) => getConfig(state).config;
/** When the app has last loaded its settings. `undefined` before the first time. */
export const loadedAt = (state: RootState) => getConfig(state).loadedAt;

/** True if teachers can prove their profession in the app. */
export const isTeacherVerificationEnabled = (state: RootState) =>
  configSelector(state).shouldShowTeacherVerification ?? false;
/** True if the menu may show badges on products and categories. */
export const isBadgeEnabled = (state: RootState) => configSelector(state).enableBadges ?? true;
/** True if "no tip" may be one of the tips that the customer can choose from. */
export const isNoTipOptionAllowed = (state: RootState) => configSelector(state).noTipOptionAllowed ?? false;
/** True if the app may use Branch.io, the service for deep links. */
export const isBranchIOEnabled = (state: RootState) => configSelector(state).enableBranchIO ?? true;
/** True if the app offers delivery at all. For the selected restaurant, use the selector `user.isDeliveryEnabled`. */
export const isDeliveryEnabled = (state: RootState) => configSelector(state).enableStoreFrontDelivery ?? true;
/** True if the customer may choose how to pick up the order. */
export const enablePickupOptions = (state: RootState) => configSelector(state).enablePickupOptions ?? true;
/**
 * The group of customers who can't enter promo codes, such as "Guest Users". The value "no" means that everybody can.
 */
export const disablePromoRole = (state: RootState) => configSelector(state).disablePromoCode ?? 'no';
/** True if the bag must hide the whole section for deals and applied promo codes (`BagDealsSection`). */
export const disablePromocodeMessage = (state: RootState) => configSelector(state).disablePromocodeMessage ?? false;

/** True if the app must hide the "join now" banner. The setting "Both" includes "Mobile", which means the app. */
export const disableJoinNowBanner = (state: RootState) =>
  ['Mobile', 'Both'].includes(configSelector(state).disableJoinNowBanner ?? '');
