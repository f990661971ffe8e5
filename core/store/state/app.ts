export type AppSliceState = {
  geolocation: { dontAskForLocation: boolean; isGeolocationPermissionBlocked: boolean };
  /** True while the onboarding is open. */
  showOnboarding: boolean;
  /** Only used on iOS, where it becomes false after the credentials of an earlier installation were removed. */
  isFirstAppStart: boolean;
  /** True after the onboarding was shown or skipped. It is not shown again. */
  isOnboardingShown: boolean;
  isReady: boolean;
  /**
   * True after the notice on the delivery tab was shown. For brands with this notice, a sign-in or sign-out resets it.
   */
  headsUpModalHidden: boolean;
  skipNamesForm: boolean;
};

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
