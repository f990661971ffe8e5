import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

// A browser never asks again after a refusal, although Expo reports that it can.
const STATUS = { granted: 'granted', undetermined: 'denied', denied: 'blocked' } as const;

// The browser itself asks when the camera is opened, so only an earlier refusal stands in the way.
async function readCamera(): Promise<PermissionStatus> {
  const answer = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined);
  return answer?.state === 'denied' ? 'blocked' : 'granted';
}

/** Safari up to version 18 goes on reporting that it will ask, even when it has handed out a position. */
let hasGivenPosition = false;

async function checkLocation(): Promise<PermissionStatus> {
  const status = STATUS[(await Location.getForegroundPermissionsAsync()).status];
  return status === 'denied' && hasGivenPosition ? 'granted' : status;
}

/** Expo's request ends with the first position, which can be long after the customer's answer. */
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
