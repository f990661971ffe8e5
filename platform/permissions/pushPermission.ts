import { getPermissionsAsync, type NotificationPermissionsStatus, requestPermissionsAsync } from 'expo-notifications';
import type { PushPermission, PushStatus } from './permissionTypes';

function toStatus({ granted, status }: NotificationPermissionsStatus): PushStatus {
  if (granted) return 1;
  return status === 'undetermined' ? -1 : 0;
}

export const pushPermission: PushPermission = {
  status: async () => toStatus(await getPermissionsAsync()),
  request: async () => toStatus(await requestPermissionsAsync()),
};
