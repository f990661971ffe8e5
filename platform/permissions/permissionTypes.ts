export type Permission = 'location' | 'camera';

/**
 * "denied" can still be asked for; "blocked" only changes in the system's settings; "unavailable" means that the
 * phone's location services are switched off.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export type SystemPermissions = Record<Permission, Record<'check' | 'request', () => Promise<PermissionStatus>>>;

/** -1 not asked yet, 0 denied, 1 authorised. */
export type PushStatus = -1 | 0 | 1;

export type PushPermission = {
  /** Never asks. */
  status(): Promise<PushStatus>;
  request(): Promise<PushStatus>;
};
