import { consentService } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { useAppSelector } from '../store/hooks';
import { select } from '../store/select/select';
import { type ConsentPurpose, getConsent, hasAnsweredConsent } from './consent';
import { useExperimentClient } from './experiments/ExperimentContext';
import { KETCH_CONSENT_FLAG } from './experiments/flags';
import { decideFlag } from './experiments/useOptimizelyDecision';

/** Whether the customer allows the purpose, as it changes. It is absent while they are still to be asked. */
export function useConsent(purpose: ConsentPurpose): boolean | undefined {
  const client = useExperimentClient();
  // Only the flags tell whether the customer is asked at all, and on a first start they come late.
  const awaitsClient = useAppSelector(select.remoteConfig.showOptimizelyEnabled) && !client;
  const [isAllowed, setIsAllowed] = useState<boolean>();

  useEffect(() => {
    if (awaitsClient) return;
    let isCurrent = true;
    const release = consentService.onUpdate(({ purposes }) => {
      isCurrent = false;
      setIsAllowed(purposes?.[purpose] !== false);
    });

    async function read() {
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
      setIsAllowed(undefined);
    };
  }, [client, awaitsClient, purpose]);

  return awaitsClient ? undefined : isAllowed;
}
