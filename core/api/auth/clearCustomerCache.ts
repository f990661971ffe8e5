import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import { type StoreAccess, stateOf } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import type { EndpointName } from '../createCoreApi';

/** Calls and cached data that a sign-out keeps. Add an endpoint if its responses don't depend on the customer. */
const CALLS_KEPT_AFTER_SIGN_OUT = new Set<string>([
  // Content. `getGuestRewards` and `getEarnPoints` don't load the customer's rewards or points either.
  'getAppVersion',
  'getAssembledData',
  'getAlertBanner',
  'getPromotionBanner',
  'getGuestRewards',
  'getEarnPoints',
  'getLocationPromoInfo',
  'getStoreLocationServiceDetail',
  // Restaurants, menus and time slots, because the restaurant stays selected.
  'getStoreList',
  'getViewMoreStoreList',
  'getStoresNearby',
  'getLocalTapList',
  'getUserStoreTapList',
  'getSodiumWarning',
  'getMenu',
  'getMenuData',
  'getMenuImages',
  'getUnavailableMenuItems',
  'refreshMenu',
  'clearCache',
  'getTimeSlots',
  'getNextAvailableTimeSlot',
  // Calls that can sign the customer out. If `clearCustomerCache` aborted them, the sign-out would stop halfway.
  'checkAuth',
  'logout',
  'deleteAccount',
  // Calls about a sent order, which a sign-out doesn't cancel.
  'postOrder',
  'checkPostOrderStatus',
  'checkPendingOrder',
] satisfies EndpointName[]);

const isOfCustomer = (endpointName = '') => !CALLS_KEPT_AFTER_SIGN_OUT.has(endpointName);

/** Aborts the customer's calls and deletes their cached responses, which could affect the next customer. */
export function clearCustomerCache(store: StoreAccess, { util, internalActions }: RootApi): void {
  const { queries, mutations } = stateOf(store).api;
  for (const call of store.dispatch(util.getRunningQueriesThunk())) {
    if (isOfCustomer(queries[call.queryCacheKey]?.endpointName)) call.abort();
  }
  for (const call of store.dispatch(util.getRunningMutationsThunk())) {
    if (isOfCustomer(call.arg.endpointName)) call.abort();
  }
  for (const [key, entry] of Object.entries(queries)) {
    if (!isOfCustomer(entry?.endpointName)) continue;
    store.dispatch(internalActions.removeQueryResult({ queryCacheKey: key as QueryCacheKey }));
  }
  for (const [key, entry] of Object.entries(mutations)) {
    if (!isOfCustomer(entry?.endpointName)) continue;
    store.dispatch(internalActions.removeMutationResult({ requestId: key, fixedCacheKey: key }));
  }
}
