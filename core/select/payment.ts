import type { NativePaymentDetails } from '../domain/records/wallet';
import { splitOverGiftCards } from '../rules/payments/splitOverGiftCards';
import type { RootState } from '../store/RootState';
import type { AddCardSession } from '../store/state/payment';
import { derive, memoizeByArguments, NO_FIELDS } from './derive';
import { totalAmount } from './tally';

/** Not a selector: pass the session of the card form, not the state. */
export function fiservConfig(session: AddCardSession = {}) {
  const { apiKey, pageId, accessToken, encryptionKey, redirectUrl, fdCustomerId, extraObjects } = session;
  return { apiKey, pageId, accessToken, encryptionKey, redirectUrl, fdCustomerId: fdCustomerId ?? '', extraObjects };
}

export const data = (state: RootState) => state.payment;
/** For Apple Pay and Google Pay. */
export const nativePaymentData = (state: RootState): Partial<NativePaymentDetails> =>
  data(state).nativePaymentData ?? NO_FIELDS;

/** A restart replaces the card's token with `FORGOTTEN_CARD`, because the phone must not store the token. */
export const chosenCard = (state: RootState) => data(state).chosenCard;
/** Also contains the session of the payment gateway's card form. */
export const cardPaymentData = (state: RootState) => data(state).cardPaymentData;
/** Can be the URL of the form for saving a card, so request a new URL before a payment. */
export const iframeURL = (state: RootState) => cardPaymentData(state).hostedPageUrl || cardPaymentData(state).iframeURL;
/** For paying in the payment gateway's form. To save a card, use `addCardSessionKey`. */
export const paymentSession = (state: RootState) => cardPaymentData(state).paymentSession;
/** For paying. To save a card, use `addCardFiservConfig`. */
export const paymentInitFiservConfig = derive([cardPaymentData], fiservConfig);

const addCardSession = (state: RootState) => cardPaymentData(state).addCardInitialization;

export const addCardFiservConfig = derive([addCardSession], fiservConfig);
export const addCardSessionKey = (state: RootState) => addCardSession(state)?.sessionKey ?? '';
export const addCardIFramePayload = (state: RootState) => addCardSession(state)?.iframePayload ?? '';
export const addCardIFrameURL = (state: RootState) => addCardSession(state)?.iframeURL ?? '';

/** The gift cards that are applied to the order, and the session of the form that adds one. */
export const giftCardData = (state: RootState) => data(state).giftCardData;
export const giftCardInitialization = (state: RootState) => giftCardData(state).addGCInitialization;
/** Applied to the order. For the customer's saved gift cards, use `user.giftCards`. */
export const giftCards = (state: RootState) => giftCardData(state).giftCards;
export const calculatedGiftCardData = derive([totalAmount, giftCards], splitOverGiftCards);

/** Only finds gift cards that are applied to the order. */
export const giftCardByCardNumber = memoizeByArguments(
  (maskedCardNumber?: string) => (state) => giftCards(state).find((card) => card.maskedCardNumber === maskedCardNumber),
);
