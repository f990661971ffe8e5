export { AUTH_MODULE_EVENTS, AUTH_MODULE_METRICS_TAG, DELETE_OLD_CREDENTIALS_MESSAGE } from './auth/authLog';
export type { SignInResult } from './auth/createAuthApi';
export { getLoginAndLastSuccessfulTokenTimeInSeconds, TOKEN_MIN_TTL } from './auth/credentials';
export { AUTH0_AUDIENCE, checkIsTokenValid, geTokenMetadata, isFilledString } from './auth/tokenClaims';
export type { DiscountArgs } from './bag/createDiscountLoader';
export type { TallyArgs } from './checkout/createTallyApi';
export { addHeaders } from './client/addHeaders';
export { createBaseQuery } from './client/createBaseQuery';
export * from './client/fetchUntilSuccess';
export { withJitter } from './client/pause';
export * from './client/remoteConfigGate';
export type { CallError, CallMeta, EndpointOptions } from './client/request';
export { waitBriefly } from './client/waitBriefly';
export * from './createCoreApi';
export { getMyTeamsReplies } from './customer/teams';
export {
  REMOVE_FAVORITE_LOCATION,
  removeFromFavoriteLocationAction,
  SAVE_FAVORITE_LOCATION,
  saveToFavoriteLocationAction,
} from './favorites/createFavoriteLocationApi';
export type { CertificateArgs } from './loyalty/createRewardsCatalogApi';
export type { UnavailableItemsResult } from './menu/createMenuApi';
export { type MenuArgs, withAutoDiscounts } from './menu/createMenuLoader';
export { resetHappyHourPrices } from './menu/mapAutoDiscountsOnMenu';
export * from './order/formatOrderHistoryDefault';
export type { PostOrderArgs } from './order/orderRecords';
export { isOrderStatusInconclusive } from './order/orderStatus';
export type { AddCardMeta } from './payment/cardEndpoints';
export type { PlaceArgs } from './places/deliveryAddress';
export * from './places/GeolocationService';
