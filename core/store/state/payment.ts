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

/** For Fiserv's card form. */
export type FiservExtraObjects = { billingAddress: { country: EExtraObjectsCountry } };

/** For opening the hosted form in which the customer saves a card. */
export type AddCardSession = HostedFormSession & { extraObjects?: FiservExtraObjects };

/** Also contains the data that opens the hosted payment form. */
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
  /** Why the latest attempt to save a card has failed. */
  error?: ApiError;
};

export type GiftCardData = {
  addGCInitialization: { iframePayload?: string; sessionKey?: string; iframeURL?: string; error: boolean };
  /** If `isSent` is true, an order was sent with the gift card, which may have been charged. */
  giftCards: (AppliedGiftCard & { isSent?: boolean })[];
  /** The gift card wasn't added, or can't pay the whole order. */
  error?: GiftCardNotice | string;
};

/** `NO_PAYMENT` means a free order. The default, `PAY_AT_LOCATION_UNAVAILABLE`, means a payment in the app. */
export type PayAtLocationData = { paymentType: EPaymentType | EPaymentMiscellaneous };

/** `approving`: the phone's wallet asks the customer. `paying`: not sent yet. `placed`: checkout is still open. */
export type PaymentStage = 'approving' | 'paying' | 'sending' | 'placed';

/** Stored instead of the chosen card's token. After a restart, checkout can ask the customer to check the card. */
export const FORGOTTEN_CARD = 'forgotten';

export type PaymentState = {
  cardPaymentData: CardPaymentData;
  /** For Apple Pay or Google Pay through the gateway FreedomPay. */
  nativePaymentData: NativePaymentDetails;
  /** For Apple Pay or Google Pay through the gateway Fiserv. */
  nativePaymentDataFiserv: WalletPaymentData;
  giftCardData: GiftCardData;
  payAtLocationData: PayAtLocationData;
  /** The card's token, or `FORGOTTEN_CARD` after a restart, because the phone must not store card tokens. */
  chosenCard?: string;
  stage?: PaymentStage;
  /** Absent if no payment is running. Never stored on the phone. */
  approvedOrder?: ApprovedOrder;
  /** After a top-up for this order. If the order fails, the app says that the money stays on the gift card. */
  reloadedBalance?: number;
};

export const initialGiftCardState: GiftCardData = {
  addGCInitialization: { iframePayload: '', sessionKey: '', iframeURL: '', error: false },
  giftCards: [],
};

/** The customer pays in the app. */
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
