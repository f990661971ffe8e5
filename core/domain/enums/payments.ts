/** Some order records contain `CREDIT` instead of `CREDIT_CARD`, or `GIFTCARD` instead of `GIFT_CARD`. */
export enum EPaymentType {
  GIFT_CARD = 'GIFT_CARD',
  /** A saved card, not Apple Pay or Google Pay. In requests that top up a gift card, also a new card. */
  WALLET = 'WALLET',
  /** In an order: a newly entered card. In the Redux state, this can also stand for a saved card. */
  CREDIT_CARD = 'CARD',
  CREDIT = 'CREDIT',
  GIFTCARD = 'GIFTCARD',
  TOKEN = 'TOKEN',
  GOOGLE = 'GOOGLE_PAY',
  APPLE = 'APPLE_PAY',
  PAY_AT_LOCATION = 'PAY_AT_LOCATION',
  /** The order is free. */
  NO_PAYMENT = 'NO_PAYMENT',
}

/** The default `payAtLocationData.paymentType`: the customer pays in the app. Others are in `EPaymentType`. */
export enum EPaymentMiscellaneous {
  PAY_AT_LOCATION_UNAVAILABLE = 'PAY_AT_LOCATION_UNAVAILABLE',
}

/** The `paymentType` in requests for a card form. With `CARD_ON_FILE`, it only asks for the security code. */
export enum EPaymentTypeInit {
  CARD = 'Card',
  CARD_ON_FILE = 'CardOnFile',
  GIFT_CARD = 'GiftCard',
}

/** The `workflow` in requests for a card form. */
export enum EWorkflow {
  /** For payments through FreedomPay, and for adding a gift card to the order. */
  VERIFY_AUTH = 'VerifyAuth',
  /** For saving a card, and for payments through Fiserv. */
  STANDARD = 'Standard',
}

/** Whether a guest or a member pays. */
export enum OperationType {
  GUEST_CHECKOUT = 'GUEST_CHECKOUT',
  AUTH_CHECKOUT = 'AUTH_CHECKOUT',
}

/** The back end calls a saved card an account. */
export enum AccountType {
  CARD = 'CARD',
  GIFT_CARD = 'GIFT_CARD',
}

/** The numbers by which FreedomPay identifies Apple Pay and Google Pay. */
export enum EFreedompayPaymentType {
  GOOGLE_PAY = 5,
  APPLE_PAY = 6,
}

export enum EExternalPaymentMethods {
  GOOGLE_PAY = 'googlepay',
  APPLE_PAY = 'applepay',
}

/** Checks postal codes, and is sent to Fiserv in `extraObjects`. */
export enum EExtraObjectsCountry {
  US = 'US',
}
