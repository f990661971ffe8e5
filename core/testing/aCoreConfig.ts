import { buildValues } from '@corvane/platform';
import type { CoreConfig } from '../CoreConfig';
import type { TallyRequest } from '../domain/records/tally';
import { coreSelect } from '../select/coreSelect';
import type { RootState } from '../store/RootState';

const key = (name: string) => String(buildValues[name]);

/** The app's own request contains more, such as offers. */
function tallyPostBody(state: RootState): TallyRequest {
  const scheduled = coreSelect.checkout.scheduledTime(state);
  return {
    locationId: coreSelect.user.storeId(state),
    fulfillmentType: coreSelect.user.orderOption(state),
    isAsap: !scheduled,
    requestedDateTime: scheduled,
    products: state.bag.items.map(({ categoryValidity, listName, displayName, index, ...product }) => product),
  };
}

/** For the brand under test. Requests go to the simulated back end (sandbox). */
export const aCoreConfig = (fields: Partial<CoreConfig> = {}): CoreConfig => ({
  brandId: key('BRAND_ID'),
  sellingChannel: key('SELLING_CHANNEL'),
  deviceId: 'test-device',

  baseUrl: key('BASE_API_URL'),
  baseUrl_V3: key('BASE_API_URL_V3'),
  use_V3: true,
  apiCallTimeout: key('API_CALL_TIMEOUT'),
  apiCallRetries: key('API_CALL_RETRIES'),
  apiCallDelay: 0,
  expApiKey: key('ANDROID_EXP_API_KEY'),
  oaEnabled: true,
  oaAppCarry: key('OA_APP_CARRY_AND'),

  auth0Domain: key('AUTH0_DOMAIN'),
  auth0ClientId: key('AUTH0_ANDROID_CLIENT_ID'),
  auth0Scope: 'openid offline_access email profile',
  auth0ConnectionMap: 'test-connection',
  auth0SignUp: { screen_hint: 'signup' },
  auth0IsIDP: true,

  freedomPayUrl: key('FREEDOM_PAY_BASE_API_URL'),
  geocodingUrl: key('GEOCODING_URL'),
  googleApiKey: key('ANDROID_GOOGLE_API_KEY'),
  cryptoKey: key('CRYPTO_KEY'),

  locationRadius: key('LOCATION_RADIUS'),
  locationsStoreResponseSizePerQuery: 10,
  orderItemsInitialCount: 105,
  orderItemsPageSize: 21,

  shouldClearOffersFromBagOnLogout: false,
  shouldSetPushStateOnLogout: false,
  shouldFetchGuestRewardsOnLogout: false,
  shouldLogAccountCreationOnSignUp: false,
  shouldRemovePromocode: false,
  shouldSetFulfillmentTimeToASAP: false,
  arePastRewardsSupported: true,
  isV2ValidateDelivery: false,
  orderV4: true,
  torchinRewardsEnabled: false,

  logOnSignIn: { accountCreation: () => {}, onFailure: () => {} },
  offerToReadProfileAgain: async () => false,
  logOnLogout: { analytics: () => {} },
  getSessionId: async () => 'test-fraud-session',
  extraSelectors: { tallyPostBody },
  ...fields,
});
