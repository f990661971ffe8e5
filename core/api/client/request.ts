import type { BaseQueryFn, EndpointBuilder } from '@reduxjs/toolkit/query';
import type { EReducerPath, ETagTypes } from '../../domain/enums/requestCache';
import type { ApiError, FavoriteError, PromoCodeError } from '../../domain/records/apiError';
import type { OrderSubmitMeta } from '../../domain/records/order';

/** How the requests of an endpoint are sent. Endpoints pass these options to RTK Query as `extraOptions`. */
export type EndpointOptions = {
  /** If false, the request is sent without the customer's token. Default: true. */
  needAuthToken?: boolean;
  /** Allows version 3 of the API: the request goes to `baseUrl_V3` if the remote flag `useV3` is on. */
  canUseV3?: boolean;
  /** The timeout in milliseconds. Replaces the default, `apiCallTimeout`. */
  timeout?: number;
  maxRetries?: number;
  /**
   * If true, the request is retried after a `FETCH_ERROR`, such as a lost connection. Retries after other failures
   * don't depend on this option.
   */
  allowRetries?: boolean;
  headers?: Record<string, string>;
};

export type QueryParams = Record<string, string | number | boolean | null | undefined>;

export type ApiRequest = {
  /** Absolute, or relative to the back end's base URL. */
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  params?: QueryParams;
  /** Form data, or a value to send as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /**
   * True if the back end may safely receive this `POST` twice. The app then sends it again if the connection broke
   * while the phone slept.
   */
  isSafeToResend?: boolean;
  /**
   * If true, the app doesn't retry the request after an error such as a 500. Set this if a retry could spend money or
   * points twice.
   */
  mustNotRetry?: boolean;
  /**
   * If true, the request isn't sent when the customer is signed out. Otherwise, a member's order could be placed as a
   * guest's order.
   */
  requiresSignIn?: boolean;
  /** If true, the status 304 counts as a success without a body. */
  acceptsNotModified?: boolean;
  /**
   * If true, the call resolves with `null` after a 404 or an empty body. For data that may not exist, such as saved
   * cards.
   */
  acceptsNotFound?: boolean;
  /**
   * True if the app doesn't need the response body. Then the body can also be plain text, such as "Updated
   * successfully".
   */
  isResponseBodyOptional?: boolean;
  /** Returns true if the response body reports a failure. Needed for services that send the status 200 even then. */
  isFailure?: (responseBody: unknown) => boolean;
  /**
   * If set, this request uses these options instead of the endpoint's `extraOptions`. The two aren't merged. Only the
   * options for retries still come from the endpoint.
   */
  options?: Omit<EndpointOptions, 'maxRetries' | 'allowRetries'>;
};

/**
 * The error of an API call: an `ApiError`, with more fields for promo codes, favorites and thrown JavaScript errors.
 */
export type CallError = ApiError &
  Partial<PromoCodeError & FavoriteError> & { name?: string; message?: string; code?: string };

/**
 * Details of a call, such as the response's headers. RTK Query puts them into Redux actions, so they must be
 * serializable and contain no tokens.
 */
export type CallMeta = Partial<OrderSubmitMeta> & {
  request?: { url: string };
  response?: { status: number; headers: Record<string, string> };
};

/** What a request resolves with: the response body as `data`, or an `error`. */
export type Outcome<Data = unknown> =
  { data: Data; error?: undefined; meta?: CallMeta } | { data?: undefined; error: CallError; meta?: CallMeta };

/** The type of RTK Query's `baseQuery` in this app: a function that sends a request and resolves with its `Outcome`. */
export type RequestFunction = BaseQueryFn<ApiRequest, unknown, CallError, EndpointOptions, CallMeta>;

/** The cache tags of RTK Query that endpoints can use: all `ETagTypes` except `GUEST_USER_REWARDS`, which is unused. */
export type CacheTag = Exclude<ETagTypes, ETagTypes.GUEST_USER_REWARDS>;
/** The type of `build`, with which endpoints are defined: `build.query(…)`, `build.mutation(…)`. */
export type ApiEndpointBuilder = EndpointBuilder<RequestFunction, CacheTag, EReducerPath.api>;
