import { pushPermission as notifications, type PushStatus } from '@corvane/platform';

/** The permission to show notifications, not a sign-in. */
export const EAuthorizationStatus = {
  NOT_DETERMINED: -1,
  DENIED: 0,
  AUTHORIZED: 1,
} as const satisfies Record<string, PushStatus>;

export type EAuthorizationStatus = PushStatus;

export const requestPushPermission = (): Promise<EAuthorizationStatus> => notifications.request();

/** Doesn't ask the customer. */
export const getPushAuthorizationStatus = (): Promise<EAuthorizationStatus> => notifications.status();
