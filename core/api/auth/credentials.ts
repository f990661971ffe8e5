import { type Credentials, type IdentityClient, isProviderOutage, network } from '@corvane/platform';
import { getCurrentTimeInSeconds } from '../../rules/time/compareTimes';
import * as selectApp from '../../select/app';
import * as selectUser from '../../select/user';
import { completeInitialLaunch, signInUnconfirmed, userAuthenticationStatusChanged } from '../../store/actions/auth';
import type { RootState } from '../../store/RootState';
import { exceptionAsError, type StoreAccess, stateOf, unsentError, unsentUnauthorizedError } from '../client/call';
import type { CallError } from '../client/request';
import { AUTH_MODULE_EVENTS, DELETE_OLD_CREDENTIALS_MESSAGE, logAuthError, logAuthEvent } from './authLog';
import { checkIsTokenValid } from './tokenClaims';

/** Seconds. */
export const TOKEN_MIN_TTL = 100;

/** Credentials that can't be read say nothing: what the store knows still holds. */
export async function isUserLoggedIn(identity: IdentityClient, store: StoreAccess): Promise<boolean> {
  try {
    return await identity.hasValidCredentials(TOKEN_MIN_TTL);
  } catch (error) {
    logAuthError(AUTH_MODULE_EVENTS.CHECK_CREDENTIALS_ERROR, { error });
    return selectUser.isLoggedIn(stateOf(store));
  }
}

/** Pages that fail to load name this reason. */
function noteOutage(store: StoreAccess, isOut: boolean): void {
  if (selectUser.isSignInUnconfirmed(stateOf(store)) !== isOut) store.dispatch(signInUnconfirmed(isOut));
}

/**
 * Neither token nor error for a guest. A member's call never goes out without a token, as if it were a guest's: it ends
 * with this error. Only a refusal by the provider is a reason to sign anyone out, and only while the back end answers can
 * they order as a guest.
 */
export async function getToken(
  identity: IdentityClient,
  store: StoreAccess,
  doesBackEndAnswer: () => Promise<boolean>,
  refusedToken?: string,
): Promise<{ token?: string; error?: CallError }> {
  if (!(await isUserLoggedIn(identity, store))) return {};
  try {
    const { accessToken, idToken } = await identity.getCredentials(TOKEN_MIN_TTL, refusedToken);
    noteOutage(store, false);
    return { token: checkIsTokenValid(accessToken) ? accessToken : idToken };
  } catch (error) {
    const { isConnected } = await network.state();
    const isRefused = isConnected && !isProviderOutage(error);
    const isProviderAlone = isConnected && !isRefused && (await doesBackEndAnswer());
    noteOutage(store, isProviderAlone);
    if (isRefused) return { error: unsentUnauthorizedError(exceptionAsError(error)) };
    if (isProviderAlone) return { error: { ...unsentError('The token cannot be had now'), isSignInUnconfirmed: true } };
    logAuthError(AUTH_MODULE_EVENTS.NO_INTERNET_ON_GET_CREDENTIALS);
    return { error: unsentError('The phone is offline') };
  }
}

export const saveCredentials = (identity: IdentityClient, credentials: Credentials): Promise<void> =>
  identity.saveCredentials(credentials);

export async function clearCredentials(identity: IdentityClient): Promise<void> {
  try {
    await identity.clearCredentials();
  } catch (error) {
    logAuthError(AUTH_MODULE_EVENTS.CLEAR_CREDENTIALS_ERROR, { error });
    throw error;
  }
}

export async function updateAuthStatus(store: StoreAccess, identity: IdentityClient): Promise<boolean> {
  const isLoggedIn = await isUserLoggedIn(identity, store);
  store.dispatch(userAuthenticationStatusChanged({ isUserLoggedIn: isLoggedIn }));
  return isLoggedIn;
}

/** The iOS keychain outlives a removal of the app. */
export async function removeOldCredentialsOnFirstLaunch(
  store: StoreAccess,
  identity: IdentityClient,
  isOnIos: boolean,
): Promise<void> {
  const state = stateOf(store);
  if (!isOnIos || !selectApp.isFirstAppLaunch(state) || selectUser.userDetails(state).customerId) return;
  await clearCredentials(identity);
  store.dispatch(completeInitialLaunch());
  logAuthEvent(AUTH_MODULE_EVENTS.USER_LOGGED_OUT_BY_SYSTEM, { error: DELETE_OLD_CREDENTIALS_MESSAGE });
}

export function getLoginAndLastSuccessfulTokenTimeInSeconds(state: RootState) {
  const secondsSince = (time?: number | null) => (time ? getCurrentTimeInSeconds() - time : undefined);
  return {
    loginSecondsAgo: secondsSince(selectUser.getLoginTimeStamp(state)),
    lastAppUsage: secondsSince(selectUser.getLastSuccessfulTokenRetrievalTimeStamp(state)),
  };
}
