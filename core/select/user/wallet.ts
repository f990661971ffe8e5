import type { PaymentCard } from '../../domain/records/wallet';
import type { RootState } from '../../store/RootState';
import { derive, NO_FIELDS, NO_ITEMS } from '../derive';
import { userDetails } from './customer';

const nameOf = (card: Partial<PaymentCard>) => card.nickname || card.cardType || '';
const maskedNumberOf = (card: Partial<PaymentCard>) => `**** ${card.maskedCardNumber?.slice(-4) ?? ''}`;
const displayNameOf = (card: PaymentCard) => `${nameOf(card)} ${maskedNumberOf(card)}`;

export const creditCards = (state: RootState) => userDetails(state)?.creditCards ?? NO_ITEMS;
/** The saved gift cards. Those that are applied to the order are in `payment.giftCards`. */
export const giftCards = (state: RootState) => userDetails(state)?.giftCards ?? NO_ITEMS;

/** The highest balance comes first. */
export const sortedGiftCardsByBalance = derive([giftCards], (cards) =>
  [...cards].sort((a, b) => (b.balance?.value ?? 0) - (a.balance?.value ?? 0)),
);

/** For example "VISA **** 1111". */
export const creditCardDisplayNames = derive([creditCards], (cards) => cards.map(displayNameOf));

/** Two cards can have the same name, so don't use this to find the card to charge. */
export const cardInfoByName = derive([creditCards], (cards) =>
  Object.fromEntries(
    cards.map((card) => [
      displayNameOf(card),
      {
        maskedCardNumber: card.maskedCardNumber ?? '',
        cardIssuer: card.cardType ?? '',
        postalCode: card.postalCode ?? '',
        cardToken: card.token ?? '',
      },
    ]),
  ),
);

/** The preferred card, or else the first one. Empty if no card is saved. */
export const preferredCreditCard = (state: RootState): Partial<PaymentCard> =>
  creditCards(state).find(({ preferred }) => preferred) ?? creditCards(state)[0] ?? NO_FIELDS;

/** Unlike `preferredCreditCardName` in `mobile`, never cuts off long names. */
export const fullPreferredCardName = (state: RootState) => nameOf(preferredCreditCard(state));

/** For example "**** 1111". Empty if no card is saved. */
export const preferredMaskedCardNumber = (state: RootState) =>
  creditCards(state).length > 0 ? maskedNumberOf(preferredCreditCard(state)) : '';
