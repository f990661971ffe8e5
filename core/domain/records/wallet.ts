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

/**
 * A gift card that the customer has saved. If `balance` is missing, it couldn't be loaded, so the card isn't
 * necessarily empty.
 */
export type SavedGiftCard = { number: string; nickname?: string; balance?: { value: number; timestamp?: string } };

export type WalletList = { cards?: PaymentCard[]; giftCards?: SavedGiftCard[] };

/** A gift card that is applied to the current order. It is identified by `maskedCardNumber`. */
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
 * Why a gift card was rejected, or doesn't cover the order. `message` is the key of a translation, and `payload` is the
 * card's balance.
 */
export type GiftCardNotice = { type?: string; message: string; payload?: string };

/** A checked gift card, with a notice if it can't pay the whole order. */
export type PrepaidGiftCard = { data: AppliedGiftCard; meta?: GiftCardNotice };

export type PaymentDeviceInfo = { deviceIdentifier: string; ipAddress: string };

/** The session of a payment form that runs on the gateway's page, so that the app never sees the card number. */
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

export type WalletAccount = {
  accountType: AccountType;
  paymentCard?: Partial<PaymentCard> & { cardToken?: string };
  giftCard?: { number: string; pin?: string; nickname?: string };
};

export type AddAccountRequest = {
  sessionKey?: string;
  account: WalletAccount;
  billingAddress?: BillingAddress;
  deviceInfo?: PaymentDeviceInfo;
};

export type GiftCardBalanceRequest = { sessionKey?: string; paymentKey?: string; fulfillmentType?: EOrderOption };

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

export type GiftCardReloadRequest = {
  customerId?: string;
  'corv-channel'?: string;
  deviceInfo?: Partial<PaymentDeviceInfo>;
  payments: GiftCardReloadPayment[];
  giftCard: { number: string };
  purchaseInfo?: { name?: string; email?: string; phoneNumber?: string; postalCode?: string };
};

/** The response to the top-up of a gift card, with its new balance. */
export type GiftCardReload = { response: { cardNumber: string; balance: { value: number } } };

/** The payment data of Apple Pay or Google Pay. The app passes most of it to the payment gateway unchanged. */
export type WalletPaymentData = { paymentType?: EPaymentType; [member: string]: unknown };

export type GatewayKeyResponse = { PaymentKeys?: string[]; Attributes?: { Key: string; Value: unknown }[] };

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
