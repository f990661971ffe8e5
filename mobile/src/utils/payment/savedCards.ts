import { EPaymentType, type PaymentCard } from '@corvane/core/domain';
import { getCardNetworkByCardType } from './cardNetworks';

type SavedCard = { nickname?: string; cardType?: string; token?: string; maskedCardNumber?: string };

export const nameOfCard = ({ nickname, cardType }: SavedCard) => nickname || cardType || '';

export const maskedNumberOfCard = ({ maskedCardNumber = '' }: SavedCard) => `****${maskedCardNumber.slice(-4)}`;

export const findCardToPay = (cards: readonly PaymentCard[], chosenToken?: string): PaymentCard | undefined =>
  cards.find(({ token }) => token === chosenToken) ?? cards.find(({ preferred }) => preferred) ?? cards[0];

/** For example, "VISA **** 4242". If the card has a nickname, it replaces "VISA". */
export function getMaskedNameForCard(card?: SavedCard | null): string | undefined {
  if (!card) return undefined;
  return `${nameOfCard(card)} **** ${card.maskedCardNumber?.slice(-4) ?? ''}`;
}

/** Despite the name, returns the payload of `updatePaymentDetails`, not the action. */
export const createPaymentDetailsAction = ({ cardType, token = '', maskedCardNumber = '' }: SavedCard) => ({
  paymentType: EPaymentType.WALLET,
  paymentKeys: [''],
  cardIssuer: getCardNetworkByCardType(cardType),
  cardToken: token,
  nameOnCard: '',
  postalCode: '',
  maskedCardNumber,
});
