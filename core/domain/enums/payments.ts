export enum EPaymentType {
  GIFT_CARD = 'GIFT_CARD',
  WALLET = 'WALLET',
  CREDIT_CARD = 'CARD',
  CREDIT = 'CREDIT',
  GIFTCARD = 'GIFTCARD',
  TOKEN = 'TOKEN',
  GOOGLE = 'GOOGLE_PAY',
  APPLE = 'APPLE_PAY',
  PAY_AT_LOCATION = 'PAY_AT_LOCATION',
  NO_PAYMENT = 'NO_PAYMENT',
}

/** Used instead of a payment type in `PayAtLocationData`, if the order is paid in the app. */
export enum EPaymentMiscellaneous {
  PAY_AT_LOCATION_UNAVAILABLE = 'PAY_AT_LOCATION_UNAVAILABLE',
}

/** The payment type in the request that opens a hosted payment form. */
export enum EPaymentTypeInit {
  CARD = 'Card',
  CARD_ON_FILE = 'CardOnFile',
  GIFT_CARD = 'GiftCard',
}

/** The workflow that the payment gateway runs for a hosted form. */
export enum EWorkflow {
  VERIFY_AUTH = 'VerifyAuth',
  STANDARD = 'Standard',
}

/** Whether a guest or a signed-in customer pays by card. */
export enum OperationType {
  GUEST_CHECKOUT = 'GUEST_CHECKOUT',
  AUTH_CHECKOUT = 'AUTH_CHECKOUT',
}

/** The kinds of cards that the customer can save. */
export enum AccountType {
  CARD = 'CARD',
  GIFT_CARD = 'GIFT_CARD',
}

/** The numbers by which the gateway FreedomPay identifies Apple Pay and Google Pay. */
export enum EFreedompayPaymentType {
  GOOGLE_PAY = 5,
  APPLE_PAY = 6,
}

export enum EExternalPaymentMethods {
  GOOGLE_PAY = 'googlepay',
  APPLE_PAY = 'applepay',
}

export enum EExtraObjectsCountry {
  US = 'US',
}
