import type { StoreState } from '@corvane/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';
import { followConsent, KETCH_OPTIONS } from '../consent';
import { introduceCustomer } from './identityEvents';

/** A member who refuses and later approves is made known to the service then. Others are at their sign-in. */
export function useLateApproval(): void {
  const { getState } = useStore<StoreState>();

  useEffect(() => {
    let wasRefused = false;
    return followConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, (isAllowed) => {
      const customerId = select.user.customerId(getState());
      const { disableMParticle } = select.applicationConfig.configSelector(getState());
      if (isAllowed && wasRefused && customerId) void introduceCustomer(customerId, disableMParticle);
      wasRefused = isAllowed === false;
    });
  }, [getState]);
}
