import { randomUUID } from 'node:crypto';
import type { Offer, SelectedModifierGroup } from '@corvane/core/domain';
import { idOfShopper, type Shopper } from '../offers/promoCodes';
import type { SentBag } from './bagSchemas';

type Quote = {
  id: string;
  shopperId: string;
  bag: SentBag;
  /** The offers and codes that have made it cheaper, automatic discounts left out. */
  deals: (string | undefined)[];
  wasRefused?: boolean;
};

type Food = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Food[] };

/** The food without its prices. */
function foodOf({ productId, quantity, modifierGroups = [], childItems = [] }: Food): string {
  const modifiers = modifierGroups
    .flatMap(({ modifiers = [] }) => modifiers)
    .filter((modifier) => modifier.quantity > 0);
  return `${quantity} ${productId} (${[...modifiers, ...childItems].map(foodOf).sort()})`;
}

const dealsNamedBy = ({ discounts }: SentBag) => discounts?.discountDetails?.map(({ code }) => code) ?? [];

/** An order names each deal that its price was asked with and has granted. It may name one that the back end has chosen. */
function hasDealsOf({ bag, deals }: Quote, order: SentBag): boolean {
  const named = dealsNamedBy(order);
  const wanted = dealsNamedBy(bag).filter((code) => deals.includes(code));
  return named.every((code) => deals.includes(code)) && wanted.every((code) => named.includes(code));
}

/** Every bag that was priced, under the idempotent id of its answer. */
export function createQuotes() {
  const all: Quote[] = [];

  return {
    byId: (id: string | undefined) => all.find((quote) => quote.id === id),

    add(shopper: Shopper, bag: SentBag, granted: Offer[]): Quote {
      const deals = granted.map(({ userOfferId }) => userOfferId);
      const quote = { id: randomUUID(), shopperId: idOfShopper(shopper), bag, deals };
      all.push(quote);
      return quote;
    },

    /** The shopper's latest quote for this food with these deals. Only the newer form of an order names its quote. */
    behind(shopper: Shopper, order: SentBag & { idempotentId?: string }): Quote | undefined {
      const summary = (bag: SentBag) =>
        [bag.locationId, bag.fulfillmentType, bag.customerId, ...bag.products.map(foodOf).sort()].join();
      return all.findLast(
        (quote) =>
          quote.id === (order.idempotentId ?? quote.id) &&
          quote.shopperId === idOfShopper(shopper) &&
          summary(quote.bag) === summary(order) &&
          hasDealsOf(quote, order),
      );
    },
  };
}
