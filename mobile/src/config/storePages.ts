import { BuildConfig } from './BuildConfig';

/** The app's URLs in the App Store and in Google Play. */
export const APP_STORE_URLS = { ios: BuildConfig.APP_STORE_URL, android: BuildConfig.PLAY_STORE_URL };
