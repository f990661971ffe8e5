import { pushPermission as notifications, type PushStatus } from '@corvane/platform';

/** Whether the customer has allowed notifications. */
export const EAuthorizationStatus = {
  NOT_DETERMINED: -1,
  DENIED: 0,
  AUTHORIZED: 1,
} as const satisfies Record<string, PushStatus>;

export type EAuthorizationStatus = PushStatus;

/** Asks the customer for the permission to show notifications. */
export const requestPushPermission = (): Promise<EAuthorizationStatus> => notifications.request();

/** Reads the permission without asking the customer for it. */
export const getPushAuthorizationStatus = (): Promise<EAuthorizationStatus> => notifications.status();
