import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import type { CoreConfig } from '../../CoreConfig';
import { ETagTypes } from '../../domain/enums/requestCache';
import type { RootApi } from '../client/createRootApi';
import { type StoreAccess, stateOf } from '../client/inSteps';

/** Queries whose answers belong to a customer, though their cache keys name none. */
const CUSTOMER_QUERIES = [
  'getUserInfo',
  'getUserPaymentCards',
  'getUserRewards',
  'getUserRewardsPoints',
  'getUserRewardsLoyaltyProfile',
  'getUserRewardsPointsActivity',
  'getRewardsCatalog',
  'getMyTeamsSurvey',
  'getOrderInfo',
  'loadMoreOrders',
];

/** Nothing of these is cached, but a late answer would fill a section again, or be told to whoever comes next. */
const CUSTOMER_MUTATIONS = [
  'getOrders',
  'getFavoriteItems',
  'getFavoriteLocation',
  'saveFavoriteItem',
  'removeFavoriteItem',
  'saveFavoriteLocation',
  'removeFavoriteLocation',
  'applyPromoCode',
  'getOfferQrCode',
  'updateUserInfo',
  'putMyTeamsSurvey',
  'uploadProfileAvatar',
  'removeUserAvatar',
  'removeUserPaymentCard',
  'editUserPaymentCard',
  'makeDefaultUserPaymentCard',
  'addCard',
  'addCardFiServ',
  'userCheckIn',
  'postOrderCheckIn',
  'cancelOrder',
  'postReceiptClaimNumber',
  'purchaseCertificate',
  'returnCertificate',
  'returnCertificateForRewards',
  'patchActivateOffer',
  'postRetrieveGiftCardBalance',
  'postRetrieveGiftCardPrepaidBalance',
  'nativePaymentFP',
  'nativePaymentFiServ',
];

/** Drops the cached answers, and stops those under way, so that the next customer on this phone sees none of them. */
export function forgetCustomerAnswers(
  store: StoreAccess,
  api: RootApi,
  { shouldFetchGuestRewardsOnLogout }: CoreConfig,
) {
  // Where guests have rewards, the list stays in the cache so that those who show it read it again.
  const isDropped = (name = '') =>
    CUSTOMER_QUERIES.includes(name) && !(name === 'getUserRewards' && shouldFetchGuestRewardsOnLogout);
  const running = store.dispatch(api.util.getRunningQueriesThunk());

  for (const [key, entry] of Object.entries(stateOf(store).api.queries)) {
    if (!isDropped(entry?.endpointName)) continue;
    running.find(({ queryCacheKey }) => queryCacheKey === key)?.abort();
    store.dispatch(api.internalActions.removeQueryResult({ queryCacheKey: key as QueryCacheKey }));
  }
  for (const call of store.dispatch(api.util.getRunningMutationsThunk())) {
    if (CUSTOMER_MUTATIONS.includes(call.arg.endpointName)) call.abort();
  }
  if (shouldFetchGuestRewardsOnLogout) store.dispatch(api.util.invalidateTags([ETagTypes.USER_REWARDS]));
}
