import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

// Maps Expo's status to a `PermissionStatus`. Expo's "denied" becomes "blocked", because browsers don't ask again after
// the customer has denied a permission.
const STATUS = { granted: 'granted', undetermined: 'denied', denied: 'blocked' } as const;

// Returns "granted" unless the customer has blocked the camera, because the browser asks by itself when the camera
// opens.
async function readCamera(): Promise<PermissionStatus> {
  const answer = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined);
  return answer?.state === 'denied' ? 'blocked' : 'granted';
}

/**
 * True once the browser has returned a position, which proves that the customer has granted the permission. Up to
 * version 18, Safari itself still reports that it hasn't asked yet.
 */
let hasGivenPosition = false;

async function checkLocation(): Promise<PermissionStatus> {
  const status = STATUS[(await Location.getForegroundPermissionsAsync()).status];
  return status === 'denied' && hasGivenPosition ? 'granted' : status;
}

/**
 * Asks for the location permission, and resolves as soon as the customer has answered. Don't only await Expo's request,
 * because it also waits for the first position, which can take long.
 */
async function requestLocation() {
  const permission = await navigator.permissions.query({ name: 'geolocation' });
  const answered = new Promise((resolve) => permission.addEventListener('change', resolve, { once: true }));
  const asked = Location.requestForegroundPermissionsAsync().then(({ granted }) => (hasGivenPosition = granted));
  await Promise.race([answered, asked]);
  return checkLocation();
}

/** Reads the permissions for the location and the camera, or asks the customer for them. */
export const systemPermissions: SystemPermissions = {
  location: {
    check: checkLocation,
    request: requestLocation,
  },
  camera: { check: readCamera, request: readCamera },
};
