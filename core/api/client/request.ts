import type { BaseQueryFn, EndpointBuilder } from '@reduxjs/toolkit/query';
import type { EReducerPath, ETagTypes } from '../../domain/enums/requestCache';
import type { ApiError, FavoriteError, PromoCodeError } from '../../domain/records/apiError';
import type { OrderSubmitMeta } from '../../domain/records/order';

export type EndpointOptions = {
  /** Absent counts as true. */
  needAuthToken?: boolean;
  canUseV3?: boolean;
  /** Milliseconds. Replaces the general time-out, and ends in "FETCH_ERROR" instead of "TIMEOUT_ERROR". */
  timeout?: number;
  maxRetries?: number;
  /** Repeat also when no answer came. */
  allowRetries?: boolean;
  headers?: Record<string, string>;
};

export type QueryParams = Record<string, string | number | boolean | null | undefined>;

export type ApiRequest = {
  /** Relative to the back end's base address, or absolute. */
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  params?: QueryParams;
  /** Form data, or a value to send as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /** For what is sent and yet neither spends nor stores anything: it can be sent again when the phone has slept. */
  isSafeToResend?: boolean;
  /** It spends something, say. So a failed try is never repeated, whatever the endpoint declares. */
  mustNotRetry?: boolean;
  /** Must not go out as a guest's, even if its customer is signed out while it is under way. */
  requiresSignIn?: boolean;
  /** Takes 304 for a success without a body. */
  acceptsNotModified?: boolean;
  /**
   * For what a customer may not have. Some servers then answer with 404, or without a body. Both give null. Where only an
   * answer without a body says so, its shape takes `nothing`.
   */
  acceptsNotFound?: boolean;
  /**
   * For a change whose answer need not tell more than that it was made. Plain words, such as "Updated successfully", give
   * null. An answer with `success: false` or with `errors` is a refusal, whatever its status.
   */
  isResponseBodyOptional?: boolean;
  /** For a service that answers with status 200 also when it has failed. */
  isFailure?: (answer: unknown) => boolean;
  /** Replaces the endpoint's options, but for those of its repeats. */
  options?: Omit<EndpointOptions, 'maxRetries' | 'allowRetries'>;
};

/** Promo-code and favourites calls add their own members; an exception keeps its `name`, `message` and `code`. */
export type CallError = ApiError &
  Partial<PromoCodeError & FavoriteError> & { name?: string; message?: string; code?: string };

/** Plain data without the request's headers: it travels with every action of the call. */
export type CallMeta = Partial<OrderSubmitMeta> & {
  request?: { url: string };
  response?: { status: number; headers: Record<string, string> };
};

export type Outcome<Data = unknown> =
  { data: Data; error?: undefined; meta?: CallMeta } | { data?: undefined; error: CallError; meta?: CallMeta };

export type RequestFunction = BaseQueryFn<ApiRequest, unknown, CallError, EndpointOptions, CallMeta>;

export type CacheTag = Exclude<ETagTypes, ETagTypes.GUEST_USER_REWARDS>;
export type ApiEndpointBuilder = EndpointBuilder<RequestFunction, CacheTag, EReducerPath.api>;
