import { randomUUID } from 'node:crypto';
import type { Offer, SelectedModifierGroup } from '@corvane/core/domain';
import { idOfShopper, type Shopper } from '../offers/promoCodes';
import type { SentBag } from './bagSchemas';

type Quote = {
  /** The response to `POST /bag/tally` contains this id as `idempotentId`. */
  id: string;
  shopperId: string;
  bag: SentBag;
  /** The `userOfferId`s of offers, certificates and promo codes that reduced the price. No automatic discounts. */
  deals: (string | undefined)[];
  wasRefused?: boolean;
};

type Food = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Food[] };

/** Equal for the same product, quantity and modifiers, even if the prices differ. */
function foodOf({ productId, quantity, modifierGroups = [], childItems = [] }: Food): string {
  const modifiers = modifierGroups
    .flatMap(({ modifiers = [] }) => modifiers)
    .filter((modifier) => modifier.quantity > 0);
  return `${quantity} ${productId} (${[...modifiers, ...childItems].map(foodOf).sort()})`;
}

const dealsNamedBy = ({ discounts }: SentBag) => discounts?.discountDetails?.map(({ code }) => code) ?? [];

function hasSameDeals({ bag, deals }: Quote, order: SentBag): boolean {
  const named = dealsNamedBy(order);
  // The order must list the requested deals that reduced the price. Those that the sandbox has added may be missing.
  const wanted = dealsNamedBy(bag).filter((code) => deals.includes(code));
  return named.every((code) => deals.includes(code)) && wanted.every((code) => named.includes(code));
}

/** A quote is a bag that the back end has priced. Without a quote, an order is rejected. */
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

    /** The customer's latest quote with the same food and deals as this order. */
    behind(shopper: Shopper, order: SentBag & { idempotentId?: string }): Quote | undefined {
      const summary = (bag: SentBag) =>
        [bag.locationId, bag.fulfillmentType, bag.customerId, ...bag.products.map(foodOf).sort()].join();
      return all.findLast(
        (quote) =>
          quote.id === (order.idempotentId ?? quote.id) &&
          quote.shopperId === idOfShopper(shopper) &&
          summary(quote.bag) === summary(order) &&
          hasSameDeals(quote, order),
      );
    },
  };
}
