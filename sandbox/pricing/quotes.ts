import { randomUUID } from 'node:crypto';
import type { Offer, SelectedModifierGroup } from '@corvane/core/domain';
import { idOfShopper, type Shopper } from '../offers/promoCodes';
import type { SentBag } from './bagSchemas';

type Quote = {
  id: string;
  shopperId: string;
  bag: SentBag;
  /**
   * The `userOfferId`s of the offers, certificates and promo codes that reduced the price. Contains no automatic
   * discounts.
   */
  deals: (string | undefined)[];
  wasRefused?: boolean;
};

type Food = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Food[] };

/**
 * Returns a string to compare food: it is equal for the same product, quantity and modifiers, even if the prices
 * differ.
 */
function foodOf({ productId, quantity, modifierGroups = [], childItems = [] }: Food): string {
  const modifiers = modifierGroups
    .flatMap(({ modifiers = [] }) => modifiers)
    .filter((modifier) => modifier.quantity > 0);
  return `${quantity} ${productId} (${[...modifiers, ...childItems].map(foodOf).sort()})`;
}

const dealsNamedBy = ({ discounts }: SentBag) => discounts?.discountDetails?.map(({ code }) => code) ?? [];

/**
 * True if the order contains the right deals. It must contain all deals of the price request that reduced the price,
 * and none that didn't. Deals that the back end applied by itself are optional.
 */
function hasDealsOf({ bag, deals }: Quote, order: SentBag): boolean {
  const named = dealsNamedBy(order);
  const wanted = dealsNamedBy(bag).filter((code) => deals.includes(code));
  return named.every((code) => deals.includes(code)) && wanted.every((code) => named.includes(code));
}

/**
 * Stores all priced bags, because an order is only accepted if its bag was priced before. The response with the price
 * contains the id of the priced bag as `idempotentId`.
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
