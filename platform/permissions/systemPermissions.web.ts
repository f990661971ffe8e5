import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

// A browser never asks again after a refusal, although Expo reports that it can.
const STATUS = { granted: 'granted', undetermined: 'denied', denied: 'blocked' } as const;

// The browser itself asks when the camera is opened, so only an earlier refusal stands in the way.
async function readCamera(): Promise<PermissionStatus> {
  const answer = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined);
  return answer?.state === 'denied' ? 'blocked' : 'granted';
}

const checkLocation = async () => STATUS[(await Location.getForegroundPermissionsAsync()).status];

/** Expo's request ends with the first position, which can be long after the customer's answer. */
async function requestLocation() {
  const permission = await navigator.permissions.query({ name: 'geolocation' });
  const answered = new Promise((resolve) => permission.addEventListener('change', resolve, { once: true }));
  await Promise.race([answered, Location.requestForegroundPermissionsAsync()]);
  return checkLocation();
}

export const systemPermissions: SystemPermissions = {
  location: {
    check: checkLocation,
    request: requestLocation,
  },
  camera: { check: readCamera, request: readCamera },
};
