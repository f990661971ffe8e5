import type { PushPermission } from './permissionTypes';

const STATUS = { default: -1, denied: 0, granted: 1 } as const;
const isSupported = typeof Notification !== 'undefined';

const status = async () => (isSupported ? STATUS[Notification.permission] : 0);

/** Reads or requests the customer's permission for the browser's notifications. */
export const pushPermission: PushPermission = {
  status,
  async request() {
    if (!isSupported) return 0;
    if (navigator.userActivation?.isActive) return STATUS[await Notification.requestPermission()];
    // Ask at the next press, because Firefox and Safari don't show the question without a press.
    addEventListener('click', () => void Notification.requestPermission(), { capture: true, once: true });
    return status();
  },
};
