import type { EOrderOption } from '../enums/orders';
import type { AccountType, EPaymentType } from '../enums/payments';

/** A credit or debit card that the customer has saved. */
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

/**
 * A gift card that is applied to the current order. It is identified by `maskedCardNumber`, which can be the full
 * number despite its name.
 */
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
 * Tells the customer why a gift card was rejected, or that it can't pay the whole order. `message` is the key of a
 * translation, and `payload` is the card's balance.
 */
export type GiftCardNotice = { type?: string; message: string; payload?: string };

/**
 * A gift card whose balance was checked. `meta` is set if the card can't pay the whole order and can't be topped up.
 */
export type PrepaidGiftCard = { data: AppliedGiftCard; meta?: GiftCardNotice };

/** Identifies the customer's device, for the fraud prevention. */
export type PaymentDeviceInfo = { deviceIdentifier: string; ipAddress: string };

/**
 * The data that opens the payment gateway's own form, in which the customer enters a card. So the app never sees the
 * number of a credit card.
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

export type AddCardRequest = Pick<PaymentCard, 'nickname' | 'preferred' | 'cardType' | 'nameOnCard' | 'postalCode'> & {
  paymentKey?: string;
  sessionKey?: string;
};

/** A credit, debit or gift card in the request that saves it. The back end calls it an account. */
export type WalletAccount = {
  accountType: AccountType;
  paymentCard?: Partial<PaymentCard> & { cardToken?: string };
  giftCard?: { number: string; pin?: string; nickname?: string };
};

/** The request that saves a credit, debit or gift card for the customer. */
export type AddAccountRequest = {
  sessionKey?: string;
  account: WalletAccount;
  billingAddress?: BillingAddress;
  deviceInfo?: PaymentDeviceInfo;
};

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
  /** The payment data from Apple Pay, or the signed message from Google Pay. Its signature is in `signature`. */
  data?: string;
  signature?: string;
  /** Only Apple Pay sends `header`, `version` and `decryptAlias`. */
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
 * What the app has read from the response of Apple Pay or Google Pay. Don't rename its fields, because the app also
 * sends them to the payment gateway.
 */
export type WalletPaymentData = { paymentType?: EPaymentType; [member: string]: unknown };

/** The payment gateway's response to a `WalletPaymentData`. The payment keys stand for the customer's card. */
export type GatewayKeyResponse = { PaymentKeys?: string[]; Attributes?: { Key: string; Value: unknown }[] };

/** The data of a payment with Apple Pay or Google Pay, with the payment keys that the order needs. */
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
