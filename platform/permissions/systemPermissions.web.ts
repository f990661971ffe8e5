import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

// A browser never asks again after a refusal, although Expo reports that it can.
const STATUS = { granted: 'granted', undetermined: 'denied', denied: 'blocked' } as const;

// The browser itself asks when the camera is opened, so only an earlier refusal stands in the way.
async function readCamera(): Promise<PermissionStatus> {
  const answer = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined);
  return answer?.state === 'denied' ? 'blocked' : 'granted';
}

export const systemPermissions: SystemPermissions = {
  location: {
    check: async () => STATUS[(await Location.getForegroundPermissionsAsync()).status],
    request: async () => STATUS[(await Location.requestForegroundPermissionsAsync()).status],
  },
  camera: { check: readCamera, request: readCamera },
};
