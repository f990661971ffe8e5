/*
 * Holds each account's saved bank cards in an array, and builds the records in it. Accounts marked
 * as samples start with the cards from `SAVED_CARDS`, and others with none. `give` and `change`
 * look up an account by brand and email, and edit its array from `cardsOf` in place, so every
 * holder of that array sees the result.
 */
import type { Brand } from '../brand';
import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { Refusal } from '../http/Refusal';
import type { Accounts } from '../identity/accounts';
import type { createGateway } from './gateway';
import { BANK_CARDS, type BankCard, maskCardNumber, SAVED_CARDS } from './sampleCards';

type CardDetails = { token: string; nickname: string; preferred: boolean; nameOnCard: string; postalCode: string };

/**
 * Derived from the function's result, so a field added there becomes part of the type.
 */
export type SavedCard = ReturnType<typeof createSavedCard>;

/** Doesn't add the card to the customer's wallet. */
export const createSavedCard = ({ number, network }: BankCard, details: CardDetails, now: number) => ({
  ...details,
  cardType: network,
  maskedCardNumber: maskCardNumber(number),
  expiryMonth: 12,
  expiryYear: new Date(now).getUTCFullYear() + 3,
});

/** A wallet contains only the saved bank cards. Saved gift cards are in `giftCards.ts`. */
export function createWallets(clock: Clock, accounts: Accounts, gateway: ReturnType<typeof createGateway>) {
  // Builds an account's initial wallet. The first sample card, at index 0, is the preferred one.
  const cardsOf = perAccount(({ firstName, lastName }, isSample) => {
    const holder = { nameOnCard: `${firstName} ${lastName}`, postalCode: '60614' };
    return (isSample ? SAVED_CARDS : []).map(({ card, ...details }, index) =>
      createSavedCard(card, { ...details, ...holder, preferred: index === 0 }, clock.now()),
    );
  });
  return {
    cardsOf,
    /** Returns the saved card's token. `change` overrides default fields, such as the empty nickname. */
    give(brand: Brand, email: string, number: string, change?: Partial<SavedCard>): string {
      const account = accounts.named(brand, email);
      const card = BANK_CARDS.find((candidate) => candidate.number === number);
      if (!card) throw new Refusal(404, 'NOT_FOUND', 'The gateway knows only the sample cards');
      const cards = cardsOf(account);
      const token = gateway.keyFor(number);
      const holder = { nameOnCard: `${account.firstName} ${account.lastName}`, postalCode: '60614' };
      // `change` comes last, so that it wins over the defaults. Without it, a card is preferred if
      // the wallet was empty: the first card given is, the second isn't.
      cards.push({
        ...createSavedCard(card, { ...holder, token, nickname: '', preferred: cards.length === 0 }, clock.now()),
        ...change,
      });
      return token;
    },
    /** If `change` is `null`, removes the card. */
    change(brand: Brand, email: string, token: string, change: Partial<SavedCard> | null): void {
      const cards = cardsOf(accounts.named(brand, email));
      const card = cards.find((candidate) => candidate.token === token);
      if (!card) throw new Refusal(404, 'NOT_FOUND', `No saved card ${token}`);
      // Edits the existing object, so references to the card stay valid. An empty `change` alters
      // nothing, and only `null` removes the card.
      if (change) Object.assign(card, change);
      else cards.splice(cards.indexOf(card), 1);
    },
  };
}
