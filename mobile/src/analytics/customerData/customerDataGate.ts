import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

/** True if mParticle, the service that collects customer data, was turned on when the app was built. */
export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/** Runs `call`, which sends data to mParticle, if mParticle is on and the app may use the data for advertising. */
export async function callIfCustomerDataAllowed(isDisabled: boolean | undefined, call: () => unknown): Promise<void> {
  if (isMParticleEnabled && !isDisabled) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
