import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

/** True if mParticle, the service that collects customer data, was turned on when the app was built. */
export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/**
 * Runs `call` if the app may send customer data to mParticle. `isDisabled` is the back end's setting
 * `disableMParticle`.
 */
export async function callIfCustomerDataAllowed(isDisabled: boolean | undefined, call: () => unknown): Promise<void> {
  if (isMParticleEnabled && !isDisabled) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
