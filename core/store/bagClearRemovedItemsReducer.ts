import { createTransform } from 'redux-persist';
import type { BagLine } from '../domain/records/bagLine';
import type { BagState } from './state/bag';

/** Returns the bag without the lines that are marked for removal. */
export function withoutMarkedLines<Bag extends Partial<BagState>>(bag: Bag) {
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
    // Delete the lines that the customer has removed. They are still stored if the app was closed while the bag's
    // screen was open.
    (storedBag) => withoutMarkedLines(storedBag ?? {}),
    { whitelist: ['bag'] },
  );
