export type Permission = 'location' | 'camera';

/**
 * - `denied`: Not granted, but the app can still ask.
 * - `blocked`: The customer can only grant the permission in the settings of the phone or browser.
 * - `limited`: Never occurs, because the app needs no photo access. Kept for `PermissionResult` in mobile/src/utils.
 * - `unavailable`: For example, the phone's location services are switched off.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

/** For each permission, functions that read its status or ask the customer for it. */
export type SystemPermissions = Record<Permission, Record<'check' | 'request', () => Promise<PermissionStatus>>>;

/**
 * -1: not answered, 0: denied, 1: granted. Also 0 on Android before the customer is asked, and in browsers without
 * notifications.
 */
export type PushStatus = -1 | 0 | 1;

export type PushPermission = {
  /** Reads the status without asking the customer. */
  status(): Promise<PushStatus>;
  request(): Promise<PushStatus>;
};
