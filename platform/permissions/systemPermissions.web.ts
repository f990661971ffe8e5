import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

// Expo's "denied" is final, and ours isn't.
const STATUS = { granted: 'granted', undetermined: 'denied', denied: 'blocked' } as const;

// If the customer hasn't answered yet, the browser asks them when the camera opens.
async function readCamera(): Promise<PermissionStatus> {
  const answer = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined);
  return answer?.state === 'denied' ? 'blocked' : 'granted';
}

/** Safari up to version 18 doesn't report a granted permission. */
let hasGivenPosition = false;

async function checkLocation(): Promise<PermissionStatus> {
  const status = STATUS[(await Location.getForegroundPermissionsAsync()).status];
  return status === 'denied' && hasGivenPosition ? 'granted' : status;
}

/** Resolves after the customer has answered. */
async function requestLocation() {
  const permission = await navigator.permissions.query({ name: 'geolocation' });
  const answered = new Promise((resolve) => permission.addEventListener('change', resolve, { once: true }));
  const asked = Location.requestForegroundPermissionsAsync().then(({ granted }) => (hasGivenPosition = granted));
  // Expo's request also waits for the first position, which can take long.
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
