import type { RootState } from '../store/RootState';

/** The whole `applicationConfig` slice. To get only the settings from the back end, use `configSelector`. */
export const getConfig = (state: RootState) => state.applicationConfig;
/** The app's settings from the back end. */
export const configSelector = (state: RootState) => getConfig(state).config;
/** When the app last loaded its settings. `undefined` if they aren't loaded. */
export const loadedAt = (state: RootState) => getConfig(state).loadedAt;

/** True if customers of Nobix can prove that they are teachers, to get extra benefits. */
export const isTeacherVerificationEnabled = (state: RootState) =>
  configSelector(state).shouldShowTeacherVerification ?? false;
/** True if the app may show the badges that the menu defines for products and categories. */
export const isBadgeEnabled = (state: RootState) => configSelector(state).enableBadges ?? true;
/** If false, the app doesn't offer the choice "no tip" in checkout. Only `ZAQ` uses this setting. */
export const isNoTipOptionAllowed = (state: RootState) => configSelector(state).noTipOptionAllowed ?? false;
/**
 * If false, the app ignores all deep links, not only those of the service Branch.io. Product pages then have no share
 * button, and tracking by Branch.io is off.
 */
export const isBranchIOEnabled = (state: RootState) => configSelector(state).enableBranchIO ?? true;
/**
 * If false, Mervos hides its delivery buttons. Other brands ignore this value. To check the selected restaurant, use
 * `user.isDeliveryEnabled`.
 */
export const isDeliveryEnabled = (state: RootState) => configSelector(state).enableStoreFrontDelivery ?? true;
/** True if the configuration lets customers choose how to pick up the order, such as at the drive-through. */
export const enablePickupOptions = (state: RootState) => configSelector(state).enablePickupOptions ?? true;
/**
 * The role (group of customers) that can't enter promo codes at ZAQ, such as "Guest Users". The value "no" excludes
 * nobody.
 */
export const disablePromoRole = (state: RootState) => configSelector(state).disablePromoCode ?? 'no';
/**
 * If true, `BagList` hides the section about deals and promo codes (`BagDealsSection`). Applied discounts still count.
 */
export const disablePromocodeMessage = (state: RootState) => configSelector(state).disablePromocodeMessage ?? false;

/** True if the back end has switched off the app's "join now" banner. */
export const disableJoinNowBanner = (state: RootState) =>
  ['Mobile', 'Both'].includes(configSelector(state).disableJoinNowBanner ?? '');
