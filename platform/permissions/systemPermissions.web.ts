import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

// "denied" becomes "blocked", because browsers never ask again, although Expo reports that they can.
const STATUS = { granted: 'granted', undetermined: 'denied', denied: 'blocked' } as const;

// Returns "granted" unless the customer has blocked the camera, because the browser asks by itself when the camera
// opens.
async function readCamera(): Promise<PermissionStatus> {
  const answer = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined);
  return answer?.state === 'denied' ? 'blocked' : 'granted';
}

/**
 * True once the browser has returned a position. Up to version 18, Safari keeps reporting "prompt" after the customer
 * has agreed.
 */
let hasGivenPosition = false;

async function checkLocation(): Promise<PermissionStatus> {
  const status = STATUS[(await Location.getForegroundPermissionsAsync()).status];
  return status === 'denied' && hasGivenPosition ? 'granted' : status;
}

/**
 * Resolves as soon as the customer has answered. Expo's own request resolves only with the first position, which can
 * take long.
 */
async function requestLocation() {
  const permission = await navigator.permissions.query({ name: 'geolocation' });
  const answered = new Promise((resolve) => permission.addEventListener('change', resolve, { once: true }));
  const asked = Location.requestForegroundPermissionsAsync().then(({ granted }) => (hasGivenPosition = granted));
  await Promise.race([answered, asked]);
  return checkLocation();
}

export const systemPermissions: SystemPermissions = {
  location: {
    check: checkLocation,
    request: requestLocation,
  },
  camera: { check: readCamera, request: readCamera },
};
