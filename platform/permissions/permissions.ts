import * as Location from 'expo-location';
import { openSettings } from './openSettings';
import type { Permission } from './permissionTypes';
import { systemPermissions } from './systemPermissions';

/** `reduced`: The customer only allows an approximate position. */
export type LocationAccuracy = 'full' | 'reduced';

const toAccuracy = ({ ios, android }: Location.LocationPermissionResponse): LocationAccuracy =>
  ios?.accuracy === 'reduced' || android?.accuracy === 'coarse' ? 'reduced' : 'full';

export const permissions = {
  check: (permission: Permission) => systemPermissions[permission].check(),
  request: (permission: Permission) => systemPermissions[permission].request(),
  checkLocationAccuracy: async () => toAccuracy(await Location.getForegroundPermissionsAsync()),
  openSettings,
};
