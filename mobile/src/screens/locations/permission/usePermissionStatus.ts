import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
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

/** Calls `onGranted` if the customer grants the permission in the sheet that this hook may open. */
export function usePermissionStatus(onGranted: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { dontAskForLocation, isGeolocationPermissionBlocked } = useAppSelector(select.app.dontAskForLocationStatus);
  const [status, setStatus] = useState<PermissionResult>();

  const learnFrom = useEventCallback(async (ask: () => Promise<PermissionResult>) => {
    const answer = await ask().catch(() => Unavailable);
    setStatus(answer);
    return answer;
  });

  const learnAnew = useEventCallback(async (ask: () => Promise<PermissionResult>) => {
    const answer = await learnFrom(ask);
    if (status && status !== Granted && answer === Granted) onGranted();
    return answer;
  });

  useEffect(() => void learnFrom(checkLocationPermissions), [learnFrom]);

  // If the customer returns from the settings with the permission, `onGranted` is called.
  const wasSentToSettings = useRef(false);
  useAppState({
    onForeground() {
      void (wasSentToSettings.current ? learnAnew : learnFrom)(checkLocationPermissions);
      wasSentToSettings.current = false;
    },
  });

  function request(isBlocked: boolean) {
    wasSentToSettings.current = isBlocked;
    return isBlocked ? offerLocationSettings : requestLocationPermissions;
  }
  const onPressRequestLocation = useEventCallback(() => learnAnew(request(status === Blocked)));

  const isPromptDue =
    isFocused && !dontAskForLocation && (status === Denied || status === Limited || status === Blocked);
  useEffect(() => {
    if (!isPromptDue) return;
    ignoreTouchesOnNewContent();
    navigation.navigate(EModalScreens.SHARE_LOCATION, { onPressRequestLocation });
  }, [isPromptDue, navigation, onPressRequestLocation]);

  return {
    status,
    /** Asks the customer if necessary. Resolves with true if the app may use the phone's location. */
    allowLocation: async () =>
      status === Granted ||
      (await learnFrom(request(status === Blocked || isGeolocationPermissionBlocked))) === Granted,
  };
}
