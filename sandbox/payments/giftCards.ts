/*
 * Keeps the gift cards of all brands in memory. `createGiftCards` builds one card per brand and
 * sample, and asks `accounts` for the owners' ids at once. `find` hands out the stored objects,
 * not copies: the reload route and `takePayments` change the balance on them directly, and later
 * lookups show it.
 */
import { BRANDS, type Brand } from '../brand';
import { Refusal } from '../http/Refusal';
import type { Account, Accounts } from '../identity/accounts';
import { type Cents, toCents, toDollars } from '../money';
import { GIFT_CARDS } from './sampleCards';

/** All brands have cards with the same numbers, but each card has its own balance. */
export type GiftCard = {
  brand: Brand;
  number: string;
  pin: string;
  balance: Cents;
  ownerId?: string;
  nickname?: string;
  isInactive?: boolean;
};

export function createGiftCards(accounts: Accounts) {
  const all: GiftCard[] = BRANDS.flatMap((brand) =>
    GIFT_CARDS.map(({ dollars, owner, ...card }) => ({
      ...card,
      brand,
      // ZAQ's PINs have eight digits: "1234" becomes "12341234".
      pin: brand === 'ZAQ' ? card.pin.repeat(2) : card.pin,
      balance: toCents(dollars),
      ownerId: owner && accounts.named(brand, owner).id,
    })),
  );
  // The brand is needed because the numbers repeat across brands.
  const find = (brand: Brand, number: string | undefined) =>
    all.find((card) => card.brand === brand && card.number === number);

  return {
    find,
    savedBy: (account: Account) => all.filter(({ ownerId }) => ownerId === account.id),
    /** `owner` is the customer's e-mail address. */
    change(brand: Brand, number: string, { dollars, owner }: { dollars?: number; owner?: string }): void {
      const card = find(brand, number);
      if (!card) throw new Refusal(404, 'NOT_FOUND', `No gift card ${number}`);
      // Compared with undefined, so that 0 empties the card.
      if (dollars !== undefined) card.balance = toCents(dollars);
      if (owner) card.ownerId = accounts.named(brand, owner).id;
    },
    balanceOf: (brand: Brand, number: string) => toDollars(find(brand, number)?.balance ?? 0),
  };
}
