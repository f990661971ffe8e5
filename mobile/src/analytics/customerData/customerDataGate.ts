import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

/** True if the build contains mParticle, the service that collects customer data. */
export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/** Runs `call`, which sends data to mParticle, if the customer allows advertising and mParticle isn't turned off. */
export async function callIfCustomerDataAllowed(isDisabled: boolean | undefined, call: () => unknown): Promise<void> {
  if (isMParticleEnabled && !isDisabled) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
