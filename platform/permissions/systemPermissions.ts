import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import type { PermissionStatus, SystemPermissions } from './permissionTypes';

type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: string };

function toStatus({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const ifLocationIsOn = async (ask: () => Promise<Answer>): Promise<PermissionStatus> =>
  (await Location.hasServicesEnabledAsync()) ? toStatus(await ask()) : 'unavailable';

export const systemPermissions: SystemPermissions = {
  location: {
    check: () => ifLocationIsOn(Location.getForegroundPermissionsAsync),
    request: () => ifLocationIsOn(Location.requestForegroundPermissionsAsync),
  },
  camera: {
    check: () => ImagePicker.getCameraPermissionsAsync().then(toStatus),
    request: () => ImagePicker.requestCameraPermissionsAsync().then(toStatus),
  },
};
