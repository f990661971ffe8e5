import type { CoreConfig } from '@corvane/core';
import { crashReports, deviceInfo, os } from '@corvane/platform';
import { PerimeterX } from '../../libs/bot-defence/PerimeterX';
import { kountBridge } from '../../libs/fraud-session/kountBridge';
import { BuildConfig, isSwitchOn } from '../config/BuildConfig';
import { byBrand, isBrandIn } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { LOCATION_STORE_RESPONSE_SIZE_PER_QUERY } from '../config/constants/locations';
import { ORDER_ITEMS_INITIAL_COUNT, ORDER_ITEMS_PAGE_SIZE } from '../config/constants/orders';
import { SHOULD_SET_PUSH_STATE_ON_LOGOUT_BRANDS } from '../config/features/account';
import { SHOULD_LOG_ACCOUNT_CREATION_ON_SIGNUP } from '../config/features/analytics';
import { SET_FULFILLMENT_TIME_TO_ASAP_ON_ORDER_SUCCESS } from '../config/features/hours';
import { CLEAR_OFFERS_FROM_BAG_ON_LOGOUT, FETCH_GUEST_REWARDS_ON_LOGOUT, ZAQ_ONLY } from '../config/features/offers';
import { BRAND_WITH_OA_HEADER, USE_ORDER_V4 } from '../config/features/requests';
import { CHANNEL_ID, connectionMap, EXP_API_KEY } from './connection';
import { formatOrderHistory } from './formatOrderHistory';
import { postBody } from './select/tally';
import { logOnLogout, logOnSignIn, offerToReadProfileAgain } from './signInEvents';

const isIos = os === 'ios';
const platformChannel = isIos ? CHANNEL_ID.MOBILE_IOS : CHANNEL_ID.MOBILE_ANDROID;

export const coreConfig: CoreConfig = {
  brandId: BuildConfig.BACK_END_BRAND_ID,
  sellingChannel: isBrandIn(BRAND_IDS.Nobix) ? platformChannel : BuildConfig.SELLING_CHANNEL,
  deviceId: deviceInfo.uniqueId(),

  baseUrl: BuildConfig.BASE_API_URL,
  baseUrl_V3: BuildConfig.BASE_API_URL_V3,
  use_V3: isSwitchOn('USE_V3'),
  apiCallTimeout: BuildConfig.API_CALL_TIMEOUT,
  apiCallDelay: BuildConfig.API_CALL_DELAY,
  apiCallRetries: BuildConfig.API_CALL_RETRIES,
  expApiKey: EXP_API_KEY,
  oaEnabled: isBrandIn(BRAND_WITH_OA_HEADER),
  oaAppCarry: isIos ? BuildConfig.OA_APP_CARRY_IOS : BuildConfig.OA_APP_CARRY_AND,

  auth0Domain: BuildConfig.AUTH0_DOMAIN,
  auth0ClientId: isIos ? BuildConfig.AUTH0_IOS_CLIENT_ID : BuildConfig.AUTH0_ANDROID_CLIENT_ID,
  auth0Scope: 'openid offline_access email profile',
  auth0ConnectionMap: byBrand(connectionMap, connectionMap[BRAND_IDS.Mervos]),
  auth0SignUp: { screen_hint: 'signup' },
  auth0IsIDP: true,

  freedomPayUrl: BuildConfig.FREEDOM_PAY_BASE_API_URL,
  geocodingUrl: BuildConfig.GEOCODING_URL,
  googleApiKey: isIos ? BuildConfig.IOS_GOOGLE_API_KEY : BuildConfig.ANDROID_GOOGLE_API_KEY,
  cryptoKey: BuildConfig.CRYPTO_KEY,

  locationRadius: BuildConfig.LOCATION_RADIUS,
  locationsStoreResponseSizePerQuery: LOCATION_STORE_RESPONSE_SIZE_PER_QUERY,
  orderItemsInitialCount: ORDER_ITEMS_INITIAL_COUNT,
  orderItemsPageSize: ORDER_ITEMS_PAGE_SIZE,

  shouldClearOffersFromBagOnLogout: isBrandIn(CLEAR_OFFERS_FROM_BAG_ON_LOGOUT),
  shouldSetPushStateOnLogout: isBrandIn(SHOULD_SET_PUSH_STATE_ON_LOGOUT_BRANDS),
  shouldFetchGuestRewardsOnLogout: isBrandIn(FETCH_GUEST_REWARDS_ON_LOGOUT),
  shouldLogAccountCreationOnSignUp: isBrandIn(SHOULD_LOG_ACCOUNT_CREATION_ON_SIGNUP),
  shouldRemovePromocode: isBrandIn(ZAQ_ONLY),
  shouldSetFulfillmentTimeToASAP: isBrandIn(SET_FULFILLMENT_TIME_TO_ASAP_ON_ORDER_SUCCESS),
  arePastRewardsSupported: true,
  isV2ValidateDelivery: isBrandIn(BRAND_IDS.Nobix),
  orderV4: isBrandIn(USE_ORDER_V4),
  torchinRewardsEnabled: isSwitchOn('TORCHIN_REWARDS_ENABLED'),

  logOnSignIn,
  offerToReadProfileAgain,
  logOnLogout,
  logOnResponse: (_data, status, url) => crashReports.log(`logOnResponse: Status:${status} URL: ${url}`),
  getExtraHeaders: PerimeterX.getHTTPHeaders,
  processCaptcha: PerimeterX.handleErrorResponse,
  getSessionId: kountBridge.getSessionId,

  utilities: { order: { formatOrderHistory } },
  extraSelectors: { tallyPostBody: postBody },
};
