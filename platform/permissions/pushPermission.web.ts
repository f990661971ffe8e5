import type { PushPermission } from './pushTypes';

const STATUS = { default: -1, denied: 0, granted: 1 } as const;
const isSupported = typeof Notification !== 'undefined';

export const pushPermission: PushPermission = {
  status: async () => (isSupported ? STATUS[Notification.permission] : 0),
  request: async () => (isSupported ? STATUS[await Notification.requestPermission()] : 0),
};
