import type { BaseQueryFn, EndpointBuilder } from '@reduxjs/toolkit/query';
import type { EReducerPath, ETagTypes } from '../../domain/enums/requestCache';
import type { ApiError, FavoriteError, PromoCodeError } from '../../domain/records/apiError';
import type { OrderSubmitMeta } from '../../domain/records/order';

/** Endpoints pass these options to RTK Query as `extraOptions`. */
export type EndpointOptions = {
  /** If false, the request is sent without the customer's token. Default: true. */
  needAuthToken?: boolean;
  /** If true and the remote flag `useV3` is on, the request goes to `baseUrl_V3`. */
  canUseV3?: boolean;
  /** In milliseconds. Default: `apiCallTimeout`. */
  timeout?: number;
  maxRetries?: number;
  /** If true, also retries after a `FETCH_ERROR`, such as a lost connection. Other retries don't depend on this. */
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
  /** Set this if the back end may get the `POST` twice. The app then repeats the call if the phone's sleep broke it. */
  isSafeToResend?: boolean;
  /** Set this if a retry after an error such as a 500 could spend money or points twice. */
  mustNotRetry?: boolean;
  /** If true, a signed-out customer's request isn't sent, because a member's order could become a guest's order. */
  requiresSignIn?: boolean;
  /** If true, the status 304 counts as a success without a body. */
  acceptsNotModified?: boolean;
  /** If true, resolves with `null` after a 404 or an empty body. For data that may not exist, such as saved cards. */
  acceptsNotFound?: boolean;
  /** True if the app doesn't need the body. Then plain text such as "Updated successfully" is a success, too. */
  isResponseBodyOptional?: boolean;
  /** For services that send the status 200 even after a failure. */
  isFailure?: (responseBody: unknown) => boolean;
  /** Replaces all `extraOptions` of the endpoint, except those for retries. */
  options?: Omit<EndpointOptions, 'maxRetries' | 'allowRetries'>;
};

export type CallError = ApiError &
  Partial<PromoCodeError & FavoriteError> & { name?: string; message?: string; code?: string };

/** RTK Query puts these details into Redux actions, so they must be serializable and contain no tokens. */
export type CallMeta = Partial<OrderSubmitMeta> & {
  request?: { url: string };
  response?: { status: number; headers: Record<string, string> };
};

export type Outcome<Data = unknown> =
  { data: Data; error?: undefined; meta?: CallMeta } | { data?: undefined; error: CallError; meta?: CallMeta };

export type RequestFunction = BaseQueryFn<ApiRequest, unknown, CallError, EndpointOptions, CallMeta>;

export type CacheTag = Exclude<ETagTypes, ETagTypes.GUEST_USER_REWARDS>;
export type ApiEndpointBuilder = EndpointBuilder<RequestFunction, CacheTag, EReducerPath.api>;
