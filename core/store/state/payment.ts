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

/** The value of `extraObjects` in the settings of Fiserv's card form: the country of the billing address. */
export type FiservExtraObjects = { billingAddress: { country: EExtraObjectsCountry } };

/** The data that opens the hosted form in which the customer saves a card. */
export type AddCardSession = HostedFormSession & { extraObjects?: FiservExtraObjects };

/** The card for the payment, and the data that opens the hosted payment form. */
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

/** The gift cards that pay for the order, and the data that opens the form for entering another gift card. */
export type GiftCardData = {
  addGCInitialization: { iframePayload?: string; sessionKey?: string; iframeURL?: string; error: boolean };
  /**
   * The gift cards that the customer has applied at checkout. If `isSent` is true, an order was sent with the card,
   * which may have been charged.
   */
  giftCards: (AppliedGiftCard & { isSent?: boolean })[];
  /** A message about the latest gift card: it wasn't added, or can't pay the whole order. */
  error?: GiftCardNotice | string;
};

/**
 * Tells whether the order is paid at the restaurant (`PAY_AT_LOCATION`), is free (`NO_PAYMENT`), or is paid in the app
 * (`PAY_AT_LOCATION_UNAVAILABLE`, the default).
 */
export type PayAtLocationData = { paymentType: EPaymentType | EPaymentMiscellaneous };

/**
 * How far a payment has come since the customer pressed pay.
 *
 * - `approving`: The phone's wallet asks the customer to confirm.
 * - `paying`: The payment is running, but the order has not been sent yet.
 * - `sending`: The order is being sent.
 * - `placed`: The order is placed, but checkout hasn't closed yet.
 */
export type PaymentStage = 'approving' | 'paying' | 'sending' | 'placed';

/**
 * The phone stores this value instead of the chosen card's token, for security. So after a restart, checkout can ask
 * the customer to check the card.
 */
export const FORGOTTEN_CARD = 'forgotten';

export type PaymentState = {
  cardPaymentData: CardPaymentData;
  /** The data of a payment with Apple Pay or Google Pay through the gateway FreedomPay. */
  nativePaymentData: NativePaymentDetails;
  /** The data of a payment with Apple Pay or Google Pay through the gateway Fiserv. */
  nativePaymentDataFiserv: WalletPaymentData;
  giftCardData: GiftCardData;
  /**
   * Tells whether this order is paid in the app, which is the default. Otherwise, it is free or paid at the restaurant.
   */
  payAtLocationData: PayAtLocationData;
  /**
   * The token of the saved card that the customer has chosen. After a restart, this is `FORGOTTEN_CARD`, because the
   * phone must not store card tokens.
   */
  chosenCard?: string;
  stage?: PaymentStage;
  /** The order that is being paid. Absent if no payment is running. It is never stored on the phone. */
  approvedOrder?: ApprovedOrder;
  /**
   * The gift card's balance after its top-up for this order. If the order then fails, the app tells the customer that
   * the money stays on the card.
   */
  reloadedBalance?: number;
};

/** The initial `giftCardData`: no gift cards, and no data for the form that adds a gift card. */
export const initialGiftCardState: GiftCardData = {
  addGCInitialization: { iframePayload: '', sessionKey: '', iframeURL: '', error: false },
  giftCards: [],
};

/**
 * The default `payAtLocationData`, which means that the customer pays in the app. Free orders, and orders paid at the
 * restaurant, get another value.
 */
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
