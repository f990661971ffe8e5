import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import type { CoreConfig } from '../../CoreConfig';
import { ETagTypes } from '../../domain/enums/requestCache';
import type { RootApi } from '../client/createRootApi';
import { type StoreAccess, stateOf } from '../client/inSteps';

/** Their answers belong to a customer, though no cache key names one. A late one would fill a section again. */
const CUSTOMER_CALLS = [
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
    CUSTOMER_CALLS.includes(name) && !(name === 'getUserRewards' && shouldFetchGuestRewardsOnLogout);
  const running = store.dispatch(api.util.getRunningQueriesThunk());

  for (const [key, entry] of Object.entries(stateOf(store).api.queries)) {
    if (!isDropped(entry?.endpointName)) continue;
    running.find(({ queryCacheKey }) => queryCacheKey === key)?.abort();
    store.dispatch(api.internalActions.removeQueryResult({ queryCacheKey: key as QueryCacheKey }));
  }
  for (const call of store.dispatch(api.util.getRunningMutationsThunk())) {
    if (CUSTOMER_CALLS.includes(call.arg.endpointName)) call.abort();
  }
  if (shouldFetchGuestRewardsOnLogout) store.dispatch(api.util.invalidateTags([ETagTypes.USER_REWARDS]));
}
