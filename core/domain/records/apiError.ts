import type { TallyErrorMeta } from './tally';

export type ApiErrorStatus = number | 'FETCH_ERROR' | 'TIMEOUT_ERROR' | 'PARSING_ERROR' | 'CUSTOM_ERROR';

/** How a call fails. */
export type ApiError = {
  status: ApiErrorStatus;
  /** The answer's body for an HTTP status; otherwise whatever the endpoint attaches. */
  data?: unknown;
  error?: unknown;
  /** The request never left the phone, so it has had no effect. */
  isUnsent?: boolean;
  /** The back end no longer accepts the customer's token. They are signed out, and the sign-in page opens. */
  isSignedOut?: boolean;
  /** The identity provider can't renew the customer's token now, and without it nothing is sent. They stay signed in. */
  isSignInUnconfirmed?: boolean;
  /** What was to happen once may have happened: no answer came to it, or none to an earlier try of the same order. */
  isOutcomeUnknown?: boolean;
  /** It is certain that the order was not placed, by an earlier try either, so that a new one may go out. */
  isNotPlaced?: boolean;
  /** Why a pricing call was refused, or which order could not be cancelled. */
  meta?: TallyErrorMeta & { orderId?: string };
};

export type PromoCodeError = {
  /** The code as it was typed. */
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
