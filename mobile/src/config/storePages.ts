import { BuildConfig } from './BuildConfig';

export const APP_STORE_URLS = { ios: BuildConfig.APP_STORE_URL, android: BuildConfig.PLAY_STORE_URL };
