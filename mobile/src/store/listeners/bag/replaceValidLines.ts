import { type BagLine, type RootState, restoreLineOrder, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/**
 * Returns the ids of the lines that are marked for removal or unavailable. These lines stay in the bag when the others
 * are replaced, so new lines must not get the same ids.
 */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/**
 * Returns the action that replaces all lines of the bag, except those that are marked for removal. These keep their
 * places in the bag.
 */
export const replaceValidLines = (validLines: readonly BagLine[], state: RootState) =>
  setBagItems(restoreLineOrder(select.bag.itemsMarkedForRemoval(state), validLines, select.bag.items(state)), {
    forceSet: true,
  });
