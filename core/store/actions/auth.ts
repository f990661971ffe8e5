import { createAction } from '@reduxjs/toolkit';
import type { ELoginOptions } from '../../domain/enums/account';
import type { SuspendedOrder } from '../suspendedOrder';

export type AuthInitPayload = {
  loginOption?: ELoginOptions;
  originalRoute?: string;
  params?: { orderId?: string };
  /**
   * True if the app was killed while the customer was on the sign-in page. The app then completes this sign-in instead
   * of opening the page again.
   */
  isResumed?: boolean;
  /** True if the customer must sign in again, because the back end has ended the session. */
  hasSessionEnded?: boolean;
  /** What the customer had chosen for the order before the session ended. */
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
/** Dispatched after the customer's account was deleted. */
export const accountDeleted = createAction<{ customerId: string }>('auth/accountDeleted');
/**
 * Set to true when the back end has ended the session, and the app keeps the customer's choices for the order, such as
 * the tip, in memory until the next sign-in.
 */
export const setOrderSuspended = createAction<boolean>('auth/orderLeftOver');
/**
 * Restores the choices that the customer had made for the order before the back end ended the session. Dispatch this
 * only if the same customer has signed in again. A tip or an offer that the customer has chosen since isn't replaced.
 */
export const suspendedOrderRestored = createAction<SuspendedOrder>('auth/orderGivenBack');
/** Dispatched as soon as a guest has signed in. From now on, the back end treats every call as the member's. */
export const guestSignedIn = createAction('auth/guestSignedIn');
/** Stores whether the customer is signed in. */
export const userAuthenticationStatusChanged = createAction<{ isUserLoggedIn: boolean }>(
  USER_AUTHENTICATION_STATUS_CHANGED,
);
/**
 * Dispatched with `true` if the identity provider can't renew the customer's token although the phone is online, and
 * with `false` when it can again.
 */
export const signInUnconfirmed = createAction<boolean>('auth/signInUnconfirmed');
/** Stores when the app last received a token, in Unix seconds. */
export const saveLastSuccessfulTokenRetrievalTimeStamp = createAction<{
  lastSuccessfulTokenRetrievalTimeStamp: number;
}>(SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP);
/** Dispatched after the first start on iOS has removed the credentials of an earlier installation. */
export const completeInitialLaunch = createAction(FIRST_LAUNCH);
