import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

// Maps Expo's status to a `PermissionStatus`, where "denied" means that the app can still ask. Expo's "denied" means
// that it can't.
const STATUS = { granted: 'granted', undetermined: 'denied', denied: 'blocked' } as const;

// Returns "granted" unless the camera is blocked. If the customer hasn't answered yet, the browser asks them when the
// camera opens.
async function readCamera(): Promise<PermissionStatus> {
  const answer = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined);
  return answer?.state === 'denied' ? 'blocked' : 'granted';
}

/**
 * True if the latest request for the location permission was granted. `checkLocation` needs this value, because Safari
 * up to version 18 doesn't report a granted permission.
 */
let hasGivenPosition = false;

async function checkLocation(): Promise<PermissionStatus> {
  const status = STATUS[(await Location.getForegroundPermissionsAsync()).status];
  return status === 'denied' && hasGivenPosition ? 'granted' : status;
}

/** Asks for the location permission, and resolves after the customer has answered. */
async function requestLocation() {
  const permission = await navigator.permissions.query({ name: 'geolocation' });
  const answered = new Promise((resolve) => permission.addEventListener('change', resolve, { once: true }));
  const asked = Location.requestForegroundPermissionsAsync().then(({ granted }) => (hasGivenPosition = granted));
  // Continue as soon as the customer has answered. Expo's request also waits for the first position, which can take
  // long.
  await Promise.race([answered, asked]);
  return checkLocation();
}

/**
 * The browser's permissions for the location and the camera. Other files read and request them through `permissions` in
 * permissions.ts.
 */
export const systemPermissions: SystemPermissions = {
  location: {
    check: checkLocation,
    request: requestLocation,
  },
  camera: { check: readCamera, request: readCamera },
};
