import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

/** True if the build contains mParticle, the service that collects customer data. */
export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/**
 * Runs `call`, which sends something to mParticle, if the customer allows advertising. Does nothing if the build
 * doesn't contain mParticle, or if `isDisabled` is true.
 */
export async function callIfCustomerDataAllowed(isDisabled: boolean | undefined, call: () => unknown): Promise<void> {
  if (isMParticleEnabled && !isDisabled) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
