import { KETCH_OPTIONS, type StoreState, subscribeToConsent } from '@corvane/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';
import { identifyCustomer } from './identityEvents';

/**
 * When the customer allows advertising after a refusal, tells mParticle, the customer-data service, who is signed in.
 * Sign-ins during the refusal weren't reported.
 */
export function useIdentifyAfterConsent(): void {
  const { getState } = useStore<StoreState>();

  useEffect(() => {
    let wasRefused = false;
    return subscribeToConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, (isAllowed) => {
      const customerId = select.user.customerId(getState());
      const { disableMParticle } = select.applicationConfig.configSelector(getState());
      if (isAllowed && wasRefused) void identifyCustomer(customerId, disableMParticle);
      wasRefused = isAllowed === false;
    });
  }, [getState]);
}
