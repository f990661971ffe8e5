import { type BagLine, keepInPlace, type RootState, setBagItems } from '@corvane/core';
import { groupByKey } from '../../../utils/product/grouping';
import { select } from '../../select/select';

/** The ids that rebuilt lines must keep clear of. */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/**
 * Replaces the valid lines. Those marked for removal stay where they are. The lines of a dish stand together: the next discount
 * joins and splits them, and must not move another dish from under the finger.
 */
export function replaceValidLines(validLines: readonly BagLine[], state: RootState) {
  const lines = groupByKey(validLines, ({ productId }) => productId).flat();
  return setBagItems(keepInPlace(select.bag.markedItems(state), lines, select.bag.items(state)), { forceSet: true });
}
