import { KETCH_OPTIONS, type StoreState, subscribeToConsent } from '@corvane/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';
import { identifyCustomer } from './identityEvents';

/**
 * Tells the customer-data service who is signed in, once the customer allows the service after a refusal. Until then,
 * the service isn't told about sign-ins and sign-outs.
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
