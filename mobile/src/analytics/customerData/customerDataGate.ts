import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { isSwitchOn } from '../../config/BuildConfig';

/** True if the build contains mParticle, the service that collects customer data. */
export const isMParticleEnabled = isSwitchOn('MPARTICLE_ENABLED');

/**
 * Runs a call to the customer-data service (mParticle) if the customer allows advertising, if the build contains the
 * service, and if the application configuration doesn't turn it off (`disableMParticle`).
 */
export async function callIfCustomerDataAllowed(isDisabled: boolean | undefined, call: () => unknown): Promise<void> {
  if (isMParticleEnabled && !isDisabled) await withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, call);
}
