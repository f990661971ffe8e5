import type { OrderHistory, OrderHistoryResponse, OrderRecord } from './domain/records/order';
import type { TallyRequest } from './domain/records/tally';
import type { RootState } from './store/RootState';

/** What a build tells the core about its servers, its brand and the app's own services. */
export type CoreConfig = {
  brandId: string;
  sellingChannel: string;
  deviceId: string;

  baseUrl: string;
  baseUrl_V3: string;
  /** Lets endpoints use `baseUrl_V3` when the remote flag `useV3` agrees. */
  use_V3: boolean;
  /** Milliseconds. */
  apiCallTimeout?: string | number;
  apiCallDelay?: string | number;
  apiCallRetries?: string | number;
  expApiKey: string;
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
  arePastRewardsSupported: boolean;
  isV2ValidateDelivery: boolean;
  orderV4: boolean;
  torchinRewardsEnabled: boolean;

  logOnSignIn: {
    accountCreation: (originalRoute: string) => unknown;
    onFailure: (isSignUp: boolean, error: unknown, originalRoute?: string) => unknown;
  };
  /** Tells a customer who has just signed in that the profile could not be read. Answers whether to try again. */
  offerToReadProfileAgain: () => Promise<boolean>;
  logOnLogout: { analytics: (customerId: string, engageKey: string) => unknown };
  /** Told of every request that was sent. The address has no query and no card token. */
  logOnResponse?: (data: unknown, status: number, url: string) => void;
  /** The bot defence's headers. */
  getExtraHeaders?: () => Promise<Record<string, string>>;
  /** Shows the bot defence's challenge; "solved" means that it was passed. */
  processCaptcha?: (data: unknown, status: number, url: string) => Promise<string>;
  /** The fraud prevention's session id. */
  getSessionId: () => Promise<string | null | undefined>;

  utilities?: {
    order?: { formatOrderHistory?: (response: OrderHistoryResponse, orders: OrderRecord[]) => OrderHistory };
  };
  extraSelectors: { tallyPostBody: (state: RootState) => TallyRequest };
};
