import { type BagLine, type RootState, restoreLinePositions, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/** New lines need other ids than removed and unavailable lines, which may return to the bag. */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/** Lines that are marked for removal keep their places, because the customer can undo the removal. */
export const replaceValidLines = (validLines: readonly BagLine[], state: RootState) =>
  setBagItems(restoreLinePositions(select.bag.itemsMarkedForRemoval(state), validLines, select.bag.items(state)), {
    forceSet: true,
  });
