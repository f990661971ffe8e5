import type { EOrderOption } from '../enums/orders';
import type { AccountType, EPaymentType } from '../enums/payments';

/** A credit or debit card, saved or just entered. */
export type PaymentCard = {
  token: string;
  nickname?: string;
  cardType?: string;
  maskedCardNumber?: string;
  postalCode?: string;
  /** True for the customer's default card. */
  preferred?: boolean;
  expiryMonth?: string | number;
  expiryYear?: string | number;
  nameOnCard?: string;
};

/** A gift card that the customer has saved. If `balance` is missing, the balance is unknown, and not 0. */
export type SavedGiftCard = { number: string; nickname?: string; balance?: { value: number; timestamp?: string } };

/** The credit, debit and gift cards that the customer has saved. */
export type WalletList = { cards?: PaymentCard[]; giftCards?: SavedGiftCard[] };

/** A gift card for paying the current order. `maskedCardNumber` can contain the full card number, so don't log it. */
export type AppliedGiftCard = {
  balanceValue: number;
  maskedCardNumber: string;
  nickname?: string;
  pin?: string;
  paymentKeys?: string[];
  cardHolderName?: string;
  sessionKey?: string;
};

/**
 * A message about a gift card, such as "not enough balance". `message` is a translation key, and `payload` is the
 * card's balance.
 */
export type GiftCardNotice = { type?: string; message: string; payload?: string };

/** A gift card for paying the order. `meta` can warn the customer that the balance is too low. */
export type GiftCardWithNotice = { data: AppliedGiftCard; meta?: GiftCardNotice };

/** Identifies the customer's device, for the fraud prevention. */
export type PaymentDeviceInfo = { deviceIdentifier: string; ipAddress: string };

/**
 * The data that opens the payment gateway's own form for cards. With this form, the app never sees a credit card's
 * number.
 */
export type HostedFormSession = {
  iframeURL?: string;
  iframePayload?: string;
  sessionKey?: string;
  encryptionKey?: string;
  apiKey?: string;
  redirectUrl?: string;
  accessToken?: string;
  hostedPageUrl?: string;
  pageId?: string;
  fdCustomerId?: string;
};

export type BillingAddress = {
  line1?: string;
  line2?: string;
  city?: string;
  stateProvinceCode?: string;
  postalCode?: string;
  country?: string;
};

/** The request that saves a credit or debit card. The customer has entered this card in FreedomPay's payment form. */
export type AddCardRequest = Pick<PaymentCard, 'nickname' | 'preferred' | 'cardType' | 'nameOnCard' | 'postalCode'> & {
  paymentKey?: string;
  sessionKey?: string;
};

/** A credit, debit or gift card that the customer saves. The back end calls such a card an account. */
export type WalletAccount = {
  accountType: AccountType;
  paymentCard?: Partial<PaymentCard> & { cardToken?: string };
  giftCard?: { number: string; pin?: string; nickname?: string };
};

/**
 * The request that saves a gift card, or a card entered in Fiserv's payment form. The back end calls each card an
 * account.
 */
export type AddAccountRequest = {
  sessionKey?: string;
  account: WalletAccount;
  billingAddress?: BillingAddress;
  deviceInfo?: PaymentDeviceInfo;
};

/**
 * The request for a gift card's balance. `paymentKey` is a token from the payment gateway's form, and replaces the
 * card's number.
 */
export type GiftCardBalanceRequest = { sessionKey?: string; paymentKey?: string; fulfillmentType?: EOrderOption };

/** How the customer pays for the top-up of a gift card. */
export type GiftCardReloadPayment = {
  paymentType: EPaymentType;
  amount: number;
  paymentKeys?: string[];
  sessionKey?: string;
  cardHolderName?: string;
  cardIssuer?: string;
  maskedCardNumber?: string;
  cardToken?: string;
  description?: string;
  billingPostalCode?: string;
  /** The payment data from Apple Pay, or the signed message from Google Pay. */
  data?: string;
  signature?: string;
  /** `header`, `version` and `decryptAlias` are only sent for Apple Pay. */
  header?: { transactionId?: string; publicKeyHash?: string; ephemeralPublicKey?: string };
  version?: string;
  decryptAlias?: string;
};

/** The request that tops up a gift card. */
export type GiftCardReloadRequest = {
  customerId?: string;
  'corv-channel'?: string;
  deviceInfo?: Partial<PaymentDeviceInfo>;
  payments: GiftCardReloadPayment[];
  giftCard: { number: string };
  purchaseInfo?: { name?: string; email?: string; phoneNumber?: string; postalCode?: string };
};

/** The response to the top-up of a gift card, with its new balance. */
export type GiftCardReloadResponse = { response: { cardNumber: string; balance: { value: number } } };

/**
 * The payment data from Apple Pay or Google Pay. For the other fields, see `generateApplePaymentData` and
 * `generateGooglePaymentData`.
 */
export type WalletPaymentData = { paymentType?: EPaymentType; [member: string]: unknown };

/**
 * The payment keys and card details that the gateway FreedomPay returns for a payment with Apple Pay or Google Pay. The
 * back end charges the customer with these keys.
 */
export type GatewayKeyResponse = { PaymentKeys?: string[]; Attributes?: { Key: string; Value: unknown }[] };

/**
 * The payment keys and card details of a payment with Apple Pay or Google Pay. The back end uses these keys to charge
 * the customer through the gateway FreedomPay.
 */
export type NativePaymentDetails = {
  paymentKeys?: string[];
  paymentType: EPaymentType;
  cardIssuer: string;
  nameOnCard: string;
  cardToken?: string;
  maskedCardNumber: string;
  paymentSession: string;
  billingAddress: BillingAddress;
  postalCode: string;
};
