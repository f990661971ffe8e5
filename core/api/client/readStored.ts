import { discount, lines, orders } from './orderShapes';
import { offers, pointsActivity, rewards } from './rewardShapes';
import type { Shape } from './shape';
import { store } from './storeShapes';

const as = (shape: Shape) => (stored: unknown) => shape(stored, () => undefined);

function asList(shape: Shape) {
  return (stored: unknown): unknown[] => {
    const read = as(shape)(stored);
    return Array.isArray(read) ? read : [];
  };
}

/**
 * Reads what an earlier version of the app has stored, with the shapes of the answers that it came in. Each gives the present
 * form, or `undefined` or an empty list if there is nothing to read.
 */
export const readStored = {
  discount: as(discount),
  lines: asList(lines),
  offers: asList(offers),
  orders: asList(orders),
  pointsActivity: as(pointsActivity),
  rewards: as(rewards),
  store: as(store),
};
