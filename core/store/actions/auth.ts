import { createAction } from '@reduxjs/toolkit';
import type { ELoginOptions } from '../../domain/enums/account';
import type { SuspendedOrder } from '../suspendedOrder';

/** The options of a sign-in or a sign-up. */
export type AuthInitPayload = {
  loginOption?: ELoginOptions;
  /** The page on which the customer has started the sign-in. */
  originalRoute?: string;
  params?: { orderId?: string };
  /**
   * True if the app was killed while the customer was on the sign-in page. The app then completes this sign-in instead
   * of opening the page again.
   */
  isResumed?: boolean;
  /** True if the customer must sign in again, because the back end has ended the session. */
  hasSessionEnded?: boolean;
  /**
   * The customer's choices for the order before the session ended, such as the tip. If the same customer signs in
   * again, the app can restore them.
   */
  suspendedOrder?: SuspendedOrder;
};

// The types of some of the actions below.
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
 * Stores whether the app keeps the customer's choices for the order, such as the tip, in memory. It does so after the
 * back end has ended the session, until the customer signs in again.
 */
export const setOrderSuspended = createAction<boolean>('auth/orderLeftOver');
/**
 * Restores the choices that the customer had made for the order before the back end ended the session. Dispatch this
 * only if the same customer has signed in again. A tip or an offer that the customer has chosen since isn't replaced.
 */
export const suspendedOrderRestored = createAction<SuspendedOrder>('auth/orderGivenBack');
/**
 * Dispatched as soon as a guest has signed in. From now on, the back end treats every call as the member's. So a promo
 * code that the guest has entered must be applied again.
 */
export const guestSignedIn = createAction('auth/guestSignedIn');
/** Stores whether the customer is signed in. */
export const userAuthenticationStatusChanged = createAction<{ isUserLoggedIn: boolean }>(
  USER_AUTHENTICATION_STATUS_CHANGED,
);
/**
 * Stores whether the identity provider is down. If it is, the app gets no token for a signed-in customer, who can then
 * only order as a guest.
 */
export const signInUnconfirmed = createAction<boolean>('auth/signInUnconfirmed');
/** Stores when the app last had a valid token for a request, in Unix seconds. */
export const saveLastSuccessfulTokenRetrievalTimeStamp = createAction<{
  lastSuccessfulTokenRetrievalTimeStamp: number;
}>(SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP);
/**
 * Stores that the first start of the app is over. Only iOS needs this: on the first start, the app deletes the
 * credentials of an earlier installation, which iOS keeps.
 */
export const completeInitialLaunch = createAction(FIRST_LAUNCH);
