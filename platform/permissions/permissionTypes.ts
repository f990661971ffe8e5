export type Permission = 'location' | 'camera';

/**
 * - `denied`: The app can ask for the permission.
 * - `blocked`: The customer can only grant the permission in the system's settings.
 * - `limited`: The customer has only allowed access to some photos. The location and the camera never have this status.
 * - `unavailable`: The phone's location services are switched off.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

/** For each permission, functions that read its status or ask the customer for it. */
export type SystemPermissions = Record<Permission, Record<'check' | 'request', () => Promise<PermissionStatus>>>;

/** -1: not asked yet, 0: denied, or not supported by the browser, 1: granted. */
export type PushStatus = -1 | 0 | 1;

/** The permission to send push notifications. */
export type PushPermission = {
  /** Reads the status without asking the customer. */
  status(): Promise<PushStatus>;
  request(): Promise<PushStatus>;
};
