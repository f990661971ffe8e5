/** For push notifications, use `pushPermission`. */
export type Permission = 'location' | 'camera';

/**
 * - `denied`: Not granted, but the app can still ask.
 * - `blocked`: The customer can only grant the permission in the settings of the phone or browser.
 * - `limited`: Access to only some photos. Can only occur if you add photos to `Permission`.
 * - `unavailable`: The phone's location services are switched off.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export type SystemPermissions = Record<Permission, Record<'check' | 'request', () => Promise<PermissionStatus>>>;

/**
 * 1 is yes, 0 no, and -1 not answered. Android can report 0 before the customer has answered, and browsers without
 * notifications always do.
 */
export type PushStatus = -1 | 0 | 1;

export type PushPermission = {
  status(): Promise<PushStatus>;
  request(): Promise<PushStatus>;
};
