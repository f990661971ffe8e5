import { type LocationAccuracy, os, type PermissionStatus, permissions, showAlert } from '@corvane/platform';

export const PermissionResult = {
  Unavailable: 'unavailable',
  Denied: 'denied',
  Limited: 'limited',
  Granted: 'granted',
  Blocked: 'blocked',
} as const satisfies Record<string, PermissionStatus>;

export type PermissionResult = PermissionStatus;

/** Why the app asks iOS for full location accuracy. @public */
export enum ERequestLocationAccuracyPurposeKeys {
  CHECK_IN = 'CHECK-IN',
}

export enum ESettingsDialogResult {
  Cancel = 'Cancel',
  Ok = 'Ok',
}

type SettingsDialogTexts = { title: string; description: string; cancelButtonText: string; actionButtonText: string };

// iOS can grant a blurred position, which is of no use for checking in at a restaurant.
async function withFullAccuracy(status: PermissionResult, readAccuracy: () => Promise<LocationAccuracy>) {
  if (status !== PermissionResult.Granted || os !== 'ios') return status;
  const accuracy = await readAccuracy().catch(() => undefined);
  return accuracy === 'full' ? status : PermissionResult.Denied;
}

export async function checkLocationPermissions(needsFullAccuracy = false): Promise<PermissionResult> {
  const status = await permissions.check('location');
  return needsFullAccuracy ? withFullAccuracy(status, permissions.checkLocationAccuracy) : status;
}

export async function requestLocationPermissions(needsFullAccuracy = false): Promise<PermissionResult> {
  const status = await permissions.request('location');
  return needsFullAccuracy ? withFullAccuracy(status, permissions.requestFullLocationAccuracy) : status;
}

export const locationPermissionGranted = async (needsFullAccuracy = false) =>
  (await checkLocationPermissions(needsFullAccuracy)) === PermissionResult.Granted;

export const requestCameraPermission = (): Promise<PermissionResult> => permissions.request('camera');

/** Offers to open the app's page in the system's settings. Settings that cannot be opened count as `Cancel`. */
export function requestPermissionSettingsWithResult(texts: SettingsDialogTexts): Promise<ESettingsDialogResult> {
  return new Promise((resolve) => {
    const cancel = () => resolve(ESettingsDialogResult.Cancel);
    const openSettings = () => permissions.openSettings().then(() => resolve(ESettingsDialogResult.Ok), cancel);
    showAlert(texts.title, texts.description, [
      { text: texts.cancelButtonText, style: 'cancel', onPress: cancel },
      { text: texts.actionButtonText, onPress: openSettings },
    ]);
  });
}

/** The same dialog, answering with the location permission as it stands afterwards. */
export async function requestPermissionSettings(texts: SettingsDialogTexts): Promise<PermissionResult> {
  await requestPermissionSettingsWithResult(texts);
  return checkLocationPermissions();
}
