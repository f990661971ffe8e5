import { type BagLine, type RootState, restoreLineOrder, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/** Returns the ids of the lines that stay in the bag's state. New lines must not use them. */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/** Replaces all lines that aren't marked for removal, and keeps the order of the lines in the bag. */
export const replaceValidLines = (validLines: readonly BagLine[], state: RootState) =>
  setBagItems(restoreLineOrder(select.bag.itemsMarkedForRemoval(state), validLines, select.bag.items(state)), {
    forceSet: true,
  });
