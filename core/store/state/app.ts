export type AppSliceState = {
  geolocation: { dontAskForLocation: boolean; isGeolocationPermissionBlocked: boolean };
  showOnboarding: boolean;
  /** iOS only: true until an earlier installation's credentials are deleted from the keychain. */
  isFirstAppStart: boolean;
  /** Also true if the onboarding was skipped. */
  isOnboardingShown: boolean;
  isReady: boolean;
  /** True if the customer has seen the notice about delivery fees. A sign-in or sign-out resets this. */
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
