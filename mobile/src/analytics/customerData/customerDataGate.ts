import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

/** True if mParticle, the service that collects customer data, was turned on when the app was built. */
export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/** Runs `call` if mParticle is turned on and behavioral advertising is allowed. */
export async function callIfCustomerDataAllowed(
  disableMParticle: boolean | undefined,
  call: () => unknown,
): Promise<void> {
  if (isMParticleEnabled && !disableMParticle) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
