import { type BagLine, type RootState, restoreLineOrder, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/** The ids that rebuilt lines must keep clear of. */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/** Replaces the valid lines. They stay where they are in the bag, and so do those marked for removal. */
export const replaceValidLines = (validLines: readonly BagLine[], state: RootState) =>
  setBagItems(restoreLineOrder(select.bag.itemsMarkedForRemoval(state), validLines, select.bag.items(state)), {
    forceSet: true,
  });
