import { type PermissionStatus, permissions, showAlert } from '@corvane/platform';

/** The possible results when the app checks or requests a permission, such as camera access. */
export const PermissionResult = {
  Unavailable: 'unavailable',
  /** The customer hasn't granted the permission yet, but the app can still ask for it. */
  Denied: 'denied',
  Limited: 'limited',
  Granted: 'granted',
  /** The app can't ask any more. The customer can only grant the permission in the system's settings. */
  Blocked: 'blocked',
} as const satisfies Record<string, PermissionStatus>;

export type PermissionResult = PermissionStatus;

/** The outcome of the dialog that offers to open the system's settings. */
export enum ESettingsDialogResult {
  Cancel = 'Cancel',
  Ok = 'Ok',
}

type SettingsDialogTexts = { title: string; description: string; cancelButtonText: string; actionButtonText: string };

/** Pass this to the location functions below if an approximate position isn't enough, as for an order's check-in. */
export const NEEDS_FULL_ACCURACY = true;

async function unlessApproximate(status: PermissionResult, statusIfApproximate: PermissionResult) {
  if (status !== PermissionResult.Granted) return status;
  const accuracy = await permissions.checkLocationAccuracy().catch(() => undefined);
  return accuracy === 'full' ? status : statusIfApproximate;
}

/**
 * Reads the location permission without asking the customer. With `needsFullAccuracy`, a permission for only an
 * approximate position counts as denied.
 */
export async function checkLocationPermissions(needsFullAccuracy = false): Promise<PermissionResult> {
  const status = await permissions.check('location');
  return needsFullAccuracy ? unlessApproximate(status, PermissionResult.Denied) : status;
}

/**
 * Asks the customer for the location permission. With `needsFullAccuracy`, a permission for only an approximate
 * position counts as blocked.
 */
export async function requestLocationPermissions(needsFullAccuracy = false): Promise<PermissionResult> {
  const status = await permissions.request('location');
  // If the position is still approximate, return `Blocked`, so that the app offers to open the system's settings.
  return needsFullAccuracy ? unlessApproximate(status, PermissionResult.Blocked) : status;
}

/** Resolves with true if the app may read the position. Doesn't ask the customer. */
export const locationPermissionGranted = async (needsFullAccuracy = false) =>
  (await checkLocationPermissions(needsFullAccuracy)) === PermissionResult.Granted;

export const requestCameraPermission = (): Promise<PermissionResult> => permissions.request('camera');

/**
 * Offers to open the system's settings, where the customer can change the app's permissions. Resolves with `Ok` if the
 * settings were opened, otherwise with `Cancel`.
 */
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

/**
 * Offers to open the system's settings, and resolves with the location permission. Doesn't wait until the customer has
 * changed it there. To learn whether the settings were opened, use `requestPermissionSettingsWithResult`.
 */
export async function requestPermissionSettings(texts: SettingsDialogTexts): Promise<PermissionResult> {
  await requestPermissionSettingsWithResult(texts);
  return checkLocationPermissions();
}
