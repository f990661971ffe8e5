import { createAction } from '@reduxjs/toolkit';
import type { ELoginOptions } from '../../domain/enums/account';
import type { SuspendedOrder } from '../suspendedOrder';

/** The options of a sign-in or a sign-up. */
export type AuthInitPayload = {
  loginOption?: ELoginOptions;
  /** The page that analytics logs as the start of the sign-in. The customer's real page can be a different one. */
  originalRoute?: string;
  params?: { orderId?: string };
  /** True to complete a sign-in that was interrupted because the app was killed. */
  isResumed?: boolean;
  /** True if the customer must sign in again, because the session has ended. */
  hasSessionEnded?: boolean;
  /** Choices for the order, such as the tip, to restore if the same customer signs in again. */
  suspendedOrder?: SuspendedOrder;
};

// Each constant is the `type` of an action below.
/** The `type` of `authInit`, which starts a sign-in or a sign-up. */
export const AUTH_INIT = 'auth/authInit';
export const LOGOUT_SUCCESS = 'auth/logoutSuccess';
export const USER_AUTHENTICATION_STATUS_CHANGED = 'auth/userAuthenticationStatusChanged';
export const SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP = 'auth/saveLastSuccessfulTokenRetrievalTimeStamp';
/** The `type` of `completeInitialLaunch`, which is dispatched only on iOS. */
export const FIRST_LAUNCH = 'auth/firstLaunch';

/** Starts a sign-in or a sign-up. */
export const authInit = createAction<AuthInitPayload | undefined>(AUTH_INIT);
/** Dispatched when the customer is signed out, by themselves or by the app. */
export const logoutSuccess = createAction(LOGOUT_SUCCESS);
export const accountDeleted = createAction<{ customerId: string }>('auth/accountDeleted');
/** Only sets a flag. The flag is true while the app remembers choices like the tip after the session has ended. */
export const setOrderSuspended = createAction<boolean>('auth/orderLeftOver');
/**
 * Restores the choices for the order, such as the tip, after a sign-in. Dispatch this only if the same customer has
 * signed in again.
 */
export const restoreSuspendedOrder = createAction<SuspendedOrder>('auth/orderGivenBack');
/**
 * Dispatched as soon as a guest has signed in. Marks their promo code, because the app must apply the code again for
 * their account.
 */
export const guestSignedIn = createAction('auth/guestSignedIn');
/** Stores whether the customer is signed in. */
export const userAuthenticationStatusChanged = createAction<{ isUserLoggedIn: boolean }>(
  USER_AUTHENTICATION_STATUS_CHANGED,
);
/** Stores whether the app can't confirm the sign-in, because the identity provider is down. */
export const setProviderOutage = createAction<boolean>('auth/signInUnconfirmed');
/** Stores when the app last used the customer's token for a request, in Unix seconds. */
export const saveLastSuccessfulTokenRetrievalTimeStamp = createAction<{
  lastSuccessfulTokenRetrievalTimeStamp: number;
}>(SAVE_LAST_SUCCESSFUL_TOKEN_RETRIEVAL_TIMESTAMP);
/** Stores that the app has deleted old credentials on iOS. The keychain keeps credentials even after an uninstall. */
export const completeInitialLaunch = createAction(FIRST_LAUNCH);
