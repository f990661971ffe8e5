import type { BaseQueryFn, EndpointBuilder } from '@reduxjs/toolkit/query';
import type { EReducerPath, ETagTypes } from '../../domain/enums/requestCache';
import type { ApiError, FavoriteError, PromoCodeError } from '../../domain/records/apiError';
import type { OrderSubmitMeta } from '../../domain/records/order';

export type EndpointOptions = {
  /** If false, the request is sent without the customer's token. Default: true. */
  needAuthToken?: boolean;
  /** If true, the request goes to `baseUrl_V3` while the remote flag `useV3` is on. */
  canUseV3?: boolean;
  /**
   * The timeout in milliseconds. Replaces `apiCallTimeout`. When it expires, the status is `FETCH_ERROR` instead of
   * `TIMEOUT_ERROR`.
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
   * the result is `null`. If a 404 must remain an error, allow `emptyBody` in `responseParsers.ts` instead.
   */
  acceptsNotFound?: boolean;
  /**
   * For a change whose response contains nothing that the app needs. If the response is plain text, such as "Updated
   * successfully", the result is `null`. If the body has `success: false` or `errors`, the call fails, even with status
   * 200.
   */
  isResponseBodyOptional?: boolean;
  /** Returns true if the response body reports a failure. For a service that responds with status 200 even then. */
  isFailure?: (responseBody: unknown) => boolean;
  /** Replaces the endpoint's options, except those for retries. */
  options?: Omit<EndpointOptions, 'maxRetries' | 'allowRetries'>;
};

/**
 * The error of an API call. Calls for promo codes and favorites add fields of their own. If an exception was thrown,
 * the error has the exception's `name`, `message` and `code`.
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

export type RequestFunction = BaseQueryFn<ApiRequest, unknown, CallError, EndpointOptions, CallMeta>;

/** The tags of cached responses. When a change invalidates a tag, RTK Query refetches the responses with this tag. */
export type CacheTag = Exclude<ETagTypes, ETagTypes.GUEST_USER_REWARDS>;
export type ApiEndpointBuilder = EndpointBuilder<RequestFunction, CacheTag, EReducerPath.api>;
