import { BRANDS, type Brand } from '../brand';
import { Refusal } from '../http/Refusal';
import type { Account, Accounts } from '../identity/accounts';
import { type Cents, toCents, toDollars } from '../money';
import { GIFT_CARDS } from './sampleCards';

/** A gift card of one brand. All brands have cards with the same numbers, but each card has its own balance. */
export type GiftCard = {
  brand: Brand;
  number: string;
  pin: string;
  balance: Cents;
  /** The id of the account that has saved the card. */
  ownerId?: string;
  nickname?: string;
  isInactive?: boolean;
};

/** Returns functions that manage the gift cards: their balances, and the customers who have saved them. */
export function createGiftCards(accounts: Accounts) {
  const all: GiftCard[] = BRANDS.flatMap((brand) =>
    GIFT_CARDS.map(({ dollars, owner, ...card }) => ({
      ...card,
      brand,
      // ZAQ's PINs have eight digits, so repeat the sample card's PIN: "1234" becomes "12341234".
      pin: brand === 'ZAQ' ? card.pin.repeat(2) : card.pin,
      balance: toCents(dollars),
      ownerId: owner && accounts.named(brand, owner).id,
    })),
  );
  const find = (brand: Brand, number: string | undefined) =>
    all.find((card) => card.brand === brand && card.number === number);

  return {
    find,
    savedBy: (account: Account) => all.filter(({ ownerId }) => ownerId === account.id),
    /** Changes a gift card's balance in dollars, or its owner. `owner` is the customer's e-mail address. */
    change(brand: Brand, number: string, { dollars, owner }: { dollars?: number; owner?: string }): void {
      const card = find(brand, number);
      if (!card) throw new Refusal(404, 'NOT_FOUND', `No gift card ${number}`);
      if (dollars !== undefined) card.balance = toCents(dollars);
      if (owner) card.ownerId = accounts.named(brand, owner).id;
    },
    balanceOf: (brand: Brand, number: string) => toDollars(find(brand, number)?.balance ?? 0),
  };
}
