import type { BagLine, NewBagLine } from '../domain/records/bagLine';
import { getChildItemsWithLineIds, getItemWithNextLineIds } from '../rules/bag/lineIds';

/** Replaces missing and duplicate ids. An id is also a duplicate if an `unavailable` line has it. */
export function withUniqueLineIds(lines: (NewBagLine & { lineItemId?: number })[], unavailable: BagLine[]): BagLine[] {
  const result: BagLine[] = [];
  const usedIds = new Set(unavailable.map((line) => line.lineItemId));
  for (const line of lines) {
    const withNewId = getItemWithNextLineIds([...lines, ...unavailable, ...result], line);
    // Lines are marked for removal by their id, so a new id would lose the mark.
    const lineItemId = line.lineItemId && !usedIds.has(line.lineItemId) ? line.lineItemId : withNewId.lineItemId;
    usedIds.add(lineItemId);
    result.push(getChildItemsWithLineIds({ ...withNewId, lineItemId }));
  }
  return result;
}
