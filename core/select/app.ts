import type { RootState } from '../store/RootState';

const NOT_ASKED_YET = { dontAskForLocation: false, isGeolocationPermissionBlocked: false };

/** The whole `app` slice. It contains, for example, whether the onboarding was already shown. */
export const dataSelector = (state: RootState) => state.app;

/**
 * Not a boolean, but an object with two flags about the location prompt. If `dontAskForLocation` is true, the
 * restaurant list doesn't open this prompt again. If `isGeolocationPermissionBlocked` is true, the app offers to open
 * the phone's settings, where the customer can allow the location.
 */
export const dontAskForLocationStatus = (state: RootState) => dataSelector(state).geolocation ?? NOT_ASKED_YET;
/**
 * True while the onboarding for new customers is open. To check whether the onboarding was already shown, use
 * `isOnboardingShown`.
 */
export const showOnboarding = (state: RootState) => dataSelector(state).showOnboarding ?? false;
/** True if the onboarding was already shown or skipped, and must not appear again. */
export const isOnboardingShown = (state: RootState) => dataSelector(state).isOnboardingShown ?? false;
/**
 * Not a sign that the app is ready: nothing sets this flag, so it is always false. Keep the selector, because it
 * belongs to the public API (`coreSelect`).
 */
export const isReady = (state: RootState) => dataSelector(state).isReady ?? false;
/**
 * True until the app has removed the credentials that an earlier installation has left in the iOS keychain. On Android,
 * always true, not only at the first launch.
 */
export const isFirstAppLaunch = (state: RootState) => dataSelector(state).isFirstAppStart ?? false;
/**
 * True until the customer has seen the notice that delivery may cost a fee. After a sign-in or sign-out, the value is
 * true again.
 */
export const isShowHeadsUpModal = (state: RootState) => !dataSelector(state).headsUpModalHidden;
/**
 * True if the form for the customer's name is skipped. Unused in the app, but a part of the public API (`coreSelect`).
 */
export const isNamesFormSkipped = (state: RootState) => dataSelector(state).skipNamesForm;
