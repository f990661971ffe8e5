/** The sections of checkout, by the names that an experiment uses to rearrange them. */
export enum CheckoutComponentNames {
  CUSTOMER_INFO = 'customerInfo',
  REVIEW_DETAILS = 'reviewDetails',
  PICKUP_INFO = 'pickupInfo',
  PAYMENT_PAGE = 'paymentPage',
}

/** The name of checkout's checkbox for e-mail offers. The `bag` slice stores the checkbox's value under this name. */
export enum ECheckoutInputs {
  SIGN_UP = 'signup',
}

/** Values of `code` in the back end's errors when an order couldn't be placed. */
export enum OrderErrorCodes {
  PAYMENT_FAILED = 'PAYMENT_FAILED',
  POS_FAILED = 'POS_FAILED',
  ORDER_FAILED = 'ORDER_FAILED',
}
