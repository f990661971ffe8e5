/*
 * Turns the prepared payment data and the order's total into the list of payments for the request.
 * Gift cards are deducted from the total, and a single other method covers the remainder. The
 * functions for these methods return undefined if their data is incomplete, so
 * `createOrderPayments` can try one after the other and take the first result. Nobix differs from
 * the other brands in the fields of a gift card and the type of a saved card.
 */
import {
  type CardPaymentData,
  type ChargedGiftCard,
  type ContactDetails,
  EPaymentType,
  fieldAt,
  isEmptyRecord,
  isRecord,
  type NativePaymentDetails,
  type OrderPayment,
  type OrderPaymentDetails,
  type PaymentState,
  splitOverGiftCards,
  textAt,
  type WalletPaymentData,
} from '@corvane/core';
import { os } from '@corvane/platform';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

const { GIFT_CARD, NO_PAYMENT, PAY_AT_LOCATION, WALLET } = EPaymentType;

/**
 * Names both the field that is read from the state and the one that is sent.
 */
const WALLET_KEY = os === 'ios' ? 'applePayInfo' : 'googlePayInfo';

/**
 * The keys `['a', 'b']` become `['b']`, and a single key is kept. The amount is what this order
 * takes from the card, not its balance: 10.3 of 25, for example.
 */
function byGiftCard({ maskedCardNumber, pin, sessionKey, paymentKeys = [], subtractedGCValue }: ChargedGiftCard) {
  // If there are two payment keys, the first was already used to request the card's balance.
  const keys = paymentKeys.slice(0, 2).slice(-1);
  const card = isBrandIn(BRAND_IDS.Nobix)
    ? { prepaidCardNumber: maskedCardNumber, prepaidCardPin: pin }
    : { sessionKey, keys, maskedCardNumber };
  return { type: GIFT_CARD, details: { ...card, amount: subtractedGCValue } };
}

/**
 * An empty `nameOnCard` is replaced too, because `||` is used instead of `??`.
 */
const keyedDetails = (source: CardPaymentData | NativePaymentDetails, amount: number, customerName: string) => ({
  keys: source.paymentKeys,
  sessionKey: source.paymentSession,
  cardIssuer: source.cardIssuer,
  maskedCardNumber: source.maskedCardNumber,
  cardHolderName: source.nameOnCard || customerName,
  amount,
  billingPostalCode: source.postalCode,
});

function byKeyedWallet(wallet: NativePaymentDetails, amount: number, customerName: string): OrderPayment | undefined {
  if (!wallet.paymentKeys?.length) return undefined;
  return { type: wallet.paymentType, details: keyedDetails(wallet, amount, customerName) };
}

function byCard(card: CardPaymentData, amount: number, customerName: string): OrderPayment | undefined {
  const { paymentKeys, paymentType, cardToken } = card;
  if (!paymentKeys?.length) return undefined;
  // Nobix also sends the token of a saved card, but keeps the card's own type.
  return {
    type: cardToken && !isBrandIn(BRAND_IDS.Nobix) ? WALLET : paymentType,
    details: { ...keyedDetails(card, amount, customerName), ...(cardToken && { cardToken }) },
  };
}

/**
 * The default applies if there is no text at all. The result can have any shape, so callers must
 * read it with `fieldAt` or `textAt`.
 */
function parsed(json = '{}'): unknown {
  try {
    return JSON.parse(json);
  } catch {
    // Ignore invalid JSON, because it only describes the card, and the payment works without it.
    return {};
  }
}

const describeApplePayCard = (attributes: unknown): OrderPaymentDetails => ({
  billingPostalCode: textAt(attributes, 'billingContact', 'postalCode') ?? '',
  cardIssuer: textAt(attributes, 'cardIssuer')?.toUpperCase() ?? '',
  maskedCardNumber: textAt(attributes, 'maskedCardNumber')?.slice(-4) ?? '',
});

function describeGooglePayCard(attributes: unknown): OrderPaymentDetails {
  const method = fieldAt(parsed(textAt(attributes, 'Raw')), 'paymentMethodData');
  const text = (...path: string[]) => textAt(method, ...path) ?? '';
  const digits = text('info', 'cardDetails');
  // `cardDetails` only counts if it has exactly four characters. Otherwise, the end of the
  // description is used: `Visa 1111` gives `1111`.
  return {
    cardIssuer: text('info', 'cardNetwork'),
    maskedCardNumber: digits.length === 4 ? digits : text('description').slice(-4),
    billingPostalCode: text('info', 'billingAddress', 'postalCode'),
    cardHolderName: text('info', 'billingAddress', 'name'),
  };
}

function byWalletToken(wallet: WalletPaymentData, amount: number): OrderPayment | undefined {
  const token = wallet[WALLET_KEY];
  // An empty object counts as no token, so that the card can still be tried.
  if (!wallet.paymentType || !isRecord(token) || isEmptyRecord(token)) return undefined;
  const describe = os === 'ios' ? describeApplePayCard : describeGooglePayCard;
  return { type: wallet.paymentType, details: { [WALLET_KEY]: token, amount, ...describe(wallet.attributes) } };
}

/** Gift cards pay first, and then Apple Pay, Google Pay or a card. */
export function createOrderPayments(
  prepared: PaymentState,
  total: number,
  { firstName, lastName }: Partial<ContactDetails>,
): OrderPayment[] {
  const { paymentType } = prepared.payAtLocationData;
  // Must come first, because data of a card or gift card can still be in the state and would be
  // charged.
  if (paymentType === PAY_AT_LOCATION || paymentType === NO_PAYMENT) return [{ type: paymentType }];

  // For example, a total of 10.3 with gift cards of 5 and 0.1 leaves a `remainingTotal` of 5.2.
  const { transformedGiftCards, remainingTotal } = splitOverGiftCards(total, prepared.giftCardData.giftCards);
  // The back end may reject an order with gift cards that were emptied elsewhere.
  const giftCards = transformedGiftCards.filter(({ balanceValue }) => balanceValue > 0).map(byGiftCard);
  // Nothing is left to pay. If no gift card paid either, the order is free, and the request must
  // say so instead of containing an empty list.
  if (remainingTotal <= 0) return giftCards.length > 0 ? giftCards : [{ type: NO_PAYMENT }];

  const customerName = `${firstName} ${lastName}`;
  const rest =
    byKeyedWallet(prepared.nativePaymentData, remainingTotal, customerName) ??
    byWalletToken(prepared.nativePaymentDataFiserv, remainingTotal) ??
    byCard(prepared.cardPaymentData, remainingTotal, customerName);
  // Without another method, the gift cards cover less than the total, and the list can even be
  // empty. It doesn't prove that the order is paid in full.
  return rest ? [...giftCards, rest] : giftCards;
}
