import type { IdentityClient } from '@corvane/platform';
import type { BaseQueryApi } from '@reduxjs/toolkit/query';
import type { CoreConfig } from '../../CoreConfig';
import { ELoginOptions, EPushState } from '../../domain/enums/account';
import { ENGAGE_KEYS } from '../../feedback/engageKeys';
import { apptentiveCustomerPersonData } from '../../feedback/personData';
import { getFormattedUniqueDeviceId, isAndroid } from '../../rules/device';
import * as selectUser from '../../select/user';
import { authInit, logoutSuccess, setOrderSuspended, userAuthenticationStatusChanged } from '../../store/actions/auth';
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

/** Takes what else belongs to the customer out of the store. */
const forgettingSteps = ({ dispatch, getState }: StoreAccess, { config }: AuthServices, report?: () => unknown) => [
  // Reports take a while, and an app that is closed meanwhile must not keep the orders.
  () => [clearFulfilledOrders(), clearAllOrders(), clearFavoriteItems()].map(dispatch),
  () => config.shouldClearOffersFromBagOnLogout && dispatch(clearOffersFromBagAction()),
  () => config.shouldRemovePromocode && dispatch(removeAppliedPromoCode()),
  // Whoever signs in next may be asked about notifications again, but never gets them back by themselves.
  () => {
    const isOff = selectUser.pushState(stateOf({ getState })) === EPushState.DISABLED;
    return config.shouldSetPushStateOnLogout && !isOff && dispatch(setPushState(undefined));
  },
  () => dispatch(saveState()),
  () => report?.(),
  () => apptentiveCustomerPersonData(getFormattedUniqueDeviceId(config.deviceId)),
];

/** Runs every step, whatever fails, so that the customer always ends signed out; then rejects with the first failure. */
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

export function endSession(store: StoreAccess, services: AuthServices, report?: () => unknown): Promise<void> {
  // Started first, because a browser opens the provider's page only within the press, and awaited last: the customer is
  // forgotten at once, also offline.
  const leavingProvider = isAndroid ? services.identity.clearSession() : Promise.resolve();
  leavingProvider.catch(() => undefined);
  return runAll([
    // The keystore comes first: an answer that arrived while it works would fill the emptied profile again.
    () => clearCredentials(services.identity),
    () => {
      // In one go, because whatever is asked for from here on is asked by a guest.
      clearCustomerCache(store, services.api);
      signOutInStore(store);
    },
    ...forgettingSteps(store, services, report),
    () => leavingProvider,
  ]);
}

/** For a start that finds a customer's data and no credentials. Its calls are a guest's, and go on. */
export const clearLostSession = (store: StoreAccess, services: AuthServices) =>
  runAll([() => signOutInStore(store), ...forgettingSteps(store, services)]);

export const performLogout = (store: StoreAccess, stateBefore: RootState, services: AuthServices): Promise<void> =>
  endSession(store, services, () =>
    services.config.logOnLogout.analytics(customerIdOf(stateBefore), ENGAGE_KEYS.LOGOUT),
  );

/** The back end no longer accepts the customer's token: signs them out and asks them to sign in again. */
export async function signOutBySystem(context: BaseQueryApi, refusal: Outcome, services: AuthServices): Promise<void> {
  const hasCredentials = await isUserLoggedIn(services.identity, context);
  const state = stateOf(context);
  // Whoever has lost them while the app ran still seems signed in, and all their calls would be refused.
  if (!hasCredentials && !selectUser.isLoggedIn(state)) return;
  const { loginSecondsAgo, lastAppUsage } = getLoginAndLastSuccessfulTokenTimeInSeconds(state);
  logAuthError(AUTH_MODULE_EVENTS.USER_LOGGED_OUT_BY_SYSTEM, {
    error: refusal.error,
    url: urlForLog(refusal.meta?.request?.url) || context.endpoint,
    loginTimeInSeconds: loginSecondsAgo,
    lastSuccessfulTokenRetrievalInSeconds: lastAppUsage,
  });
  const suspendedOrder = createSuspendedOrder(state);
  // Before the provider's pages open, under which Android may end the app.
  if (suspendedOrder) context.dispatch(setOrderSuspended(true));
  await performLogout(context, state, services).catch((error) =>
    logAuthError(AUTH_MODULE_EVENTS.AUTH_ERROR, { error }),
  );
  context.dispatch(
    authInit({ loginOption: ELoginOptions.SIGNIN, hasSessionEnded: true, suspendedOrder: suspendedOrder }),
  );
}
