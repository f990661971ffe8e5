import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { EModalScreens } from '../../../config/navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import {
  checkLocationPermissions,
  PermissionResult,
  requestLocationPermissions,
} from '../../../utils/permissions/permissions';
import { offerLocationSettings } from './offerLocationSettings';

const { Blocked, Denied, Granted, Limited, Unavailable } = PermissionResult;

/** Follows the location permission, and prompts for it once. `status` is absent until the first check has answered. */
export function usePermissionStatus() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { dontAskForLocation, isGeolocationPermissionBlocked } = useAppSelector(select.app.dontAskForLocationStatus);
  const [status, setStatus] = useState<PermissionResult>();

  const learnFrom = useEventCallback(async (ask: () => Promise<PermissionResult>) => {
    const answer = await ask().catch(() => Unavailable);
    setStatus(answer);
    return answer;
  });

  useEffect(() => void learnFrom(checkLocationPermissions), [learnFrom]);
  useAppState({ onForeground: () => void learnFrom(checkLocationPermissions) });

  const request = (isBlocked: boolean) => learnFrom(isBlocked ? offerLocationSettings : requestLocationPermissions);
  const onPressRequestLocation = useEventCallback(() => request(status === Blocked));

  const isPromptDue =
    isFocused && !dontAskForLocation && (status === Denied || status === Limited || status === Blocked);
  useEffect(() => {
    if (isPromptDue) navigation.navigate(EModalScreens.SHARE_LOCATION, { onPressRequestLocation });
  }, [isPromptDue, navigation, onPressRequestLocation]);

  return {
    status,
    isGranted: status === Granted,
    requestLocation: () => void request(status === Blocked || isGeolocationPermissionBlocked),
  };
}
