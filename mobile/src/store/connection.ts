import { os } from '@corvane/platform';
import { BuildConfig } from '../config/BuildConfig';
import { BRAND_IDS } from '../config/brandIds';

/** The ids that tell the back end which Nobix app sends a request. Other brands use `BuildConfig.SELLING_CHANNEL`. */
export enum CHANNEL_ID {
  MOBILE_ANDROID = 'MOBILE_ANDROID',
  MOBILE_IOS = 'MOBILE_IOS',
}

/** The name of the sign-in connection that each brand uses at Auth0, the identity provider. */
export const connectionMap = {
  [BRAND_IDS.Mervos]: 'firebase-auth',
  [BRAND_IDS.ZAQ]: 'firebase-auth',
  [BRAND_IDS.Nobix]: 'dapi-connection',
};

/** The key with which the app calls the back end's API. What "EXP" stands for isn't known. */
export const EXP_API_KEY = os === 'ios' ? BuildConfig.IOS_EXP_API_KEY : BuildConfig.ANDROID_EXP_API_KEY;

/** The request headers for our back end's page with the card form. The app shows this page in a web view. */
export const WEB_VIEW_HEADERS = { 'corv-api-key': EXP_API_KEY };
