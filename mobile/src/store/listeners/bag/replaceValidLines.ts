import { type BagLine, type RootState, setBagItems } from '@corvane/core';
import { select } from '../../select/select';

/** The ids that rebuilt lines must keep clear of. */
export const reservedLineIds = (state: RootState): number[] => [
  ...select.bag.itemIdsToRemove(state),
  ...select.bag.unavailableItems(state).map(({ lineItemId }) => lineItemId),
];

/** Replaces the valid lines. A line marked for removal stays above the lines that followed it, where its undo shows. */
export function replaceValidLines(validLines: readonly BagLine[], state: RootState) {
  const oldIds = select.bag.items(state).map(({ lineItemId }) => lineItemId);
  const placeOf = ({ lineItemId }: BagLine) => oldIds.indexOf(lineItemId);

  const lines = [...validLines];
  for (const marked of select.bag.markedItems(state)) {
    const next = lines.findIndex((line) => placeOf(line) > placeOf(marked));
    lines.splice(next === -1 ? lines.length : next, 0, marked);
  }
  return setBagItems(lines, { forceSet: true });
}
