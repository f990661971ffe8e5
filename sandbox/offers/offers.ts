/*
 * Keeps the offers of each account and creates the automatic discounts of each brand. Rows in
 * short form become offers through `offerFrom`, and `issue` ties them to an account. Held offers
 * are stored and can be changed, while automatic discounts are created again on each call.
 */
import type { Offer } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { Refusal } from '../http/Refusal';
import type { Account, Accounts } from '../identity/accounts';
import { type OfferRow, offerFrom, toAutoDiscount } from './offerFrom';
import { AUTO_DISCOUNTS, OFFERS } from './sampleOffers';

export function createOffers(clock: Clock, catalog: Catalog, accounts: Accounts) {
  // `id` stays the same for all customers, but `userOfferId` differs, such as "7-fries" for
  // account 7. It must follow the spread, which also sets that field.
  const issue = (row: OfferRow, { id, brand }: Account): Offer => ({
    ...offerFrom(row, brand, catalog, clock.now()),
    userOfferId: `${id}-${row.id}`,
  });

  // Sample accounts get all the brand's offers, and other accounts get the first one.
  const heldBy = perAccount((account, isSample) =>
    OFFERS[account.brand].slice(0, isSample ? undefined : 1).map((row) => issue(row, account)),
  );

  function withId<Entry extends { id: string }>(entries: Entry[], id: string): Entry {
    const entry = entries.find((candidate) => candidate.id === id);
    if (!entry) throw new Refusal(404, 'NOT_FOUND', `No offer ${id}`);
    return entry;
  }

  return {
    /** Includes used and expired offers. */
    heldBy,
    /** Replaces the customer's offers. `wanted` contains new offers, or ids of sample offers. */
    set(brand: Brand, email: string, wanted: (string | OfferRow)[]): void {
      const account = accounts.named(brand, email);
      // An unknown id throws here, before the customer's present offers are removed.
      const rows = wanted.map((row) => (typeof row === 'string' ? withId(OFFERS[brand], row) : row));
      // `splice` changes the stored array in place, so `heldBy` returns the new offers from then
      // on.
      heldBy(account).splice(0, Number.POSITIVE_INFINITY, ...rows.map((row) => issue(row, account)));
    },
    change(brand: Brand, email: string, id: string, change: Partial<Offer>): void {
      Object.assign(withId(heldBy(accounts.named(brand, email)), id), change);
    },
    automaticOf: (brand: Brand): Offer[] =>
      AUTO_DISCOUNTS[brand].map((row) => toAutoDiscount(offerFrom(row, brand, catalog, clock.now()))),
  };
}
