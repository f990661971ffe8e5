import type { TallyErrorMeta } from './tally';

/** `CUSTOM_ERROR` stands for other problems, such as an unknown address. */
export type ApiErrorStatus = number | 'FETCH_ERROR' | 'TIMEOUT_ERROR' | 'PARSING_ERROR' | 'CUSTOM_ERROR';

export type ApiError = {
  status: ApiErrorStatus;
  /** The response body, or what the app has put here instead, such as a message for the customer. */
  data?: unknown;
  error?: unknown;
  /** The latest attempt wasn't sent, for example while offline. An earlier attempt may have succeeded. */
  isUnsent?: boolean;
  /** The customer's session has ended. */
  isSignedOut?: boolean;
  /** The identity provider is down, so the token couldn't be renewed. The customer stays signed in. */
  isSignInUnconfirmed?: boolean;
  /** The purchase or other change may have been made, so don't say that it has failed. */
  isOutcomeUnknown?: boolean;
  /** Neither this attempt nor an earlier one has placed the order, so the customer may try again. */
  isNotPlaced?: boolean;
  /** Why the price was rejected. After a failed cancellation: the order's id. */
  meta?: TallyErrorMeta & { orderId?: string };
};

export type PromoCodeError = {
  /** As typed, before it was converted to upper case. */
  defaultPromocode?: string;
  errorCode: string;
  errorReasonCode: string;
  defaultErrorMessage: string;
  customerErrorMessage: string;
  status: ApiErrorStatus;
  isSignedOut?: boolean;
};

export type FavoriteError = {
  defaultLocationId?: string;
  errorCode: string;
  errorReasonCode: string;
  defaultErrorMessage: string;
  status: ApiErrorStatus;
};
