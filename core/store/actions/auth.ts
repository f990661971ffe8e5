import { createAction } from '@reduxjs/toolkit';
import type { ELoginOptions } from '../../domain/enums/account';
import type { SuspendedOrder } from '../suspendedOrder';

/** The options of a sign-in or a sign-up. */
export type AuthInitPayload = {
  loginOption?: ELoginOptions;
  /**
   * The page that analytics logs as the start of the sign-in. If missing, the app also doesn't ask new customers for
   * the location permission.
   */
  originalRoute?: string;
  params?: { orderId?: string };
  /** True to complete a sign-in that was interrupted because the app was killed. */
  isResumed?: boolean;
  /** True if the customer must sign in again, because the session has ended. */
  hasSessionEnded?: boolean;
  /** Choices for the order, such as the tip, to restore if the same customer signs in again. */
  suspendedOrder?: SuspendedOrder;
};

/** The `type` of `authInit`, which starts a sign-in or a sign-up. */
export const AUTH_INIT = 'auth/authInit';
export const LOGOUT_SUCCESS = 'auth/logoutSuccess';
/** The `type` of `userAuthenticationStatusChanged`, which stores whether the customer is signed in. */
export const USER_AUTHENTICATION_STATUS_CHANGED = 'auth/userAuthenticationStatusChanged';
export const SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP = 'auth/saveLastSuccessfulTokenRetrievalTimeStamp';
/**
 * The `type` of `completeInitialLaunch`. Dispatched only on iOS, after the app has deleted the credentials of an
 * earlier installation.
 */
export const FIRST_LAUNCH = 'auth/firstLaunch';

/** Starts a sign-in or a sign-up. */
export const authInit = createAction<AuthInitPayload | undefined>(AUTH_INIT);
/** Dispatched when the customer is signed out, by themselves or by the app. */
export const logoutSuccess = createAction(LOGOUT_SUCCESS);
/**
 * Clears data such as the customer's profile and rewards from the state. Dispatched after the customer has deleted
 * their account.
 */
export const accountDeleted = createAction<{ customerId: string }>('auth/accountDeleted');
/**
 * Pass true while the order's choices, such as the tip, are kept only in memory. If the app restarts then, it can tell
 * the customer that they are lost.
 */
export const setChoicesLostOnRestart = createAction<boolean>('auth/orderLeftOver');
/**
 * Restores the tip and other choices for an unsent order after a new sign-in. Dispatch only if the same customer has
 * signed in again.
 */
export const restoreOrderChoices = createAction<SuspendedOrder>('auth/orderGivenBack');
/**
 * Dispatched when a guest has signed in. If they applied a promo code before, the next price request applies it again,
 * so that it counts for their account.
 */
export const guestSignedIn = createAction('auth/guestSignedIn');
/** Remembers whether the customer is signed in. */
export const userAuthenticationStatusChanged = createAction<{ isUserLoggedIn: boolean }>(
  USER_AUTHENTICATION_STATUS_CHANGED,
);
/** `true` means that the identity provider is down, so the app can't confirm the customer's sign-in. */
export const setProviderOutage = createAction<boolean>('auth/signInUnconfirmed');
/** Stores when the app last got the customer's token for a request. */
export const saveLastSuccessfulTokenRetrievalTimeStamp = createAction<{
  /** In Unix seconds. */
  lastSuccessfulTokenRetrievalTimeStamp: number;
}>(SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP);
/**
 * Stores that the app has deleted the credentials of an earlier installation (iOS only). Otherwise, the app could
 * delete new credentials at a later launch.
 */
export const completeInitialLaunch = createAction(FIRST_LAUNCH);
