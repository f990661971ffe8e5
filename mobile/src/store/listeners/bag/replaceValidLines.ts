import { type BagLine, type RootState, restoreLinePositions, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/** Returns the ids of the lines that stay in the bag when the others are replaced. New lines must not get these ids. */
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
