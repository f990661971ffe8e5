import { type EExtraObjectsCountry, EPaymentMiscellaneous, EPaymentType } from '../../domain/enums/payments';
import type { ApiError } from '../../domain/records/apiError';
import type { ApprovedOrder } from '../../domain/records/order';
import type {
  AppliedGiftCard,
  GiftCardNotice,
  HostedFormSession,
  NativePaymentDetails,
  WalletPaymentData,
} from '../../domain/records/wallet';

export type FiservExtraObjects = { billingAddress: { country: EExtraObjectsCountry } };

export type AddCardSession = HostedFormSession & { extraObjects?: FiservExtraObjects };

/** The card that pays, and the hosted form's session. */
export type CardPaymentData = Omit<HostedFormSession, 'sessionKey' | 'iframePayload'> & {
  paymentType: EPaymentType;
  paymentSession?: string;
  paymentKeys: string[];
  postalCode: string;
  cardToken: string;
  cardIssuer: string;
  maskedCardNumber: string;
  nameOnCard: string;
  extraObjects?: FiservExtraObjects;
  addCardInitialization: AddCardSession;
  /** Why the last card could not be saved. */
  error?: ApiError;
};

export type GiftCardData = {
  addGCInitialization: { iframePayload?: string; sessionKey?: string; iframeURL?: string; error: boolean };
  /** Applied to this order; `maskedCardNumber` tells them apart. `isSent` marks those that an order went out with. */
  giftCards: (AppliedGiftCard & { isSent?: boolean })[];
  /** A bare text is the key of a message. */
  error?: GiftCardNotice | string;
};

export type PayAtLocationData = { paymentType: EPaymentType | EPaymentMiscellaneous };

/**
 * How far a payment has come since the press on its button: the phone's wallet asks the customer, the gateway is paid or
 * the gift card reloaded, the order is on its way, or it is placed and checkout has still to close.
 */
export type PaymentStage = 'approving' | 'paying' | 'sending' | 'placed';

/** Stands for a card that the customer had chosen. Which one it was, is never stored on the phone. */
export const FORGOTTEN_CARD = 'forgotten';

export type PaymentState = {
  cardPaymentData: CardPaymentData;
  /** A wallet payment through FreedomPay. */
  nativePaymentData: NativePaymentDetails;
  /** A wallet payment through Fiserv. */
  nativePaymentDataFiserv: WalletPaymentData;
  giftCardData: GiftCardData;
  payAtLocationData: PayAtLocationData;
  /**
   * The token of the saved card that the customer wants to pay this order with, however often they try. After a restart it
   * is `FORGOTTEN_CARD`.
   */
  chosenCard?: string;
  /** No further payment may start under one that runs, so no reset clears it. */
  stage?: PaymentStage;
  /** What the customer pays for. It exists as long as the payment runs, and is never stored on the phone. */
  approvedOrder?: ApprovedOrder;
  /** What the gift card held after this payment had reloaded it. The reload stays there, whatever becomes of the order. */
  reloadedBalance?: number;
};

export const initialGiftCardState: GiftCardData = {
  addGCInitialization: { iframePayload: '', sessionKey: '', iframeURL: '', error: false },
  giftCards: [],
};

export const initialPayAtLocationData: PayAtLocationData = {
  paymentType: EPaymentMiscellaneous.PAY_AT_LOCATION_UNAVAILABLE,
};

const noFormSettings = {
  apiKey: '',
  encryptionKey: '',
  accessToken: '',
  pageId: '',
  redirectUrl: '',
  fdCustomerId: '',
};

const noCard = {
  paymentSession: '',
  paymentKeys: [],
  postalCode: '',
  cardToken: '',
  cardIssuer: '',
  maskedCardNumber: '',
  nameOnCard: '',
};

export const paymentInitialState: PaymentState = {
  cardPaymentData: {
    ...noCard,
    ...noFormSettings,
    paymentType: EPaymentType.CREDIT_CARD,
    iframeURL: '',
    hostedPageUrl: '',
    addCardInitialization: { ...noFormSettings, sessionKey: '', iframePayload: '' },
  },
  nativePaymentData: {
    ...noCard,
    paymentType: EPaymentType.GOOGLE,
    billingAddress: { line1: '', line2: '', city: '', stateProvinceCode: '', postalCode: '' },
  },
  nativePaymentDataFiserv: { paymentType: EPaymentType.GOOGLE },
  giftCardData: initialGiftCardState,
  payAtLocationData: initialPayAtLocationData,
};
