import { EPaymentType, type PaymentCard } from '@corvane/core/domain';
import { getCardNetworkByCardType } from './cardNetworks';

type SavedCard = { nickname?: string; cardType?: string; token?: string; maskedCardNumber?: string };

/** Returns the card's nickname, or else its type, such as "VISA". */
export const nameOfCard = ({ nickname, cardType }: SavedCard) => nickname || cardType || '';

/** Returns, for example, "****4242". */
export const maskedNumberOfCard = ({ maskedCardNumber = '' }: SavedCard) => `****${maskedCardNumber.slice(-4)}`;

/** Returns the card to pay with: the chosen one, or else the default card, or else the first one. */
export const findCardToPay = (cards: readonly PaymentCard[], chosenToken?: string): PaymentCard | undefined =>
  cards.find(({ token }) => token === chosenToken) ?? cards.find(({ preferred }) => preferred) ?? cards[0];

/** Returns, for example, "VISA **** 4242". If the card has a nickname, it stands in place of "VISA". */
export function getMaskedNameForCard(card?: SavedCard | null): string | undefined {
  if (!card) return undefined;
  return `${nameOfCard(card)} **** ${card.maskedCardNumber?.slice(-4) ?? ''}`;
}

/** Returns the payload of `updatePaymentDetails`, not the action itself, for a payment with this saved card. */
export const createPaymentDetailsAction = ({ cardType, token = '', maskedCardNumber = '' }: SavedCard) => ({
  paymentType: EPaymentType.WALLET,
  paymentKeys: [''],
  cardIssuer: getCardNetworkByCardType(cardType),
  cardToken: token,
  nameOnCard: '',
  postalCode: '',
  maskedCardNumber,
});
