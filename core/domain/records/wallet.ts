import type { EOrderOption } from '../enums/orders';
import type { AccountType, EPaymentType } from '../enums/payments';

export type PaymentCard = {
  token: string;
  nickname?: string;
  cardType?: string;
  maskedCardNumber?: string;
  postalCode?: string;
  /** The customer's default card. */
  preferred?: boolean;
  expiryMonth?: string | number;
  expiryYear?: string | number;
  nameOnCard?: string;
};

/** Without `balance`, the balance is unknown, and not 0. */
export type SavedGiftCard = { number: string; nickname?: string; balance?: { value: number; timestamp?: string } };

export type WalletList = { cards?: PaymentCard[]; giftCards?: SavedGiftCard[] };

/** For paying the current order. `maskedCardNumber` can contain the full card number, so don't log it. */
export type AppliedGiftCard = {
  balanceValue: number;
  maskedCardNumber: string;
  nickname?: string;
  pin?: string;
  paymentKeys?: string[];
  cardHolderName?: string;
  sessionKey?: string;
};

/** `message` is a translation key, and `payload` the card's balance. */
export type GiftCardNotice = { type?: string; message: string; payload?: string };

/** `meta` can warn the customer that the balance is too low. */
export type GiftCardWithNotice = { data: AppliedGiftCard; meta?: GiftCardNotice };

/** For the fraud prevention. */
export type PaymentDeviceInfo = { deviceIdentifier: string; ipAddress: string };

/** Opens the payment gateway's own form, so that the app never sees a credit card's number. */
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

/** For a card from FreedomPay's payment form. */
export type AddCardRequest = Pick<PaymentCard, 'nickname' | 'preferred' | 'cardType' | 'nameOnCard' | 'postalCode'> & {
  paymentKey?: string;
  sessionKey?: string;
};

/** The back end calls a saved card an account. */
export type WalletAccount = {
  accountType: AccountType;
  paymentCard?: Partial<PaymentCard> & { cardToken?: string };
  giftCard?: { number: string; pin?: string; nickname?: string };
};

/** For a gift card, or a card from Fiserv's payment form. */
export type AddAccountRequest = {
  sessionKey?: string;
  account: WalletAccount;
  billingAddress?: BillingAddress;
  deviceInfo?: PaymentDeviceInfo;
};

/** `paymentKey` is a token from the payment gateway's form, in place of the card's number. */
export type GiftCardBalanceRequest = { sessionKey?: string; paymentKey?: string; fulfillmentType?: EOrderOption };

/** How the customer pays for the top-up. */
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
  /** From Apple Pay, or Google Pay's signed message. */
  data?: string;
  signature?: string;
  /** Only sent for Apple Pay, like `version` and `decryptAlias`. */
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

/** `balance` is the card's balance after the top-up. */
export type GiftCardReloadResponse = { response: { cardNumber: string; balance: { value: number } } };

/** From Apple Pay or Google Pay. `generateApplePaymentData` and `generateGooglePaymentData` have the other fields. */
export type WalletPaymentData = { paymentType?: EPaymentType; [member: string]: unknown };

/** FreedomPay's keys for a payment with Apple Pay or Google Pay, with which the back end charges the customer. */
export type GatewayKeyResponse = { PaymentKeys?: string[]; Attributes?: { Key: string; Value: unknown }[] };

/** The keys from `GatewayKeyResponse`, with the card's details. */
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
