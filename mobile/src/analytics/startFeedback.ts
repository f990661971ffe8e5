import { apptentiveOrderFeedback, initApptentive, KETCH_OPTIONS, startWithConsent } from '@corvane/core';
import { os } from '@corvane/platform';
import { BuildConfig } from '../config/BuildConfig';

const CREDENTIALS = {
  ios: { key: BuildConfig.APPTENTIVE_IOS_KEY, signature: BuildConfig.APPTENTIVE_IOS_SIGNATURE_KEY },
  android: { key: BuildConfig.APPTENTIVE_ANDROID_KEY, signature: BuildConfig.APPTENTIVE_ANDROID_SIGNATURE_KEY },
};

const register = () => initApptentive(CREDENTIALS[os]);

/** Registers with the in-app feedback service as soon as analytics is allowed. Call this when the app starts. */
export const startFeedback = () => startWithConsent(KETCH_OPTIONS.ANALYTICS, register);

/** Opens the page of the feedback service. This needs no consent, because the customer has asked for the page. */
export async function openFeedback(): Promise<void> {
  await register();
  apptentiveOrderFeedback();
}
