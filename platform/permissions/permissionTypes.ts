/** The name of a permission that `permissions` checks or requests. For push notifications, use `pushPermission`. */
export type Permission = 'location' | 'camera';

/**
 * - `denied`: Not granted, but the app can still ask.
 * - `blocked`: The customer can only grant the permission in the settings of the phone or browser.
 * - `limited`: Access to only some photos. Can only occur if you add photos to `Permission`.
 * - `unavailable`: The phone's location services are switched off.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

/** For each permission, functions that read its status or ask the customer for it. */
export type SystemPermissions = Record<Permission, Record<'check' | 'request', () => Promise<PermissionStatus>>>;

/**
 * Whether the customer allows push notifications: 1 (yes), 0 (no) or -1 (not answered). Android can report 0, not -1,
 * before the customer has answered. Browsers without notifications also report 0.
 */
export type PushStatus = -1 | 0 | 1;

/** Functions that read or request the customer's permission for push notifications. */
export type PushPermission = {
  /** Reads the status without asking the customer. */
  status(): Promise<PushStatus>;
  request(): Promise<PushStatus>;
};
