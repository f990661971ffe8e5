import { type BagLine, type RootState, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/** The ids that rebuilt lines must keep clear of. */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/** Replaces the valid lines. Those marked for removal follow them, so that the removal can still be undone. */
export const replaceValidLines = (lines: readonly BagLine[], state: RootState) =>
  setBagItems([...lines, ...select.bag.markedItems(state)], { forceSet: true });
