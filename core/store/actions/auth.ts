import { createAction } from '@reduxjs/toolkit';
import type { ELoginOptions } from '../../domain/enums/account';
import type { SuspendedOrder } from '../suspendedOrder';

export type AuthInitPayload = {
  loginOption?: ELoginOptions;
  originalRoute?: string;
  params?: { orderId?: string };
  /** The app had ended while the sign-in page was open, and the page's return has started it again. */
  isResumed?: boolean;
  /** The customer didn't ask for this sign-in. */
  hasSessionEnded?: boolean;
  /** What they had chosen for their order. */
  suspendedOrder?: SuspendedOrder;
};

export const AUTH_INIT = 'auth/authInit';
export const LOGOUT_SUCCESS = 'auth/logoutSuccess';
export const USER_AUTHENTICATION_STATUS_CHANGED = 'auth/userAuthenticationStatusChanged';
export const SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP = 'auth/saveLastSuccessfulTokenRetrievalTimeStamp';
export const FIRST_LAUNCH = 'auth/firstLaunch';

export const authInit = createAction<AuthInitPayload | undefined>(AUTH_INIT);
export const logoutSuccess = createAction(LOGOUT_SUCCESS);
export const accountDeleted = createAction<{ customerId: string }>('auth/accountDeleted');
/** Whether an order lies there whose customer's session has ended, and who may yet get their choices back. */
export const setOrderSuspended = createAction<boolean>('auth/orderLeftOver');
/** For nobody but the customer who has left it. A tip or an offer that they have chosen since stays. */
export const suspendedOrderRestored = createAction<SuspendedOrder>('auth/orderGivenBack');
/** From here on the back end takes every call for the member's. */
export const guestSignedIn = createAction('auth/guestSignedIn');
export const userAuthenticationStatusChanged = createAction<{ isUserLoggedIn: boolean }>(
  USER_AUTHENTICATION_STATUS_CHANGED,
);
/** Whether the identity provider, though the phone is online, can't renew the customer's token. */
export const signInUnconfirmed = createAction<boolean>('auth/signInUnconfirmed');
/** The time is in Unix seconds. */
export const saveLastSuccessfulTokenRetrievalTimeStamp = createAction<{
  lastSuccessfulTokenRetrievalTimeStamp: number;
}>(SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP);
export const completeInitialLaunch = createAction(FIRST_LAUNCH);
