import { BRANDS, type Brand } from '../brand';
import { SAMPLE_CUSTOMER } from '../customers/perAccount';
import type { Account, Accounts } from '../identity/accounts';
import { type Cents, toCents, toDollars } from '../money';
import { GIFT_CARDS } from './sampleCards';

export type GiftCard = {
  brand: Brand;
  number: string;
  pin: string;
  balance: Cents;
  /** The account in whose wallet the card is. */
  ownerId?: string;
  nickname?: string;
};

export function createGiftCards(accounts: Accounts) {
  const all: GiftCard[] = BRANDS.flatMap((brand) =>
    GIFT_CARDS.map(({ dollars, ...card }) => ({
      ...card,
      brand,
      balance: toCents(dollars),
      ownerId: card.nickname && accounts.byEmail(brand, SAMPLE_CUSTOMER)?.id,
    })),
  );
  const find = (brand: Brand, number: string | undefined) =>
    all.find((card) => card.brand === brand && card.number === number);

  return {
    find,
    savedBy: (account: Account) => all.filter(({ ownerId }) => ownerId === account.id),
    /** In dollars. */
    balanceOf: (brand: Brand, number: string) => toDollars(find(brand, number)?.balance ?? 0),
  };
}
