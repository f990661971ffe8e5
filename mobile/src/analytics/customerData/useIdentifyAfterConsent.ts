import { KETCH_OPTIONS, type StoreState, subscribeToConsent } from '@corvane/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';
import { identifyCustomer } from './identityEvents';

/**
 * If the customer has refused advertising and allows it later, tells the customer-data service who is signed in. While
 * it was refused, the service wasn't told about sign-ins and sign-outs.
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
