import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import { type StoreAccess, stateOf } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import type { EndpointName } from '../createCoreApi';

/**
 * These calls go on after a sign-out. Any other belongs to the customer who made it, so a new endpoint needs a place
 * here only if its answer must outlast them.
 */
const CALLS_FOR_EVERYONE = new Set<string>([
  // The app and its content.
  'getAppVersion',
  'getAssembledData',
  'getAlertBanner',
  'getPromotionBanner',
  'getGuestRewards',
  'getEarnPoints',
  'getLocationPromoInfo',
  'getStoreLocationServiceDetail',
  // The restaurants, and of the chosen one, which stays, the menu and the times.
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
  // The sign-out itself.
  'checkAuth',
  'logout',
  'deleteAccount',
  // An order that has been sent gets made and paid, whoever is there to hear of it.
  'postOrder',
  'checkPostOrderStatus',
  'checkPendingOrder',
] satisfies EndpointName[]);

const isOfCustomer = (endpointName = '') => !CALLS_FOR_EVERYONE.has(endpointName);

/**
 * Takes the customer's answers out of the cache, and gives up the calls that are under way: nothing that follows an
 * answer runs for the next customer.
 */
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
