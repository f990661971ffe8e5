import { randomUUID } from 'node:crypto';
import type { Offer, SelectedModifierGroup } from '@corvane/core/domain';
import { idOfShopper, type Shopper } from '../offers/promoCodes';
import type { SentBag } from './bagSchemas';

type Quote = {
  id: string;
  shopperId: string;
  bag: SentBag;
  /** The offers and codes that have reduced the price, without automatic discounts. */
  deals: (string | undefined)[];
  wasRefused?: boolean;
};

type Food = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Food[] };

/** Returns a string that identifies the food, without its prices. */
function foodOf({ productId, quantity, modifierGroups = [], childItems = [] }: Food): string {
  const modifiers = modifierGroups
    .flatMap(({ modifiers = [] }) => modifiers)
    .filter((modifier) => modifier.quantity > 0);
  return `${quantity} ${productId} (${[...modifiers, ...childItems].map(foodOf).sort()})`;
}

const dealsNamedBy = ({ discounts }: SentBag) => discounts?.discountDetails?.map(({ code }) => code) ?? [];

/**
 * True if the order names every requested deal that reduced the bag's price. It may also name a deal that the back end
 * applied by itself, but no deal that had no effect.
 */
function hasDealsOf({ bag, deals }: Quote, order: SentBag): boolean {
  const named = dealsNamedBy(order);
  const wanted = dealsNamedBy(bag).filter((code) => deals.includes(code));
  return named.every((code) => deals.includes(code)) && wanted.every((code) => named.includes(code));
}

/**
 * Stores all priced bags, because an order is only accepted if its bag was priced before. The id of a priced bag is the
 * `idempotentId` in the response.
 */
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

    /**
     * Returns the priced bag on which an order is based: the customer's latest one with the same food and deals.
     * Doesn't search by `idempotentId` alone, because only the newer format of an order contains it.
     */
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
