import type { RootState } from '../store/RootState';

const NOT_ASKED_YET = { dontAskForLocation: false, isGeolocationPermissionBlocked: false };

/** The whole slice `app`. */
export const dataSelector = (state: RootState) => state.app;

/**
 * How the customer has answered the prompt to share their location. If `dontAskForLocation` is true, the list of
 * restaurants doesn't open this prompt again.
 */
export const dontAskForLocationStatus = (state: RootState) => dataSelector(state).geolocation ?? NOT_ASKED_YET;
/** True while the onboarding is open. */
export const showOnboarding = (state: RootState) => dataSelector(state).showOnboarding ?? false;
/** True after the onboarding was shown or skipped. It is not shown again. */
export const isOnboardingShown = (state: RootState) => dataSelector(state).isOnboardingShown ?? false;
/** The app neither sets nor reads this flag. */
export const isReady = (state: RootState) => dataSelector(state).isReady ?? false;
/** Only used on iOS: true until the app has removed the credentials of an earlier installation. */
export const isFirstAppLaunch = (state: RootState) => dataSelector(state).isFirstAppStart ?? false;
/**
 * True if the delivery tab must still show its notice. For brands with this notice, a sign-in or sign-out resets it.
 */
export const isShowHeadsUpModal = (state: RootState) => !dataSelector(state).headsUpModalHidden;
/** The app neither sets nor reads this flag. */
export const isNamesFormSkipped = (state: RootState) => dataSelector(state).skipNamesForm;
