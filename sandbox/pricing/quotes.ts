import { randomUUID } from 'node:crypto';
import type { SelectedModifierGroup } from '@corvane/core/domain';
import { idOfShopper, type Shopper } from '../offers/promoCodes';
import type { SentBag } from './bagSchemas';

type Quote = { id: string; shopperId: string; bag: SentBag; wasRefused?: boolean };

type Food = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Food[] };

/** The food without its prices. */
function foodOf({ productId, quantity, modifierGroups = [], childItems = [] }: Food): string {
  const modifiers = modifierGroups
    .flatMap(({ modifiers = [] }) => modifiers)
    .filter((modifier) => modifier.quantity > 0);
  return `${quantity} ${productId} (${[...modifiers, ...childItems].map(foodOf).sort()})`;
}

/** Every bag that was priced, under the idempotent id of its answer. */
export function createQuotes() {
  const all: Quote[] = [];

  return {
    byId: (id: string | undefined) => all.find((quote) => quote.id === id),

    add(shopper: Shopper, bag: SentBag): Quote {
      const quote = { id: randomUUID(), shopperId: idOfShopper(shopper), bag };
      all.push(quote);
      return quote;
    },

    /** The shopper's latest quote for this food. Only the newer form of an order names its quote. */
    behind(shopper: Shopper, order: SentBag & { idempotentId?: string }): Quote | undefined {
      const summary = (bag: SentBag) =>
        [bag.locationId, bag.fulfillmentType, ...bag.products.map(foodOf).sort()].join();
      return all.findLast(
        ({ id, shopperId, bag }) =>
          id === (order.idempotentId ?? id) && shopperId === idOfShopper(shopper) && summary(bag) === summary(order),
      );
    },
  };
}
