import type { NativePaymentDetails } from '../domain/records/wallet';
import { splitOverGiftCards } from '../rules/payments/splitOverGiftCards';
import type { RootState } from '../store/RootState';
import type { AddCardSession } from '../store/state/payment';
import { derive, memoizeByArguments, NO_FIELDS } from './derive';
import { totalAmount } from './tally';

/**
 * Returns the settings of the card form of the payment gateway Fiserv. This isn't a selector: pass the form's session,
 * not the state.
 */
export function fiservConfig(session: AddCardSession = {}) {
  const { apiKey, pageId, accessToken, encryptionKey, redirectUrl, fdCustomerId, extraObjects } = session;
  return { apiKey, pageId, accessToken, encryptionKey, redirectUrl, fdCustomerId: fdCustomerId ?? '', extraObjects };
}

/** The whole `payment` slice: the data for paying an order, such as the applied gift cards. */
export const data = (state: RootState) => state.payment;
/** The data of a native payment (Apple Pay or Google Pay) through the gateway FreedomPay. */
export const nativePaymentData = (state: RootState): Partial<NativePaymentDetails> =>
  data(state).nativePaymentData ?? NO_FIELDS;

/**
 * The token of the saved card that the customer chose. A restart replaces the token with `FORGOTTEN_CARD`, because the
 * phone must not store it.
 */
export const chosenCard = (state: RootState) => data(state).chosenCard;
/**
 * The data for charging a card, such as the card's token. Also contains the session of the payment gateway's card form.
 */
export const cardPaymentData = (state: RootState) => data(state).cardPaymentData;
/**
 * The URL of the card form that the app requested last. This can be the form for saving a card, so request a new URL
 * before a payment.
 */
export const iframeURL = (state: RootState) => cardPaymentData(state).hostedPageUrl || cardPaymentData(state).iframeURL;
/** The session key for paying with a card in the payment gateway's form. To save a card, use `addCardSessionKey`. */
export const paymentSession = (state: RootState) => cardPaymentData(state).paymentSession;
/**
 * The settings for paying in the card form of the payment gateway Fiserv. To save a card, use `addCardFiservConfig`.
 */
export const paymentInitFiservConfig = derive([cardPaymentData], fiservConfig);

const addCardSession = (state: RootState) => cardPaymentData(state).addCardInitialization;

/** The settings for saving a card in the card form of the payment gateway Fiserv. */
export const addCardFiservConfig = derive([addCardSession], fiservConfig);
/** The session key for saving a card in the payment gateway's form. */
export const addCardSessionKey = (state: RootState) => addCardSession(state)?.sessionKey ?? '';
/** The HTML that embeds the payment gateway's form that saves a card. */
export const addCardIFramePayload = (state: RootState) => addCardSession(state)?.iframePayload ?? '';
/** The URL of the payment gateway's form that saves a card. */
export const addCardIFrameURL = (state: RootState) => addCardSession(state)?.iframeURL ?? '';

/** The gift cards that are applied to the order, and the session of the form that adds one. */
export const giftCardData = (state: RootState) => data(state).giftCardData;
/** The URL and the session key for entering a gift card in the payment gateway's form. */
export const giftCardInitialization = (state: RootState) => giftCardData(state).addGCInitialization;
/**
 * The gift cards that are applied to the order. To get the customer's saved gift cards, use the selector
 * `user.giftCards`.
 */
export const giftCards = (state: RootState) => giftCardData(state).giftCards;
/** How the total is split between the applied gift cards. */
export const calculatedGiftCardData = derive([totalAmount, giftCards], splitOverGiftCards);

/** Selects the gift card with this `maskedCardNumber` from those applied to the order, not from the saved ones. */
export const giftCardByCardNumber = memoizeByArguments(
  (maskedCardNumber?: string) => (state) => giftCards(state).find((card) => card.maskedCardNumber === maskedCardNumber),
);
