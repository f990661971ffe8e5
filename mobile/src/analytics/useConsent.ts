import { consentService } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { type ConsentPurpose, getConsent, hasAnsweredConsent } from './consent';
import { useExperimentClient } from './experiments/ExperimentContext';
import { KETCH_CONSENT_FLAG } from './experiments/flags';
import { decideFlag } from './experiments/useOptimizelyDecision';

/** Whether the customer allows the purpose, as it changes. It is absent while they are still to be asked. */
export function useConsent(purpose: ConsentPurpose): boolean | undefined {
  const client = useExperimentClient();
  const [isAllowed, setIsAllowed] = useState<boolean>();

  useEffect(() => {
    let isCurrent = true;
    const release = consentService.onUpdate(({ purposes }) => {
      isCurrent = false;
      setIsAllowed(purposes?.[purpose] !== false);
    });

    async function read() {
      // Only the flags tell whether the customer is asked at all.
      await client?.whenSettled();
      const isAsked = decideFlag(client, KETCH_CONSENT_FLAG);
      if (isAsked && !(await hasAnsweredConsent())) return;
      const answer = await getConsent(purpose);
      if (isCurrent) setIsAllowed(answer);
    }
    void read();

    return () => {
      isCurrent = false;
      release();
    };
  }, [client, purpose]);

  return isAllowed;
}
