import { BuildConfig } from './BuildConfig';

/** Where each kind of phone gets the app. */
export const STORE_PAGES = { ios: BuildConfig.APP_STORE_URL, android: BuildConfig.PLAY_STORE_URL };
