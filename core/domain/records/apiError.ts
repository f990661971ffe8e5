import type { TallyErrorMeta } from './tally';

/**
 * The response's HTTP status, or the kind of failure. `CUSTOM_ERROR` stands for other problems, such as an unknown
 * address.
 */
export type ApiErrorStatus = number | 'FETCH_ERROR' | 'TIMEOUT_ERROR' | 'PARSING_ERROR' | 'CUSTOM_ERROR';

/** The error of a failed API call, with or without a response from the server. */
export type ApiError = {
  status: ApiErrorStatus;
  /** The body of the error response, or what the app has put here instead, such as a message for the customer. */
  data?: unknown;
  error?: unknown;
  /**
   * The latest attempt of this request wasn't sent, for example because the phone was offline. An earlier attempt may
   * have succeeded.
   */
  isUnsent?: boolean;
  /** The call failed because the customer's session has ended. */
  isSignedOut?: boolean;
  /** The token couldn't be renewed, because the identity provider is down. The customer stays signed in. */
  isSignInUnconfirmed?: boolean;
  /** The purchase or other change may have been made. So don't tell the customer that it has failed. */
  isOutcomeUnknown?: boolean;
  /**
   * The order was certainly not placed, neither by this attempt nor by an earlier one. So another order may be sent.
   */
  isNotPlaced?: boolean;
  /**
   * After a request for the order's price (tally): why it was rejected. After a failed cancellation: the order's id.
   */
  meta?: TallyErrorMeta & { orderId?: string };
};

/** The error if a promo code couldn't be applied or removed. */
export type PromoCodeError = {
  /** The promo code before the app converted it to upper case. */
  defaultPromocode?: string;
  errorCode: string;
  errorReasonCode: string;
  defaultErrorMessage: string;
  customerErrorMessage: string;
  status: ApiErrorStatus;
  isSignedOut?: boolean;
};

/** The error if a favorite dish or restaurant couldn't be saved or removed. */
export type FavoriteError = {
  defaultLocationId?: string;
  errorCode: string;
  errorReasonCode: string;
  defaultErrorMessage: string;
  status: ApiErrorStatus;
};
