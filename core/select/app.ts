import type { RootState } from '../store/RootState';

const NOT_ASKED_YET = { dontAskForLocation: false, isGeolocationPermissionBlocked: false };

export const dataSelector = (state: RootState) => state.app;

/** Two flags, not a boolean: don't open the location prompt again, and the phone's settings block the location. */
export const dontAskForLocationStatus = (state: RootState) => dataSelector(state).geolocation ?? NOT_ASKED_YET;
/** True while the onboarding is open. After that, only `isOnboardingShown` is true. */
export const showOnboarding = (state: RootState) => dataSelector(state).showOnboarding ?? false;
export const isOnboardingShown = (state: RootState) => dataSelector(state).isOnboardingShown ?? false;
/** Unused. Always false, because nothing sets this flag. */
export const isReady = (state: RootState) => dataSelector(state).isReady ?? false;
/** On iOS, true until an earlier installation's credentials are deleted. On Android, always true. */
export const isFirstAppLaunch = (state: RootState) => dataSelector(state).isFirstAppStart ?? false;
/** True until the customer has seen the notice about delivery fees. A sign-in or sign-out resets this. */
export const isShowHeadsUpModal = (state: RootState) => !dataSelector(state).headsUpModalHidden;
/** Unused. */
export const isNamesFormSkipped = (state: RootState) => dataSelector(state).skipNamesForm;
