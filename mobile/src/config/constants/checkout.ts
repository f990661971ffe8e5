/** The names by which an experiment rearranges checkout's sections. */
export enum CheckoutComponentNames {
  CUSTOMER_INFO = 'customerInfo',
  REVIEW_DETAILS = 'reviewDetails',
  PICKUP_INFO = 'pickupInfo',
  PAYMENT_PAGE = 'paymentPage',
}

/** The `bag` slice stores the checkbox for e-mail offers under this name. */
export enum ECheckoutInputs {
  SIGN_UP = 'signup',
}

export enum OrderErrorCodes {
  PAYMENT_FAILED = 'PAYMENT_FAILED',
  POS_FAILED = 'POS_FAILED',
  ORDER_FAILED = 'ORDER_FAILED',
}
