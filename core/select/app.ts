import type { RootState } from '../store/RootState';

const NOT_ASKED_YET = { dontAskForLocation: false, isGeolocationPermissionBlocked: false };

/** The whole slice `app`. */
export const dataSelector = (state: RootState) => state.app;

/** Whether the location prompt was already shown, and whether the customer then refused the permission. */
export const dontAskForLocationStatus = (state: RootState) => dataSelector(state).geolocation ?? NOT_ASKED_YET;
/** True while the onboarding is open. */
export const showOnboarding = (state: RootState) => dataSelector(state).showOnboarding ?? false;
/** True after the onboarding was shown or skipped. It is not shown again. */
export const isOnboardingShown = (state: RootState) => dataSelector(state).isOnboardingShown ?? false;
/** Not used at present: no code sets or reads it. */
export const isReady = (state: RootState) => dataSelector(state).isReady ?? false;
/** True until the first start of the app on this device is complete. */
export const isFirstAppLaunch = (state: RootState) => dataSelector(state).isFirstAppStart ?? false;
/** True until the notice on the delivery tab was shown. */
export const isShowHeadsUpModal = (state: RootState) => !dataSelector(state).headsUpModalHidden;
export const isNamesFormSkipped = (state: RootState) => dataSelector(state).skipNamesForm;
