import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/** Needs the advertising consent, the build's switch, and `disableMParticle` of the application configuration off. */
export async function callIfCustomerDataAllowed(isDisabled: boolean | undefined, call: () => unknown): Promise<void> {
  if (isMParticleEnabled && !isDisabled) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
