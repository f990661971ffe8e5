import type { PushPermission } from './permissionTypes';

const STATUS = { default: -1, denied: 0, granted: 1 } as const;
const isSupported = typeof Notification !== 'undefined';

const status = async () => (isSupported ? STATUS[Notification.permission] : 0);

export const pushPermission: PushPermission = {
  status,
  async request() {
    if (!isSupported) return 0;
    if (navigator.userActivation?.isActive) return STATUS[await Notification.requestPermission()];
    // Firefox and Safari only show the question after a press.
    addEventListener('click', () => void Notification.requestPermission(), { capture: true, once: true });
    return status();
  },
};
