import { ignoreErrors, KETCH_OPTIONS, sfmcSetContactKey } from '@corvane/core';
import { attribution, type ExperimentClient, geofencing } from '@corvane/platform';
import { useEffect } from 'react';
import { useAppSelector } from '../store/hooks';
import { select } from '../store/select/select';
import { useExperimentClient } from './experiments/ExperimentContext';
import { toCustomerAttributes } from './experiments/experimentVocabulary';
import { useConsent } from './useConsent';
import { setPropertyEvent } from './userProperties';

/** Passes the customer's id to a service. The id is "" if nobody is signed in. */
type SetCustomerId = (customerId: string) => unknown;

const setIdInAnalytics: SetCustomerId = (customerId) => setPropertyEvent({ user_id: customerId });

const setIdInMarketingCloud: SetCustomerId = (customerId) => sfmcSetContactKey(customerId || undefined);

const setIdInAttribution: SetCustomerId = (customerId) => attribution.setMetadata('$firebase_user_id', customerId);

async function setIdInGeofencing(customerId: string): Promise<void> {
  await geofencing.setUserId(customerId || null);
  // Also send the id as the customer's key in mParticle and Salesforce, so that the records of the three services can
  // be joined.
  const keys = { mParticleCustomerId: customerId, salesforceContactKey: customerId };
  await geofencing.setMetadata(customerId ? keys : {});
  if (customerId) await geofencing.updateLocationOnce();
}

function setIdInExperiments(client: ExperimentClient, customerId: string): void {
  const user = client.user();
  if (user) client.setUser({ ...user, attributes: { ...user.attributes, ...toCustomerAttributes(customerId) } });
}

/**
 * Passes the customer's id to a service, and does so again after each change. Until the service may get the id, `setId`
 * must be false or `undefined`. If nobody is signed in, the service gets "", because it may remember the last customer.
 */
function useSetCustomerId(setId: SetCustomerId | false | undefined): void {
  const customerId = useAppSelector(select.user.customerId);

  useEffect(() => {
    if (setId) void ignoreErrors(() => setId(customerId));
  }, [setId, customerId]);
}

/**
 * Tells analytics and marketing services about each sign-in and sign-out, so that the next customer's purchases aren't
 * logged under the old id. Some services learn this elsewhere, such as the customer-data service (`mParticleLogin`).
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
