import { KETCH_OPTIONS, type StoreState, subscribeToConsent } from '@corvane/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';
import { identifyCustomer } from './identityEvents';

/** Sign-ins while advertising was refused weren't reported, so report the customer when they allow it. */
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
