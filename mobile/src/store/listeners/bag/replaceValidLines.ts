import { type BagLine, type RootState, restoreLinePositions, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/** Returns the ids that new bag lines must not get. */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/**
 * Returns the action that replaces the bag's lines with `validLines`. Lines marked for removal keep their places,
 * because the customer can undo the removal.
 */
export const replaceValidLines = (validLines: readonly BagLine[], state: RootState) =>
  setBagItems(restoreLinePositions(select.bag.itemsMarkedForRemoval(state), validLines, select.bag.items(state)), {
    forceSet: true,
  });
