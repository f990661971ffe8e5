import { ignoreErrors, KETCH_OPTIONS, sfmcSetContactKey } from '@corvane/core';
import { attribution, type ExperimentClient, geofencing } from '@corvane/platform';
import { useEffect } from 'react';
import { useAppSelector } from '../store/hooks';
import { select } from '../store/select/select';
import { useExperimentClient } from './experiments/ExperimentContext';
import { toCustomerAttributes } from './experiments/experimentVocabulary';
import { useConsent } from './useConsent';
import { setPropertyEvent } from './userProperties';

/** With "", the service forgets the previous customer. */
type SetCustomerId = (customerId: string) => unknown;

const setIdInAnalytics: SetCustomerId = (customerId) => setPropertyEvent({ user_id: customerId });

const setIdInMarketingCloud: SetCustomerId = (customerId) => sfmcSetContactKey(customerId || undefined);

const setIdInAttribution: SetCustomerId = (customerId) => attribution.setMetadata('$firebase_user_id', customerId);

async function setIdInGeofencing(customerId: string): Promise<void> {
  await geofencing.setUserId(customerId || null);
  // With these ids, the three services' records can be joined.
  const keys = { mParticleCustomerId: customerId, salesforceContactKey: customerId };
  await geofencing.setMetadata(customerId ? keys : {});
  if (customerId) await geofencing.updateLocationOnce();
}

function setIdInExperiments(client: ExperimentClient, customerId: string): void {
  const user = client.user();
  if (user) client.setUser({ ...user, attributes: { ...user.attributes, ...toCustomerAttributes(customerId) } });
}

/** Sends nothing if `setId` is false or `undefined`, for example without the customer's consent. */
function useSetCustomerId(setId: SetCustomerId | false | undefined): void {
  const customerId = useAppSelector(select.user.customerId);

  useEffect(() => {
    if (setId) void ignoreErrors(() => setId(customerId));
  }, [setId, customerId]);
}

/** Tells the services who is signed in, or they would log purchases under the last customer's id. */
export function useIdentifyCustomer({ isGeofencing }: { isGeofencing: boolean }): void {
  const allowsAds = useConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);
  const experiments = useExperimentClient();

  useSetCustomerId(setIdInAnalytics);
  useSetCustomerId(setIdInMarketingCloud);
  useSetCustomerId(allowsAds && setIdInAttribution);
  useSetCustomerId(isGeofencing && setIdInGeofencing);
  useSetCustomerId(experiments && ((customerId) => setIdInExperiments(experiments, customerId)));
}
