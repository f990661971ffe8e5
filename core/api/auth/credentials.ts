import { type Credentials, type IdentityClient, isProviderOutageError, network } from '@corvane/platform';
import { getCurrentTimeInSeconds } from '../../rules/time/compareTimes';
import * as selectApp from '../../select/app';
import * as selectUser from '../../select/user';
import { completeInitialLaunch, setProviderOutage, userAuthenticationStatusChanged } from '../../store/actions/auth';
import type { RootState } from '../../store/RootState';
import { exceptionAsError, type StoreAccess, stateOf, unsentError, unsentUnauthorizedError } from '../client/call';
import type { CallError } from '../client/request';
import { AUTH_MODULE_EVENTS, DELETE_OLD_CREDENTIALS_MESSAGE, logAuthError, logAuthEvent } from './authLog';
import { checkIsTokenValid } from './tokenClaims';

/** In seconds. A token that expires within this time is renewed before it is used. */
export const TOKEN_MIN_TTL = 100;

/** True if the phone has credentials that are valid or can be renewed. */
export async function isUserLoggedIn(identity: IdentityClient, store: StoreAccess): Promise<boolean> {
  try {
    return await identity.hasValidCredentials(TOKEN_MIN_TTL);
  } catch (error) {
    logAuthError(AUTH_MODULE_EVENTS.CHECK_CREDENTIALS_ERROR, { error });
    // If the credentials can't be read, don't return `false`, because this could sign the customer out.
    return selectUser.isLoggedIn(stateOf(store));
  }
}

/** If only the identity provider is down, but not the back end, the app can let members continue as guests. */
function storeProviderOutage(store: StoreAccess, isOnlyProviderDown: boolean): void {
  if (selectUser.isSignInUnconfirmed(stateOf(store)) !== isOnlyProviderDown)
    store.dispatch(setProviderOutage(isOnlyProviderDown));
}

/**
 * Resolves with the `token` for a request, or with `{}` for a guest. After an `error`, don't send the request, because
 * the back end would treat the customer as a guest. An `error` with the status 401 signs the customer out.
 */
export async function getToken(
  identity: IdentityClient,
  store: StoreAccess,
  isBackEndReachable: () => Promise<boolean>,
  rejectedToken?: string,
): Promise<{ token?: string; error?: CallError }> {
  if (!(await isUserLoggedIn(identity, store))) return {};
  try {
    const { accessToken, idToken } = await identity.getCredentials(TOKEN_MIN_TTL, rejectedToken);
    storeProviderOutage(store, false);
    // Send the id token if the access token isn't meant for the back end or lacks the customer's id.
    return { token: checkIsTokenValid(accessToken) ? accessToken : idToken };
  } catch (error) {
    const { isConnected } = await network.state();
    if (isConnected && !isProviderOutageError(error)) {
      storeProviderOutage(store, false);
      return { error: unsentUnauthorizedError(exceptionAsError(error)) };
    }
    const isOnlyProviderDown = isConnected && (await isBackEndReachable());
    storeProviderOutage(store, isOnlyProviderDown);
    if (isOnlyProviderDown)
      return { error: { ...unsentError('The identity provider is down'), isSignInUnconfirmed: true } };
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

/** Signs out customers who have reinstalled the app, because the iOS keychain keeps a deleted app's credentials. */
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

/** Returns how many seconds ago the customer signed in and the app last used their token. */
export function getLoginAndLastSuccessfulTokenTimeInSeconds(state: RootState) {
  const secondsSince = (time?: number | null) => (time ? getCurrentTimeInSeconds() - time : undefined);
  return {
    loginSecondsAgo: secondsSince(selectUser.getLoginTimeStamp(state)),
    lastAppUsage: secondsSince(selectUser.getLastSuccessfulTokenRetrievalTimeStamp(state)),
  };
}
