import { ignoreErrors, KETCH_OPTIONS, sfmcSetContactKey } from '@corvane/core';
import { attribution, type ExperimentClient, geofencing } from '@corvane/platform';
import { useEffect } from 'react';
import { useAppSelector } from '../store/hooks';
import { select } from '../store/select/select';
import { useExperimentClient } from './experiments/ExperimentContext';
import { toCustomerAttributes } from './experiments/experimentVocabulary';
import { useConsent } from './useConsent';
import { setPropertyEvent } from './userProperties';

/** Takes the customer's id, or "" once they are gone. */
type SetCustomerId = (customerId: string) => unknown;

const setIdInAnalytics: SetCustomerId = (customerId) => setPropertyEvent({ user_id: customerId });

const setIdInMarketingCloud: SetCustomerId = (customerId) => sfmcSetContactKey(customerId || undefined);

const setIdInAttribution: SetCustomerId = (customerId) => attribution.setMetadata('$firebase_user_id', customerId);

async function setIdInGeofencing(customerId: string): Promise<void> {
  await geofencing.setUserId(customerId || null);
  // Ties the service's records to those of the customer-data service and the marketing cloud.
  const keys = { mParticleCustomerId: customerId, salesforceContactKey: customerId };
  await geofencing.setMetadata(customerId ? keys : {});
  if (customerId) await geofencing.updateLocationOnce();
}

function setIdInExperiments(client: ExperimentClient, customerId: string): void {
  const user = client.user();
  if (user) client.setUser({ ...user, attributes: { ...user.attributes, ...toCustomerAttributes(customerId) } });
}

/**
 * Only a running service can be told. It hears of a guest too, since it may remember who was signed in when it last ran,
 * and the session can end before it has started.
 */
function useSetCustomerId(setId: SetCustomerId | false | undefined): void {
  const customerId = useAppSelector(select.user.customerId);

  useEffect(() => {
    if (setId) void ignoreErrors(() => setId(customerId));
  }, [setId, customerId]);
}

/**
 * Each sign-in makes the customer known to every service that keeps an id, and each sign-out takes the id away: the next
 * customer's purchases must not go out under it. The customer-data service and the messages learn of both through
 * `authListeners`, between the events that they count.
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
