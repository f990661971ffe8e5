import { createTransform } from 'redux-persist';
import type { BagLine } from '../domain/records/bagLine';
import type { BagState } from './state/bag';

/** Returns the bag without the lines that are marked for removal. */
export function withoutMarkedLines<Bag extends Partial<BagState>>(bag: Bag) {
  // An earlier version of the app may have saved the bag without some of these lists.
  const { items = [], unavailableItems = [], itemsIdsToRemove = [] } = bag;
  const isKept = (line: BagLine) => !itemsIdsToRemove.includes(line.lineItemId);
  return {
    ...bag,
    items: items.filter(isKept),
    unavailableItems: unavailableItems.filter(isKept),
    itemsIdsToRemove: [],
  };
}

/**
 * Returns a redux-persist transform, not a reducer. When the app starts, this transform deletes the bag lines that are
 * marked for removal.
 */
export const bagClearRemovedItemsReducer = () =>
  createTransform<Partial<BagState>, Partial<BagState> | undefined>(
    (bag) => bag,
    // Delete the marked lines, because the customer can't undo their removal after a restart.
    (storedBag) => withoutMarkedLines(storedBag ?? {}),
    { whitelist: ['bag'] },
  );
