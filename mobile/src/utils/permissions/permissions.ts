import { type PermissionStatus, permissions, showAlert } from '@corvane/platform';

export const PermissionResult = {
  Unavailable: 'unavailable',
  /** The app can still ask for the permission. */
  Denied: 'denied',
  Limited: 'limited',
  Granted: 'granted',
  /** The customer can only grant the permission in the system's settings. */
  Blocked: 'blocked',
} as const satisfies Record<string, PermissionStatus>;

export type PermissionResult = PermissionStatus;

export enum ESettingsDialogResult {
  Cancel = 'Cancel',
  Ok = 'Ok',
}

type SettingsDialogTexts = { title: string; description: string; cancelButtonText: string; actionButtonText: string };

/** Pass this to the functions below if an approximate position isn't enough, as for an order's check-in. */
export const NEEDS_FULL_ACCURACY = true;

async function unlessApproximate(status: PermissionResult, statusIfApproximate: PermissionResult) {
  if (status !== PermissionResult.Granted) return status;
  const accuracy = await permissions.checkLocationAccuracy().catch(() => undefined);
  return accuracy === 'full' ? status : statusIfApproximate;
}

/** With `needsFullAccuracy`, the permission for only an approximate position counts as denied. */
export async function checkLocationPermissions(needsFullAccuracy = false): Promise<PermissionResult> {
  const status = await permissions.check('location');
  return needsFullAccuracy ? unlessApproximate(status, PermissionResult.Denied) : status;
}

/** With `needsFullAccuracy`, the permission for only an approximate position counts as blocked. */
export async function requestLocationPermissions(needsFullAccuracy = false): Promise<PermissionResult> {
  const status = await permissions.request('location');
  // For `Blocked`, the app offers to open the system's settings.
  return needsFullAccuracy ? unlessApproximate(status, PermissionResult.Blocked) : status;
}

/** Doesn't ask the customer. */
export const locationPermissionGranted = async (needsFullAccuracy = false) =>
  (await checkLocationPermissions(needsFullAccuracy)) === PermissionResult.Granted;

export const requestCameraPermission = (): Promise<PermissionResult> => permissions.request('camera');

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

/** Resolves with the location permission, but doesn't wait until the customer has changed it in the settings. */
export async function requestPermissionSettings(texts: SettingsDialogTexts): Promise<PermissionResult> {
  await requestPermissionSettingsWithResult(texts);
  return checkLocationPermissions();
}
