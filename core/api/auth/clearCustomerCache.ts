import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import { type StoreAccess, stateOf } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import type { EndpointName } from '../createCoreApi';

/**
 * Endpoints that a sign-out leaves alone: their calls aren't aborted, and their responses stay in the cache. Add a new
 * endpoint here if its responses don't depend on the customer.
 */
const CALLS_FOR_EVERYONE = new Set<string>([
  // The app's version, and the texts, images and banners that editors write.
  'getAppVersion',
  'getAssembledData',
  'getAlertBanner',
  'getPromotionBanner',
  'getGuestRewards',
  'getEarnPoints',
  'getLocationPromoInfo',
  'getStoreLocationServiceDetail',
  // Restaurants, menus and time slots. The selected restaurant stays selected after a sign-out.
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
  // The calls that sign the customer out. They must not abort themselves.
  'checkAuth',
  'logout',
  'deleteAccount',
  // The back end prepares and charges a sent order even after a sign-out, so the app must still find out whether it was
  // placed.
  'postOrder',
  'checkPostOrderStatus',
  'checkPendingOrder',
] satisfies EndpointName[]);

const isOfCustomer = (endpointName = '') => !CALLS_FOR_EVERYONE.has(endpointName);

/**
 * Removes the customer's responses from the cache and aborts the customer's calls, so that they can't affect the next
 * customer. The endpoints in `CALLS_FOR_EVERYONE` are left alone, such as the one that places an order.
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
