import { type AppStateName, appState } from '@corvane/platform';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { t } from '../../../locales/t';
import {
  checkLocationPermissions,
  ESettingsDialogResult,
  NEEDS_FULL_ACCURACY,
  PermissionResult,
  requestLocationPermissions,
  requestPermissionSettingsWithResult,
} from '../../../utils/permissions/permissions';

const askToOpenSettings = () =>
  requestPermissionSettingsWithResult({
    title: t('checkInDrawer.locationSettingsAlert.title'),
    description: t('checkInDrawer.locationSettingsAlert.description'),
    cancelButtonText: t('storeLocation.locationSettingsAlertCancel'),
    actionButtonText: t('storeLocation.locationSettingsAlertSettings'),
  });

/** Calls `onGranted` if the customer grants the permission after `handlePressRequest`. */
export function useLocationPermissions(onRefused?: () => void, onGranted?: () => void) {
  const [permission, setPermission] = useState<PermissionResult>();
  // False if location services are off, or if the customer has declined to open the settings.
  const [isGranted, setIsGranted] = useState<boolean>();
  const hasVisitedSettings = useRef(false);

  function apply(result: PermissionResult) {
    setPermission(result);
    if (result === PermissionResult.Granted) setIsGranted(true);
    if (result === PermissionResult.Unavailable) setIsGranted(false);
  }

  function applyAndNotify(result: PermissionResult) {
    apply(result);
    if (result === PermissionResult.Granted) onGranted?.();
  }

  const check = useEffectEvent(async () => apply(await checkLocationPermissions(NEEDS_FULL_ACCURACY)));

  const checkAfterSettings = useEffectEvent(async () => {
    const result = await checkLocationPermissions(NEEDS_FULL_ACCURACY);
    if (result === PermissionResult.Blocked) onRefused?.();
    else applyAndNotify(result);
  });

  useEffect(() => {
    void check();
    let previous: AppStateName | undefined;
    return appState.onChange((next) => {
      if (previous === 'background' && next === 'active' && hasVisitedSettings.current) void checkAfterSettings();
      previous = next;
    });
  }, []);

  async function offerSettings() {
    if ((await askToOpenSettings()) === ESettingsDialogResult.Ok) {
      hasVisitedSettings.current = true;
      return;
    }
    setIsGranted(false);
    onRefused?.();
  }

  async function request() {
    const result = await requestLocationPermissions(NEEDS_FULL_ACCURACY);
    applyAndNotify(result);
    if (result === PermissionResult.Blocked) await offerSettings();
  }

  async function handlePressRequest() {
    if (isGranted) return;
    if (isGranted === false) onRefused?.();
    else if (permission === PermissionResult.Denied) await request();
    else if (permission === PermissionResult.Blocked) await offerSettings();
  }

  return { isGranted, permission, handlePressRequest };
}
