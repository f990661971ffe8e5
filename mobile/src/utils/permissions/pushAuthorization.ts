import { pushPermission as notifications, type PushStatus } from '@corvane/platform';

/** The states of the permission to show notifications. "Authorization" doesn't mean a sign-in here. */
export const EAuthorizationStatus = {
  NOT_DETERMINED: -1,
  DENIED: 0,
  AUTHORIZED: 1,
} as const satisfies Record<string, PushStatus>;

/** Says whether the customer has allowed notifications. */
export type EAuthorizationStatus = PushStatus;

export const requestPushPermission = (): Promise<EAuthorizationStatus> => notifications.request();

/** Reads the permission without asking the customer for it. */
export const getPushAuthorizationStatus = (): Promise<EAuthorizationStatus> => notifications.status();
