import { ignoreErrors, KETCH_OPTIONS } from '@corvane/core';
import { geofencing, os } from '@corvane/platform';
import { useEffect } from 'react';
import { BuildConfig } from '../../config/BuildConfig';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_RADAR_GEOFENCING } from '../../config/features/analytics';
import { RADAR_GEOFENCING_FLAG } from '../experiments/flags';
import { useOptimizelyDecision } from '../experiments/useOptimizelyDecision';
import { useConsent } from '../useConsent';

/** Returns whether geofencing is running. Only iOS has it. */
export function useRadar(): boolean {
  const isOn = useOptimizelyDecision(RADAR_GEOFENCING_FLAG);
  const isGeofencingBrand = useBrandFlag(BRANDS_WITH_RADAR_GEOFENCING);
  const isAllowed = useConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);
  const isWanted = os === 'ios' && isOn && isAllowed !== undefined;
  const isRunning = isWanted && isAllowed && isGeofencingBrand && !!BuildConfig.RADAR_PUBLISHABLE_KEY;

  useEffect(() => {
    if (!isRunning) return;
    void ignoreErrors(() => geofencing.start(BuildConfig.RADAR_PUBLISHABLE_KEY));
    return () => void ignoreErrors(geofencing.stop);
  }, [isRunning]);

  useEffect(() => {
    // Ask even if `isAllowed` is false, because the store search needs the location, too.
    if (isWanted) void ignoreErrors(geofencing.requestForegroundPermission);
  }, [isWanted]);

  return isRunning;
}
