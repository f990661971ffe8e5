import type { IdentityClient } from '@corvane/platform';
import type { BaseQueryApi } from '@reduxjs/toolkit/query';
import type { CoreConfig } from '../../CoreConfig';
import { ELoginOptions, EPushState } from '../../domain/enums/account';
import { ENGAGE_KEYS } from '../../feedback/engageKeys';
import { apptentiveCustomerPersonData } from '../../feedback/personData';
import { getFormattedUniqueDeviceId, isAndroid } from '../../rules/device';
import * as selectUser from '../../select/user';
import {
  authInit,
  logoutSuccess,
  setChoicesLostOnRestart,
  userAuthenticationStatusChanged,
} from '../../store/actions/auth';
import { clearOffersFromBagAction, removeAppliedPromoCode } from '../../store/actions/bag';
import { clearFavoriteItems } from '../../store/actions/favoriteItems';
import { clearAllOrders, clearFulfilledOrders } from '../../store/actions/order';
import { setPushState } from '../../store/actions/userData';
import type { RootState } from '../../store/RootState';
import { saveState } from '../../store/saveState';
import { createSuspendedOrder } from '../../store/suspendedOrder';
import { type StoreAccess, stateOf } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import type { Outcome } from '../client/request';
import { urlForLog } from '../client/urls';
import { AUTH_MODULE_EVENTS, logAuthError } from './authLog';
import { clearCustomerCache } from './clearCustomerCache';
import { clearCredentials, getLoginAndLastSuccessfulTokenTimeInSeconds, isUserLoggedIn } from './credentials';

export type AuthServices = { api: RootApi; config: CoreConfig; identity: IdentityClient };

export const customerIdOf = (state: RootState): string => selectUser.userDetails(state).customerId ?? '';

function signOutInStore({ dispatch }: StoreAccess): void {
  dispatch(userAuthenticationStatusChanged({ isUserLoggedIn: false }));
  dispatch(logoutSuccess());
}

/** Returns the steps that a sign-out runs after `signOutInStore`, such as clearing the orders. */
const clearingSteps = ({ dispatch, getState }: StoreAccess, { config }: AuthServices, report?: () => unknown) => [
  // First, because the app may be closed before the other steps. The next customer must not see these orders.
  () => [clearFulfilledOrders(), clearAllOrders(), clearFavoriteItems()].map(dispatch),
  () => config.shouldClearOffersFromBagOnLogout && dispatch(clearOffersFromBagAction()),
  () => config.shouldRemovePromocode && dispatch(removeAppliedPromoCode()),
  () => {
    // Delete the notification setting, so that the app asks the next customer. But keep "off", because the next sign-in
    // would turn notifications on.
    const isOff = selectUser.pushState(stateOf({ getState })) === EPushState.DISABLED;
    return config.shouldSetPushStateOnLogout && !isOff && dispatch(setPushState(undefined));
  },
  () => dispatch(saveState()),
  () => report?.(),
  () => apptentiveCustomerPersonData(getFormattedUniqueDeviceId(config.deviceId)),
];

/** Runs all steps even if some fail, so that the customer is always signed out. Then rejects with the first failure. */
async function runAll(steps: (() => unknown)[]): Promise<void> {
  const failures: unknown[] = [];
  for (const step of steps) {
    try {
      await step();
    } catch (failure) {
      failures.push(failure);
    }
  }
  if (failures.length > 0) throw failures[0];
}

/** Signs out on this device. On Android, also ends the identity provider's session, which iOS doesn't keep. */
export function endSession(store: StoreAccess, services: AuthServices, report?: () => unknown): Promise<void> {
  // The web app usually imitates Android, so browsers also run this line. Call `clearSession` before any `await`, or
  // the browser could block the sign-out window.
  const providerSignOut = isAndroid ? services.identity.clearSession() : Promise.resolve();
  providerSignOut.catch(() => undefined);
  return runAll([
    // Delete the credentials first, or a request during the sign-out could store this customer's profile again.
    () => clearCredentials(services.identity),
    () => {
      // No `await` between these calls, or a new request could escape `clearCustomerCache`.
      clearCustomerCache(store, services.api);
      signOutInStore(store);
    },
    ...clearingSteps(store, services, report),
    // Last, because the provider's sign-out page can stay open for long.
    () => providerSignOut,
  ]);
}

/** Signs out a customer whose credentials are missing when the app starts. */
export const clearLostSession = (store: StoreAccess, services: AuthServices) =>
  runAll([() => signOutInStore(store), ...clearingSteps(store, services)]);

export const performLogout = (store: StoreAccess, stateBefore: RootState, services: AuthServices): Promise<void> =>
  endSession(store, services, () =>
    services.config.logOnLogout.analytics(customerIdOf(stateBefore), ENGAGE_KEYS.LOGOUT),
  );

/** Signs out a member after a call has failed with the status 401, and asks them to sign in again. */
export async function signOutBySystem(
  context: BaseQueryApi,
  rejection: Outcome,
  services: AuthServices,
): Promise<void> {
  const hasCredentials = await isUserLoggedIn(services.identity, context);
  const state = stateOf(context);
  const isAlreadySignedOut = !hasCredentials && !selectUser.isLoggedIn(state);
  if (isAlreadySignedOut) return;
  const { loginSecondsAgo, lastAppUsage } = getLoginAndLastSuccessfulTokenTimeInSeconds(state);
  logAuthError(AUTH_MODULE_EVENTS.USER_LOGGED_OUT_BY_SYSTEM, {
    error: rejection.error,
    url: urlForLog(rejection.meta?.request?.url) || context.endpoint,
    loginTimeInSeconds: loginSecondsAgo,
    lastSuccessfulTokenRetrievalInSeconds: lastAppUsage,
  });
  // Kept in memory only, and restored after the sign-in.
  const suspendedOrder = createSuspendedOrder(state);
  // Set this now, because Android may kill the app during the sign-out.
  if (suspendedOrder) context.dispatch(setChoicesLostOnRestart(true));
  await performLogout(context, state, services).catch((error) =>
    logAuthError(AUTH_MODULE_EVENTS.AUTH_ERROR, { error }),
  );
  context.dispatch(authInit({ loginOption: ELoginOptions.SIGNIN, hasSessionEnded: true, suspendedOrder }));
}
