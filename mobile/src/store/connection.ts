import { os } from '@corvane/platform';
import { BuildConfig } from '../config/BuildConfig';
import { BRAND_IDS } from '../config/brandIds';

/** Tells the back end which Nobix app sends a request. Other brands use `BuildConfig.SELLING_CHANNEL`. */
export enum CHANNEL_ID {
  MOBILE_ANDROID = 'MOBILE_ANDROID',
  MOBILE_IOS = 'MOBILE_IOS',
}

/** The sign-in connections at Auth0, the identity provider. */
export const connectionMap = {
  [BRAND_IDS.Mervos]: 'firebase-auth',
  [BRAND_IDS.ZAQ]: 'firebase-auth',
  [BRAND_IDS.Nobix]: 'dapi-connection',
};

/** The key for the back end's API. What "EXP" stands for isn't known. */
export const EXP_API_KEY = os === 'ios' ? BuildConfig.IOS_EXP_API_KEY : BuildConfig.ANDROID_EXP_API_KEY;

/** For the back end's page with the card form, which the app shows in a web view. */
export const WEB_VIEW_HEADERS = { 'corv-api-key': EXP_API_KEY };
