import type { HomeMainBanner, SignUpBanner } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import { NO_FIELDS } from './derive';

/** An object with a selector for the text of the promotion banner. No screen shows this text at present. */
export const promotionBanner = { text: (state: RootState) => state.promotionBanner.text };

/**
 * Selectors for the main banner on the home page. `data` is the whole slice, and `getHomeMainBanner` only the banner.
 */
export const homeMainBanner = {
  data: (state: RootState) => state.homeMainBanner,
  getHomeMainBanner: (state: RootState): HomeMainBanner => state.homeMainBanner.homeMainBanner ?? NO_FIELDS,
};

/**
 * Selectors for the banner that invites a guest to create an account. `data` is the whole slice, and `getSignUpBanner`
 * only the banner.
 */
export const signUpBanner = {
  data: (state: RootState) => state.signUpBanner,
  getSignUpBanner: (state: RootState): SignUpBanner => state.signUpBanner.signUpBanner ?? NO_FIELDS,
};

/** Selectors for the banner with a message for all customers. The message comes from the content system (CMS). */
export const globalAlertBanner = {
  globalAlertBannerState: (state: RootState) => state.globalAlertBanner,
  showGlobalAlertBanner: (state: RootState) => state.globalAlertBanner.showGlobalAlertBanner,
  globalAlertBannerText: (state: RootState) => state.globalAlertBanner.text,
  globalAlertBannerIsDismissible: (state: RootState) => state.globalAlertBanner.isDismissible,
  globalAlertBannerBackgroundColor: (state: RootState) => state.globalAlertBanner.backgroundColor,
  isShownOnCheckout: (state: RootState) => state.globalAlertBanner.showOnCheckout,
  globalAlertBannerTextColor: (state: RootState) => state.globalAlertBanner.textColor,
};

/**
 * Selectors for an alert about the promo code, which the bag shows when it opens. The alert is a modal, although the
 * name says banner.
 */
export const headerAlertBanner = {
  headerAlertBannerState: (state: RootState) => state.headerAlertBanner,
  reason: (state: RootState) => state.headerAlertBanner.reason,
};

/** Selectors for the banner that suggests an update of the app. */
export const appUpdateBanner = {
  appUpdateBannerState: (state: RootState) => state.appUpdateBanner,
  isUpdateBannerDismissed: (state: RootState) => state.appUpdateBanner.isUpdateBannerDismissed,
};
