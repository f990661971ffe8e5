import { BuildConfig } from './BuildConfig';

/** The app's page in each platform's app store. */
export const STORE_PAGES = { ios: BuildConfig.APP_STORE_URL, android: BuildConfig.PLAY_STORE_URL };
