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
  /**
   * The timeout in milliseconds, in place of `apiCallTimeout`. When this one expires, the error's status is
   * `FETCH_ERROR`, as after a lost connection, and not `TIMEOUT_ERROR`.
   */
  timeout?: number;
  maxRetries?: number;
  /** If true, the request is also retried after a `FETCH_ERROR`, such as a lost connection. */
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
   * For a `POST` that neither spends nor stores anything. If the phone falls asleep during the request, the app sends
   * the request again.
   */
  isSafeToResend?: boolean;
  /** For a request that spends money or points, for example. Replaces the endpoint's `maxRetries` with 0. */
  mustNotRetry?: boolean;
  /**
   * Doesn't send the request if the customer has been signed out, because the back end would treat it as a guest's
   * request.
   */
  requiresSignIn?: boolean;
  /** Treats the status 304 as a success without a body. */
  acceptsNotModified?: boolean;
  /**
   * For data that the customer may not have, such as saved cards. If the server responds with 404 or without a body,
   * the result is `null`. To accept an empty body but not a 404, use the parser `emptyBody` in `responseParsers.ts`
   * instead.
   */
  acceptsNotFound?: boolean;
  /**
   * For a change that the back end may confirm with plain text, such as "Updated successfully". Then the result is
   * `null`. If the body has `success: false` or `errors`, the call fails, even with status 200.
   */
  isResponseBodyOptional?: boolean;
  /** Returns true if the response body reports a failure. Needed for services that send the status 200 even then. */
  isFailure?: (responseBody: unknown) => boolean;
  /**
   * Used instead of the endpoint's `extraOptions`, not merged with them. Only the options for retries still come from
   * the endpoint.
   */
  options?: Omit<EndpointOptions, 'maxRetries' | 'allowRetries'>;
};

/**
 * The error of an API call. Besides the fields of `ApiError`, it may have those of a promo code error, of a favorites
 * error, or of an exception.
 */
export type CallError = ApiError &
  Partial<PromoCodeError & FavoriteError> & { name?: string; message?: string; code?: string };

/**
 * Details of a call beside its result, such as the response's headers. RTK Query adds them to the call's actions. So
 * they must be serializable, and must not contain the token from the request's headers.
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

/** The tags of cached responses. When a change invalidates a tag, RTK Query refetches the responses with this tag. */
export type CacheTag = Exclude<ETagTypes, ETagTypes.GUEST_USER_REWARDS>;
/** The type of `build`, with which endpoints are defined: `build.query(…)`, `build.mutation(…)`. */
export type ApiEndpointBuilder = EndpointBuilder<RequestFunction, CacheTag, EReducerPath.api>;
