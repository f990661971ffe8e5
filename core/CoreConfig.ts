import type { OrderHistory, OrderHistoryResponse, OrderRecord } from './domain/records/order';
import type { TallyRequest } from './domain/records/tally';
import type { RootState } from './store/RootState';

/** The settings and callbacks that the app passes to `initCore`. */
export type CoreConfig = {
  brandId: string;
  /**
   * The channel through which the customer orders, such as "MOBILE". Requests to the back end send it as the header
   * `channel-id`.
   */
  sellingChannel: string;
  deviceId: string;

  baseUrl: string;
  baseUrl_V3: string;
  /** If this setting and the remote flag `useV3` are on, many endpoints use `baseUrl_V3` instead of `baseUrl`. */
  use_V3: boolean;
  /** The default timeout of a request, in milliseconds. */
  apiCallTimeout?: string | number;
  /**
   * The pause before a retry, in milliseconds. `withRetries` multiplies it by the number of failures, and varies it
   * randomly (jitter).
   */
  apiCallDelay?: string | number;
  /** Limits the retries of a failed request. An endpoint can set a lower limit. */
  apiCallRetries?: string | number;
  expApiKey: string;
  /**
   * If true, requests to the back end send `oaAppCarry` as the header `CORV-CHANNEL`. An empty `oaAppCarry` isn't sent.
   */
  oaEnabled: boolean;
  /** The value of the header `CORV-CHANNEL`, for example "OA_APP_IOS". "OA" stands for "order ahead". */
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
  /** If true, the app loads all rewards of a member, including redeemed ones. */
  arePastRewardsSupported: boolean;
  /**
   * If true, the app sends the whole address to check whether a restaurant delivers there. Otherwise, the app sends
   * only the coordinates.
   */
  isV2ValidateDelivery: boolean;
  /**
   * If true, orders are sent to `/order/submit-v4`. Its response may lack details, so the app fills them in from its
   * own data.
   */
  orderV4: boolean;
  torchinRewardsEnabled: boolean;

  logOnSignIn: {
    accountCreation: (originalRoute: string) => unknown;
    onFailure: (isSignUp: boolean, error: unknown, originalRoute?: string) => unknown;
  };
  /**
   * Called if the profile can't be loaded after a sign-in. Asks the customer whether to try again, and resolves with
   * the answer.
   */
  offerToReadProfileAgain: () => Promise<boolean>;
  logOnLogout: { analytics: (customerId: string, engageKey: string) => unknown };
  /**
   * Called after each request, even a failed one. `status` is also 200 if no response came, so it doesn't prove a
   * success. `url` contains no query or card token.
   */
  logOnResponse?: (data: unknown, status: number, url: string) => void;
  /** Resolves with the headers that the bot protection needs. */
  getExtraHeaders?: () => Promise<Record<string, string>>;
  /**
   * Lets the bot protection handle a response with the status 403. Resolves with "solved" if the request can be sent
   * again.
   */
  processCaptcha?: (data: unknown, status: number, url: string) => Promise<string>;
  /** Resolves with the session id of the fraud prevention service. */
  getSessionId: () => Promise<string | null | undefined>;

  utilities?: {
    order?: { formatOrderHistory?: (response: OrderHistoryResponse, orders: OrderRecord[]) => OrderHistory };
  };
  /**
   * Selectors that the app passes to the core. `tallyPostBody` returns the body of the request for the order's price
   * (tally).
   */
  extraSelectors: { tallyPostBody: (state: RootState) => TallyRequest };
};
