import type { BagLine, NewBagLine } from '../domain/records/bagLine';
import { getChildItemsWithLineIds, getItemWithNextLineIds } from '../rules/bag/lineIds';

/**
 * Gives a new id to each line whose id is missing or already used. Other ids stay, because `itemsIdsToRemove` can
 * contain them.
 */
export function withUniqueLineIds(lines: (NewBagLine & { lineItemId?: number })[], unavailable: BagLine[]): BagLine[] {
  const result: BagLine[] = [];
  const usedIds = new Set(unavailable.map((line) => line.lineItemId));
  for (const line of lines) {
    const withNewId = getItemWithNextLineIds([...lines, ...unavailable, ...result], line);
    const lineItemId = line.lineItemId && !usedIds.has(line.lineItemId) ? line.lineItemId : withNewId.lineItemId;
    usedIds.add(lineItemId);
    result.push(getChildItemsWithLineIds({ ...withNewId, lineItemId }));
  }
  return result;
}
