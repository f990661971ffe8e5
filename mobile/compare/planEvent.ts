import type { MenuProducts } from '@corvane/core';
import type { Random } from '../../testing/random';
import { moveClock } from './appTimers';
import { nameOf, type PlannedDish } from './planDish';
import { type Step, stateChange } from './step';

const MINUTE = 60_000;

/** A dish or a topping sells out, a price changes, or time passes. */
export function planEvent(products: MenuProducts, dishes: PlannedDish[], random: Random): Step {
  const { productId, modifierGroups } = random.oneOf(dishes);
  const product = products[productId];
  const toppings = product?.modifiers?.flatMap(({ modifierItems = [] }) => modifierItems) ?? [];
  const included = toppings.filter(({ defaultQuantity }) => defaultQuantity).map((item) => item.modifierProductId);
  const chosen = modifierGroups?.flatMap(({ modifiers = [] }) => modifiers.map((modifier) => modifier.productId)) ?? [];
  const soldOut = random.oneOf([productId, random.oneOf([productId, ...included, ...chosen])]);
  const isNoticed = random.happens(0.6);
  const minutes = random.oneOf([5, 10, 25, 90]);
  const price = Number(((product?.defaultPrice || 4) + random.oneOf([-1, 0.5, 2])).toFixed(2));

  const nameOfProduct = (id: string) => (products[id] ? nameOf(products[id]) : id);
  const sellOut = stateChange(
    `${nameOfProduct(soldOut)} sells out${isNoticed ? ', and the app hears of it' : ''}`,
    async ({ sandbox, dispatch, endpoints, read, select }) => {
      sandbox.catalog.setUnavailable(soldOut);
      const poll = endpoints.getUnavailableMenuItems.initiate(
        { locationId: read(select.user.storeId) },
        { forceRefetch: true },
      );
      if (isNoticed) await dispatch(poll);
    },
  );
  return random.oneOf([
    sellOut,
    sellOut,
    stateChange(`${nameOfProduct(productId)} now costs ${price}`, ({ sandbox }) =>
      sandbox.catalog.setPrice(productId, price),
    ),
    // Don't begin with a digit, because `npm run compare` wouldn't recognize this heading in the log.
    { description: `Time passes: ${minutes} minutes`, run: (app) => moveClock(app, Date.now() + minutes * MINUTE) },
  ]);
}
