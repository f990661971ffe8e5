import { EPaymentType } from '@corvane/core/domain';
import { getCardNetworkByCardType } from './cardNetworks';

type SavedCard = { nickname?: string; cardType?: string; token?: string; maskedCardNumber?: string };

/** "VISA **** 4242", with the card's nickname in front where it has one. */
export function getMaskedNameForCard(card?: SavedCard | null): string | undefined {
  if (!card) return undefined;
  return `${card.nickname || card.cardType || ''} **** ${card.maskedCardNumber?.slice(-4) ?? ''}`;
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
