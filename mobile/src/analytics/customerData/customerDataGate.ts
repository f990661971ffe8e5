import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/** Also checks whether mParticle is turned on. */
export async function callIfCustomerDataAllowed(
  disableMParticle: boolean | undefined,
  call: () => unknown,
): Promise<void> {
  if (isMParticleEnabled && !disableMParticle) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
