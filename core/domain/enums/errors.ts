export enum TALLY_EXCEPTION_CODE {
  TIME_OUT_ERROR = 'TIMEOUT_ERROR',
  PRODUCT_AVAILABILITY_EXCEPTION_CODE = 'PRODUCT_AVAILABILITY_EXCEPTION_CODE',
  ITEMS_OR_MODIFIERS_ARE_FAILED = 'ITEMS_OR_MODIFIERS_ARE_FAILED',
  PRICE_CHANGE_ERROR_CODE = 'PRICE_CHANGE_ERROR_CODE',
  OFFER_VALIDATION_ERROR = 'OFFER_VALIDATION_ERROR',
  PICKUP_TIME_VALIDATION_ERROR_CODE = 'INVALID_PICKUP_TIME',
  ORDER_MAX_VALUE_VALIDATION_ERROR_CODE = 'ORDER_MAX_VALUE_VALIDATION_ERROR_CODE',
  NETWORK_ERROR = 'NETWORK_ERROR',
  LOCATION_FACILITY_VALIDATION_ERROR_CODE = 'LOCATION_FACILITY_VALIDATION_ERROR_CODE',
}

/** `ORDER_MAX_VALUE_VALIDATION_ERROR_CODE` can also mean too many products. */
export enum CheckoutErrorCode {
  MAX_AMOUNT_ERROR_CODE = 'EXCEEDED_MAX_ORDER_AMOUNT',
}

/** The body of the response if the customer's region is blocked. */
export enum GeolocationErrorData {
  RESTRICTED_GEO_ERROR = 'Geo restricted',
}

/** The back end's texts for gift card errors. Don't reword them, because the app compares them. */
export enum FIXED_ERROR_MESSAGES {
  ZERO_BALANCE = 'Card has zero balance',
  CARD_IN_USE = 'Card is in use',
  INACTIVE = 'Card inactive',
  /** From the app itself: the balance is too low for the whole order. */
  INSUFFICIENT_BALANCE = 'Insufficient balance',
}

/** The `type` in the error response. A missing `type` counts as `INTERNAL`. */
export enum PaymentErrorTypes {
  CREDIT_CARD_DECLINED = 'CREDIT_CARD_DECLINED',
  PROBLEM_WITH_CREDIT_CARD = 'PROBLEM_WITH_CREDIT_CARD',
  TECHNICAL_DIFFICULTIES = 'TECHNICAL_DIFFICULTIES',
  INSUFFICIENT_FUNDS = 'INSUFFICIENT_FUNDS',
  UNABLE_TO_PROCESS_TRANSACTION = 'UNABLE_TO_PROCESS_TRANSACTION',
  POS_FAILED = 'POS_FAILED',
  ORDER_FAILED = 'ORDER_FAILED',
  KOUNT_FRAUD_CHECK = 'KOUNT_FRAUD_CHECK',
  EXTERNAL = 'EXTERNAL',
  INTERNAL = 'INTERNAL',
}

/** The `code` in the error response. After `GENERIC`, the order may still have been placed. */
export enum EPaymentErrorCode {
  PAYMENT_FAILED = 'PAYMENT_FAILED',
  PAYMENT_FAILURE = 'PAYMENT_FAILURE',
  ORDER_FAILED = 'ORDER_FAILED',
  PAYMENT_AMOUNT_LOWER = 'PAYMENT_AMOUNT_LOWER',
  PAYMENT_AMOUNT_HIGHER = 'PAYMENT_AMOUNT_HIGHER',
  PAYMENT_NOT_VALID = 'PAYMENT_NOT_VALID',
  VALIDATION = 'VALIDATION',
  GENERIC = 'GENERIC',
}

/** Messages that come from the app itself. */
export enum ECustomErrorMessage {
  NEXT_AVAILABLE_TIMESLOT_API_ERROR = 'Next available timeslots API error',
  TALLY_TIMESLOTS_EMPTY_ERROR = 'No time slots, canceling Tally request.',
  TIMESLOTS_API_ERROR = 'Timeslots API error',
  PROMO_CODE_API_ERROR = 'Promo code API error',
  GENERIC_CUSTOMER_ERROR_MESSAGE = 'We are experiencing technical difficulties. Please try again later.',
  SIGN_IN_UNCONFIRMED = 'We can’t confirm your sign-in at the moment. Please try again, or sign out and order as a guest.',
  MAY_HAVE_HAPPENED = 'We got no answer, so this may have gone through. Please try again in a moment. Nothing will count twice.',
  SEEMS_NOT_TO_HAVE_HAPPENED = 'We got no answer, and it looks as if this didn’t go through. Please try again.',
}
