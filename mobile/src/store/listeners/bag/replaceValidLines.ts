import { type BagLine, type RootState, restoreLinePositions, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/**
 * Returns the ids of removed and unavailable lines. New lines need other ids, because these lines may return to the
 * bag.
 */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/**
 * Returns the action that replaces the bag's valid lines: those not marked for removal. The marked lines keep their
 * places, because the customer can undo the removal.
 */
export const replaceValidLines = (validLines: readonly BagLine[], state: RootState) =>
  setBagItems(restoreLinePositions(select.bag.itemsMarkedForRemoval(state), validLines, select.bag.items(state)), {
    forceSet: true,
  });
