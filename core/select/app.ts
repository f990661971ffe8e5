import type { RootState } from '../store/RootState';

const NOT_ASKED_YET = { dontAskForLocation: false, isGeolocationPermissionBlocked: false };

export const dataSelector = (state: RootState) => state.app;

/**
 * If `dontAskForLocation` is true, the list of restaurants doesn't open the prompt that asks for the customer's
 * location.
 */
export const dontAskForLocationStatus = (state: RootState) => dataSelector(state).geolocation ?? NOT_ASKED_YET;
export const showOnboarding = (state: RootState) => dataSelector(state).showOnboarding ?? false;
/** If true, the onboarding isn't shown any more. */
export const isOnboardingShown = (state: RootState) => dataSelector(state).isOnboardingShown ?? false;
/** Not used in the app. Don't delete this selector, because it belongs to the public API (`coreSelect`). */
export const isReady = (state: RootState) => dataSelector(state).isReady ?? false;
/**
 * True from the first launch until the app has deleted an earlier installation's credentials from the iOS keychain.
 * Only used on iOS.
 */
export const isFirstAppLaunch = (state: RootState) => dataSelector(state).isFirstAppStart ?? false;
/**
 * True until the customer has seen the notice that delivery may cost a fee. After a sign-in or sign-out, the value is
 * true again.
 */
export const isShowHeadsUpModal = (state: RootState) => !dataSelector(state).headsUpModalHidden;
/** Not used in the app. Don't delete this selector, because it belongs to the public API (`coreSelect`). */
export const isNamesFormSkipped = (state: RootState) => dataSelector(state).skipNamesForm;
