import { ignoreErrors, KETCH_OPTIONS, sfmcSetContactKey } from '@corvane/core';
import { attribution, type ExperimentClient, geofencing } from '@corvane/platform';
import { useEffect } from 'react';
import { useAppSelector } from '../store/hooks';
import { select } from '../store/select/select';
import { useExperimentClient } from './experiments/ExperimentContext';
import { toCustomerAttributes } from './experiments/experimentVocabulary';
import { useConsent } from './useConsent';
import { setPropertyEvent } from './userProperties';

/** Tells a service the customer's id, or "" after the sign-out. */
type SetCustomerId = (customerId: string) => unknown;

const setIdInAnalytics: SetCustomerId = (customerId) => setPropertyEvent({ user_id: customerId });

const setIdInMarketingCloud: SetCustomerId = (customerId) => sfmcSetContactKey(customerId || undefined);

const setIdInAttribution: SetCustomerId = (customerId) => attribution.setMetadata('$firebase_user_id', customerId);

async function setIdInGeofencing(customerId: string): Promise<void> {
  await geofencing.setUserId(customerId || null);
  // With these keys, the geofencing service's records can be joined with those of the customer-data service and of the
  // marketing cloud.
  const keys = { mParticleCustomerId: customerId, salesforceContactKey: customerId };
  await geofencing.setMetadata(customerId ? keys : {});
  if (customerId) await geofencing.updateLocationOnce();
}

function setIdInExperiments(client: ExperimentClient, customerId: string): void {
  const user = client.user();
  if (user) client.setUser({ ...user, attributes: { ...user.attributes, ...toCustomerAttributes(customerId) } });
}

/**
 * Tells a service the customer's id, and each change of it. `setId` is false or undefined until the service is running.
 * If nobody is signed in, the service is told "", because it may remember the last customer.
 */
function useSetCustomerId(setId: SetCustomerId | false | undefined): void {
  const customerId = useAppSelector(select.user.customerId);

  useEffect(() => {
    if (setId) void ignoreErrors(() => setId(customerId));
  }, [setId, customerId]);
}

/**
 * Tells the services about each sign-in and sign-out, so that the next customer's purchases aren't logged under the old
 * id. The customer-data service and the in-app messages aren't told here, but by `authListeners` and `useMoengage`.
 */
export function useCustomerIdentity({ isGeofencing }: { isGeofencing: boolean }): void {
  const allowsAds = useConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);
  const experiments = useExperimentClient();

  useSetCustomerId(setIdInAnalytics);
  useSetCustomerId(setIdInMarketingCloud);
  useSetCustomerId(allowsAds && setIdInAttribution);
  useSetCustomerId(isGeofencing && setIdInGeofencing);
  useSetCustomerId(experiments && ((customerId) => setIdInExperiments(experiments, customerId)));
}
