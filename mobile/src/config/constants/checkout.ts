/** Constants of the core that `config/index.ts` also exports. @public */
export { EPaymentErrorCode, PaymentErrorTypes } from '@corvane/core/domain';

/** The sections of checkout, by the names that an experiment uses to rearrange them. */
export enum CheckoutComponentNames {
  CUSTOMER_INFO = 'customerInfo',
  REVIEW_DETAILS = 'reviewDetails',
  PICKUP_INFO = 'pickupInfo',
  PAYMENT_PAGE = 'paymentPage',
}

/** The name of the field in the bag's slice that says whether checkout's sign-up checkbox is ticked. */
export enum ECheckoutInputs {
  SIGN_UP = 'signup',
}

/** Values of `code` in the back end's errors for an order. */
export enum OrderErrorCodes {
  PAYMENT_FAILED = 'PAYMENT_FAILED',
  POS_FAILED = 'POS_FAILED',
  ORDER_FAILED = 'ORDER_FAILED',
}

/** Unused. Only `config/index.ts` exports it. */
export enum ENetworkError {
  FETCH_ERROR = 'FETCH_ERROR',
  NETWORK_ERROR = 'NETWORK_ERROR',
}
