/** Used only by tests, the gallery or an `index.ts`. @public */
export { EPaymentErrorCode, PaymentErrorTypes } from '@corvane/core/domain';

/** The sections of checkout, as an experiment names them when it changes their order. */
export enum CheckoutComponentNames {
  CUSTOMER_INFO = 'customerInfo',
  REVIEW_DETAILS = 'reviewDetails',
  PICKUP_INFO = 'pickupInfo',
  PAYMENT_PAGE = 'paymentPage',
}

export enum ECheckoutInputs {
  SIGN_UP = 'signup',
}

/** Values of `code` in the back end's errors for an order. */
export enum OrderErrorCodes {
  PAYMENT_FAILED = 'PAYMENT_FAILED',
  POS_FAILED = 'POS_FAILED',
  ORDER_FAILED = 'ORDER_FAILED',
}

export enum ENetworkError {
  FETCH_ERROR = 'FETCH_ERROR',
  NETWORK_ERROR = 'NETWORK_ERROR',
}
