import type { OrderHistory, OrderHistoryResponse, OrderRecord } from './domain/records/order';
import type { TallyRequest } from './domain/records/tally';
import type { RootState } from './store/RootState';

export type CoreConfig = {
  brandId: string;
  /** Such as "MOBILE". Sent to the back end as the header `channel-id`. */
  sellingChannel: string;
  deviceId: string;

  baseUrl: string;
  baseUrl_V3: string;
  /** If this setting and the remote flag `useV3` are on, many endpoints use `baseUrl_V3` instead of `baseUrl`. */
  use_V3: boolean;
  /** In milliseconds. An endpoint can set another timeout. */
  apiCallTimeout?: string | number;
  /** In milliseconds. `withRetries` multiplies this pause by the number of failures, and varies it randomly. */
  apiCallDelay?: string | number;
  /** Limits the retries of a failed request. An endpoint can set a lower limit. */
  apiCallRetries?: string | number;
  expApiKey: string;
  /** If true, requests to the back end send `oaAppCarry` as the header `CORV-CHANNEL`. */
  oaEnabled: boolean;
  /** Such as "OA_APP_IOS". If empty, the header isn't sent. */
  oaAppCarry: string;

  auth0Domain: string;
  auth0ClientId: string;
  auth0Scope: string;
  auth0ConnectionMap: string;
  auth0SignUp: Record<string, string>;
  auth0IsIDP: boolean;

  freedomPayUrl: string;
  geocodingUrl: string;
  googleApiKey: string;
  cryptoKey: string;

  locationRadius: string | number;
  locationsStoreResponseSizePerQuery: number;
  orderItemsInitialCount: number;
  orderItemsPageSize: number;

  shouldClearOffersFromBagOnLogout: boolean;
  shouldSetPushStateOnLogout: boolean;
  shouldFetchGuestRewardsOnLogout: boolean;
  shouldLogAccountCreationOnSignUp: boolean;
  shouldRemovePromocode: boolean;
  shouldSetFulfillmentTimeToASAP: boolean;
  /** If true, the app also loads a member's redeemed rewards. */
  arePastRewardsSupported: boolean;
  /** If true, the delivery check sends the whole address, not only its coordinates. */
  isV2ValidateDelivery: boolean;
  /** If true, orders are sent to `/order/submit-v4`, and the app fills in details that its response lacks. */
  orderV4: boolean;
  torchinRewardsEnabled: boolean;

  logOnSignIn: {
    accountCreation: (originalRoute: string) => unknown;
    onFailure: (isSignUp: boolean, error: unknown, originalRoute?: string) => unknown;
  };
  /** Called if the profile can't be loaded after a sign-in. Resolves with true to try again. */
  offerToReadProfileAgain: () => Promise<boolean>;
  logOnLogout: { analytics: (customerId: string, engageKey: string) => unknown };
  /** Called after each request. `status` is 200 even if no response came. `url` has no query and no card token. */
  logOnResponse?: (data: unknown, status: number, url: string) => void;
  /** Resolves with the headers that the bot protection needs. */
  getExtraHeaders?: () => Promise<Record<string, string>>;
  /** Lets the bot protection handle a 403. Resolves with "solved" if the request can be sent again. */
  processCaptcha?: (data: unknown, status: number, url: string) => Promise<string>;
  /** Resolves with the session id of the fraud prevention service. */
  getSessionId: () => Promise<string | null | undefined>;

  utilities?: {
    order?: { formatOrderHistory?: (response: OrderHistoryResponse, orders: OrderRecord[]) => OrderHistory };
  };
  extraSelectors: { tallyPostBody: (state: RootState) => TallyRequest };
};
