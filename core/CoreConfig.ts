import type { OrderHistory, OrderHistoryResponse, OrderRecord } from './domain/records/order';
import type { TallyRequest } from './domain/records/tally';
import type { RootState } from './store/RootState';

/** The settings and callbacks that the app passes to `initCore`. */
export type CoreConfig = {
  brandId: string;
  /** The sales channel. Each request sends it as the header `channel-id`. */
  sellingChannel: string;
  deviceId: string;

  baseUrl: string;
  baseUrl_V3: string;
  /** If true, some endpoints use `baseUrl_V3` while the remote flag `useV3` is on. */
  use_V3: boolean;
  /** The timeout of a call, in milliseconds. */
  apiCallTimeout?: string | number;
  /** About how long to wait before the first retry, in milliseconds. The pause grows with each failure. */
  apiCallDelay?: string | number;
  /** The highest number of retries. An endpoint can allow fewer. */
  apiCallRetries?: string | number;
  expApiKey: string;
  /** If true, `oaAppCarry` is sent with each request, as the header `CORV-CHANNEL`. */
  oaEnabled: boolean;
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
  /** If true, the app loads a member's rewards of all statuses. */
  arePastRewardsSupported: boolean;
  /** If true, the delivery check sends the whole address. Otherwise, it sends only the coordinates. */
  isV2ValidateDelivery: boolean;
  /** If true, orders are sent to `/order/submit-v4`, whose response lacks some details. */
  orderV4: boolean;
  torchinRewardsEnabled: boolean;

  logOnSignIn: {
    accountCreation: (originalRoute: string) => unknown;
    onFailure: (isSignUp: boolean, error: unknown, originalRoute?: string) => unknown;
  };
  /** Called if the profile can't be read after a sign-in. Asks the customer, and resolves with `true` to retry. */
  offerToReadProfileAgain: () => Promise<boolean>;
  logOnLogout: { analytics: (customerId: string, engageKey: string) => unknown };
  /** Called after each request. The URL contains no query and no card token. */
  logOnResponse?: (data: unknown, status: number, url: string) => void;
  /** Resolves with the headers that the bot protection needs. */
  getExtraHeaders?: () => Promise<Record<string, string>>;
  /** Shows the challenge of the bot protection. Resolves with "solved" if the customer has passed it. */
  processCaptcha?: (data: unknown, status: number, url: string) => Promise<string>;
  /** Resolves with the session id of the fraud prevention service. */
  getSessionId: () => Promise<string | null | undefined>;

  utilities?: {
    order?: { formatOrderHistory?: (response: OrderHistoryResponse, orders: OrderRecord[]) => OrderHistory };
  };
  /** `tallyPostBody` returns the body of the request for the order's price (tally). */
  extraSelectors: { tallyPostBody: (state: RootState) => TallyRequest };
};
