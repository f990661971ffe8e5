/**
 * How the customer pays. Some order records contain `CREDIT` instead of `CREDIT_CARD`, or `GIFTCARD` instead of
 * `GIFT_CARD`.
 */
export enum EPaymentType {
  GIFT_CARD = 'GIFT_CARD',
  /** A saved card, not Apple Pay or Google Pay. In requests that top up a gift card, new cards also have this type. */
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

/**
 * The default `payAtLocationData.paymentType`, which means that the customer pays in the app. The field's other values
 * are in `EPaymentType`.
 */
export enum EPaymentMiscellaneous {
  PAY_AT_LOCATION_UNAVAILABLE = 'PAY_AT_LOCATION_UNAVAILABLE',
}

/**
 * The `paymentType` in requests that open (initialize) the payment gateway's form. For a saved card (`CARD_ON_FILE`),
 * the form only asks for the security code.
 */
export enum EPaymentTypeInit {
  CARD = 'Card',
  CARD_ON_FILE = 'CardOnFile',
  GIFT_CARD = 'GiftCard',
}

/**
 * The `workflow` in requests that open the payment gateway's form. The right value depends on the gateway and on the
 * form's purpose.
 */
export enum EWorkflow {
  /** For payments through the gateway FreedomPay, and for the form that adds a gift card to the order. */
  VERIFY_AUTH = 'VerifyAuth',
  /** For saving a card, and for payments through the gateway Fiserv. */
  STANDARD = 'Standard',
}

/** The `operationType` in requests for a card form: whether a guest or a signed-in customer pays. */
export enum OperationType {
  GUEST_CHECKOUT = 'GUEST_CHECKOUT',
  AUTH_CHECKOUT = 'AUTH_CHECKOUT',
}

/** The kinds of cards that the customer can save. The back end calls a saved card an account. */
export enum AccountType {
  CARD = 'CARD',
  GIFT_CARD = 'GIFT_CARD',
}

/** The numbers by which the gateway FreedomPay identifies Apple Pay and Google Pay. */
export enum EFreedompayPaymentType {
  GOOGLE_PAY = 5,
  APPLE_PAY = 6,
}

/** The `paymentMethod` in the request that opens an Apple Pay or Google Pay session at the payment gateway. */
export enum EExternalPaymentMethods {
  GOOGLE_PAY = 'googlepay',
  APPLE_PAY = 'applepay',
}

/**
 * The country code with which the app checks postal codes, and which it sends to the payment gateway Fiserv in
 * `extraObjects`.
 */
export enum EExtraObjectsCountry {
  US = 'US',
}
