import { createTransform } from 'redux-persist';
import type { BagLine } from '../domain/records/bagLine';
import type { BagState } from './state/bag';

/**
 * Removes the lines that are marked for removal. Some lists can be missing, if an earlier version of the app has saved
 * the bag.
 */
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
 * A redux-persist transform. When the app starts, it removes the lines that are marked for removal, because the
 * customer can't undo a removal after a restart.
 */
export const bagClearRemovedItemsReducer = () =>
  createTransform<Partial<BagState>, Partial<BagState> | undefined>(
    (bag) => bag,
    (storedBag) => withoutMarkedLines(storedBag ?? {}),
    { whitelist: ['bag'] },
  );
