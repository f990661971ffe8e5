/** The state of the slice `app`, for example whether the app shows the onboarding. */
export type AppSliceState = {
  geolocation: { dontAskForLocation: boolean; isGeolocationPermissionBlocked: boolean };
  showOnboarding: boolean;
  /**
   * Only used on iOS: true until the app has removed the credentials that an earlier installation has left in the
   * keychain.
   */
  isFirstAppStart: boolean;
  /** True after the onboarding was shown or skipped. It is not shown again. */
  isOnboardingShown: boolean;
  isReady: boolean;
  /**
   * True if the customer has seen the notice that delivery may cost a fee. After a sign-in or sign-out, the delivery
   * tab shows it again.
   */
  headsUpModalHidden: boolean;
  skipNamesForm: boolean;
};

/** The initial state of the slice `app`, not of the whole store. */
export const appInitialState: AppSliceState = {
  geolocation: { dontAskForLocation: false, isGeolocationPermissionBlocked: false },
  showOnboarding: false,
  isFirstAppStart: true,
  isOnboardingShown: false,
  isReady: false,
  headsUpModalHidden: false,
  skipNamesForm: false,
};

export const appUpdateBannerInitialState = { isUpdateBannerDismissed: false };
