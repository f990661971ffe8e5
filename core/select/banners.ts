import type { HomeMainBanner, SignUpBanner } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import { NO_FIELDS } from './derive';

/** Unused, because no screen shows this text. */
export const promotionBanner = { text: (state: RootState) => state.promotionBanner.text };

export const homeMainBanner = {
  data: (state: RootState) => state.homeMainBanner,
  getHomeMainBanner: (state: RootState): HomeMainBanner => state.homeMainBanner.homeMainBanner ?? NO_FIELDS,
};

/** The banner that invites a guest to create an account. */
export const signUpBanner = {
  data: (state: RootState) => state.signUpBanner,
  getSignUpBanner: (state: RootState): SignUpBanner => state.signUpBanner.signUpBanner ?? NO_FIELDS,
};

/** The banner with a message for all customers. */
export const globalAlertBanner = {
  globalAlertBannerState: (state: RootState) => state.globalAlertBanner,
  showGlobalAlertBanner: (state: RootState) => state.globalAlertBanner.showGlobalAlertBanner,
  globalAlertBannerText: (state: RootState) => state.globalAlertBanner.text,
  globalAlertBannerIsDismissible: (state: RootState) => state.globalAlertBanner.isDismissible,
  globalAlertBannerBackgroundColor: (state: RootState) => state.globalAlertBanner.backgroundColor,
  isShownOnCheckout: (state: RootState) => state.globalAlertBanner.showOnCheckout,
  globalAlertBannerTextColor: (state: RootState) => state.globalAlertBanner.textColor,
};

/** Despite the name, a modal with an alert about the promo code, which the bag shows when it opens. */
export const headerAlertBanner = {
  headerAlertBannerState: (state: RootState) => state.headerAlertBanner,
  reason: (state: RootState) => state.headerAlertBanner.reason,
};

export const appUpdateBanner = {
  appUpdateBannerState: (state: RootState) => state.appUpdateBanner,
  isUpdateBannerDismissed: (state: RootState) => state.appUpdateBanner.isUpdateBannerDismissed,
};
