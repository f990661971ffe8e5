import { apptentiveOrderFeedback, initApptentive, KETCH_OPTIONS, startWithConsent } from '@corvane/core';
import { os } from '@corvane/platform';
import { BuildConfig } from '../config/BuildConfig';

const CREDENTIALS = {
  ios: { key: BuildConfig.APPTENTIVE_IOS_KEY, signature: BuildConfig.APPTENTIVE_IOS_SIGNATURE_KEY },
  android: { key: BuildConfig.APPTENTIVE_ANDROID_KEY, signature: BuildConfig.APPTENTIVE_ANDROID_SIGNATURE_KEY },
};

const register = () => initApptentive(CREDENTIALS[os]);

/** Starts as soon as analytics is allowed. */
export const startFeedback = () => startWithConsent(KETCH_OPTIONS.ANALYTICS, register);

/** Needs no consent, because the customer has asked for the page. */
export async function openFeedback(): Promise<void> {
  await register();
  apptentiveOrderFeedback();
}
