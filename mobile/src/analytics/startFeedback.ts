import { apptentiveOrderFeedback, initApptentive, KETCH_OPTIONS, startWithConsent } from '@corvane/core';
import { os } from '@corvane/platform';
import { BuildConfig } from '../config/BuildConfig';

const CREDENTIALS = {
  ios: { key: BuildConfig.APPTENTIVE_IOS_KEY, signature: BuildConfig.APPTENTIVE_IOS_SIGNATURE_KEY },
  android: { key: BuildConfig.APPTENTIVE_ANDROID_KEY, signature: BuildConfig.APPTENTIVE_ANDROID_SIGNATURE_KEY },
};

const register = () => initApptentive(CREDENTIALS[os]);

/** Registers with the in-app feedback service; for the app's start. */
export const startFeedback = () => startWithConsent(KETCH_OPTIONS.ANALYTICS, register);

/** Opens the service's page also for a customer who allows it no events: they have asked for this page. */
export async function openFeedback(): Promise<void> {
  await register();
  apptentiveOrderFeedback();
}
