export type AppSliceState = {
  geolocation: { dontAskForLocation: boolean; isGeolocationPermissionBlocked: boolean };
  showOnboarding: boolean;
  isFirstAppStart: boolean;
  isOnboardingShown: boolean;
  isReady: boolean;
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
