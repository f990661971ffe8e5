import { quietly } from '@corvane/core';
import { geofencing, os } from '@corvane/platform';
import { useEffect } from 'react';
import { BuildConfig } from '../../config/BuildConfig';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_RADAR_GEOFENCING } from '../../config/features/analytics';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { KETCH_OPTIONS } from '../consent';
import { RADAR_GEOFENCING_FLAG } from '../experiments/flags';
import { useOptimizelyDecision } from '../experiments/useOptimizelyDecision';
import { useConsent } from '../useConsent';

async function startGeofencing(customerId: string): Promise<void> {
  await geofencing.start(BuildConfig.RADAR_PUBLISHABLE_KEY);
  if (!customerId) return;
  await geofencing.setUserId(customerId);
  // Ties the service's records to those of the customer-data service and the marketing cloud.
  await geofencing.setMetadata({ mParticleCustomerId: customerId, salesforceContactKey: customerId });
  await geofencing.updateLocationOnce();
}

/** Starts geofencing, on iOS only. The location permission is asked for even where the service stays off. */
export function useRadar(): void {
  const isOn = useOptimizelyDecision(RADAR_GEOFENCING_FLAG);
  const isGeofencingBrand = useBrandFlag(BRANDS_WITH_RADAR_GEOFENCING);
  const customerId = useAppSelector(select.user.customerId);
  const isAllowed = useConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);
  const isWanted = os === 'ios' && isOn && isAllowed !== undefined;
  const isRunning = isWanted && isAllowed && isGeofencingBrand && !!BuildConfig.RADAR_PUBLISHABLE_KEY;

  useEffect(() => {
    if (!isRunning) return;
    void quietly(() => startGeofencing(customerId));
    return () => void quietly(geofencing.stop);
  }, [isRunning, customerId]);

  useEffect(() => {
    if (isWanted) void quietly(geofencing.requestForegroundPermission);
  }, [isWanted]);
}
