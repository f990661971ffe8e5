import { createTransform } from 'redux-persist';
import type { BagState } from './state/bag';
import { withoutMarkedLines } from './withoutMarkedLines';

/** A persistence transform: a removal cannot be undone after a restart. */
export const bagClearRemovedItemsReducer = () =>
  createTransform<Partial<BagState>, Partial<BagState> | undefined>(
    (bag) => bag,
    (storedBag) => withoutMarkedLines(storedBag ?? {}),
    { whitelist: ['bag'] },
  );
