import type { RootState } from '../store/RootState';

const NOT_ASKED_YET = { dontAskForLocation: false, isGeolocationPermissionBlocked: false };

export const dataSelector = (state: RootState) => state.app;

/** Whether the app must not ask for the location any more, and whether the phone blocks this permission. */
export const dontAskForLocationStatus = (state: RootState) => dataSelector(state).geolocation ?? NOT_ASKED_YET;
/** True while the onboarding is open. */
export const showOnboarding = (state: RootState) => dataSelector(state).showOnboarding ?? false;
/** True after the onboarding was shown or skipped. It is not shown again. */
export const isOnboardingShown = (state: RootState) => dataSelector(state).isOnboardingShown ?? false;
export const isReady = (state: RootState) => dataSelector(state).isReady ?? false;
export const isFirstAppLaunch = (state: RootState) => dataSelector(state).isFirstAppStart ?? false;
export const isShowHeadsUpModal = (state: RootState) => !dataSelector(state).headsUpModalHidden;
export const isNamesFormSkipped = (state: RootState) => dataSelector(state).skipNamesForm;
