import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import { type StoreAccess, stateOf } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import type { EndpointName } from '../createCoreApi';

/**
 * Endpoints whose calls continue after a sign-out, and whose responses stay cached. Add an endpoint here if its
 * responses don't depend on the customer. The last two groups are here for other reasons.
 */
const CALLS_KEPT_AFTER_SIGN_OUT = new Set<string>([
  // The app's version, and the content that editors write. `getGuestRewards` and `getEarnPoints` also load content, not
  // the customer's rewards or points.
  'getAppVersion',
  'getAssembledData',
  'getAlertBanner',
  'getPromotionBanner',
  'getGuestRewards',
  'getEarnPoints',
  'getLocationPromoInfo',
  'getStoreLocationServiceDetail',
  // Restaurants, menus and time slots. They are still needed, because the selected restaurant stays selected after a
  // sign-out.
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
  // Calls that send an order or check whether it was placed. These calls continue, because a sign-out doesn't cancel
  // the order.
  'postOrder',
  'checkPostOrderStatus',
  'checkPendingOrder',
] satisfies EndpointName[]);

const isOfCustomer = (endpointName = '') => !CALLS_KEPT_AFTER_SIGN_OUT.has(endpointName);

/**
 * Aborts the customer's calls and deletes their cached responses, because they could affect the next customer. Calls
 * that place an order continue, because a sign-out doesn't cancel the order.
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
