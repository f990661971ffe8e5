import { createTransform } from 'redux-persist';
import type { BagLine } from '../domain/records/bagLine';
import type { BagState } from './state/bag';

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

/** Despite the name, a redux-persist transform. When the app starts, it deletes lines that are marked for removal. */
export const bagClearRemovedItemsReducer = () =>
  createTransform<Partial<BagState>, Partial<BagState> | undefined>(
    (bag) => bag,
    // Delete removed lines, which are still stored if the app was closed while the bag's screen was open.
    (storedBag) => withoutMarkedLines(storedBag ?? {}),
    { whitelist: ['bag'] },
  );
