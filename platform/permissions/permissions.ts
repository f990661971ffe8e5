import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import { openSettings } from './openSettings';

export type Permission = 'location' | 'camera' | 'photoLibrary';
/** "denied" can still be asked for; "blocked" only changes in the system's settings. */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';
export type LocationAccuracy = 'full' | 'reduced';

type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: string };

const SYSTEM: Record<Permission, { check(): Promise<Answer>; request(): Promise<Answer> }> = {
  location: {
    check: () => Location.getForegroundPermissionsAsync(),
    request: () => Location.requestForegroundPermissionsAsync(),
  },
  camera: {
    check: () => ImagePicker.getCameraPermissionsAsync(),
    request: () => ImagePicker.requestCameraPermissionsAsync(),
  },
  photoLibrary: {
    check: () => ImagePicker.getMediaLibraryPermissionsAsync(),
    request: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
  },
};

function toStatus({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const toAccuracy = ({ ios, android }: Location.LocationPermissionResponse): LocationAccuracy =>
  ios?.accuracy === 'reduced' || android?.accuracy === 'coarse' ? 'reduced' : 'full';

export const permissions = {
  check: async (permission: Permission) => toStatus(await SYSTEM[permission].check()),
  request: async (permission: Permission) => toStatus(await SYSTEM[permission].request()),
  checkLocationAccuracy: async () => toAccuracy(await Location.getForegroundPermissionsAsync()),
  /** Android asks again; iOS keeps the customer's choice until it is changed in the settings. */
  requestFullLocationAccuracy: async () => toAccuracy(await Location.requestForegroundPermissionsAsync()),
  openSettings,
};
