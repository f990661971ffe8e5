import { createAction } from '@reduxjs/toolkit';
import type { ELoginOptions } from '../../domain/enums/account';
import type { SuspendedOrder } from '../suspendedOrder';

export type AuthInitPayload = {
  loginOption?: ELoginOptions;
  /** For analytics. If missing, the app also doesn't ask new customers for the location permission. */
  originalRoute?: string;
  params?: { orderId?: string };
  /** True to complete a sign-in that was interrupted because the app was killed. */
  isResumed?: boolean;
  hasSessionEnded?: boolean;
  /** Choices such as the tip, to restore if the same customer signs in again. */
  suspendedOrder?: SuspendedOrder;
};

export const AUTH_INIT = 'auth/authInit';
export const LOGOUT_SUCCESS = 'auth/logoutSuccess';
export const USER_AUTHENTICATION_STATUS_CHANGED = 'auth/userAuthenticationStatusChanged';
export const SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP = 'auth/saveLastSuccessfulTokenRetrievalTimeStamp';
export const FIRST_LAUNCH = 'auth/firstLaunch';

/** Starts a sign-in or a sign-up. */
export const authInit = createAction<AuthInitPayload | undefined>(AUTH_INIT);
/** Dispatched when the customer is signed out, by themselves or by the app. */
export const logoutSuccess = createAction(LOGOUT_SUCCESS);
/** Deletes the customer's profile and rewards from the state. The account was deleted before. */
export const accountDeleted = createAction<{ customerId: string }>('auth/accountDeleted');
/** True while choices such as the tip are only in memory. After a restart, the app can then say that they are lost. */
export const setChoicesLostOnRestart = createAction<boolean>('auth/orderLeftOver');
/** Restores choices such as the tip. Only dispatch this if the same customer has signed in again. */
export const restoreOrderChoices = createAction<SuspendedOrder>('auth/orderGivenBack');
/** The next price request then applies the guest's promo code again, so that it counts for their account. */
export const guestSignedIn = createAction('auth/guestSignedIn');
export const userAuthenticationStatusChanged = createAction<{ isUserLoggedIn: boolean }>(
  USER_AUTHENTICATION_STATUS_CHANGED,
);
/** True if the identity provider is down, so that the app can't confirm the customer's sign-in. */
export const setProviderOutage = createAction<boolean>('auth/signInUnconfirmed');
export const saveLastSuccessfulTokenRetrievalTimeStamp = createAction<{
  /** In Unix seconds. */
  lastSuccessfulTokenRetrievalTimeStamp: number;
}>(SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP);
/** iOS only. Without this, the app could delete new credentials as those of an earlier installation. */
export const completeInitialLaunch = createAction(FIRST_LAUNCH);
