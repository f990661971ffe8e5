import { EPaymentType, type PaymentCard } from '@corvane/core/domain';
import { getCardNetworkByCardType } from './cardNetworks';

type SavedCard = { nickname?: string; cardType?: string; token?: string; maskedCardNumber?: string };

export const nameOfCard = ({ nickname, cardType }: SavedCard) => nickname || cardType || '';

/** "****4242". */
export const shortNumberOfCard = ({ maskedCardNumber = '' }: SavedCard) => `****${maskedCardNumber.slice(-4)}`;

/** The card that pays: the chosen one, else the default one, else the first. */
export const findCardToPay = (cards: readonly PaymentCard[], chosenToken?: string): PaymentCard | undefined =>
  cards.find(({ token }) => token === chosenToken) ?? cards.find(({ preferred }) => preferred) ?? cards[0];

/** "VISA **** 4242", with the card's nickname in front where it has one. */
export function getMaskedNameForCard(card?: SavedCard | null): string | undefined {
  if (!card) return undefined;
  return `${nameOfCard(card)} **** ${card.maskedCardNumber?.slice(-4) ?? ''}`;
}

/** The card payment of an order that is paid with a saved card. */
export const createPaymentDetailsAction = ({ cardType, token = '', maskedCardNumber = '' }: SavedCard) => ({
  paymentType: EPaymentType.WALLET,
  paymentKeys: [''],
  cardIssuer: getCardNetworkByCardType(cardType),
  cardToken: token,
  nameOnCard: '',
  postalCode: '',
  maskedCardNumber,
});
