import type { BagLine, NewBagLine } from '../domain/records/bagLine';
import { getChildItemsWithLineIds, getItemWithNextLineIds } from '../rules/bag/lineIds';

/**
 * Lines keep their ids, which removal marks, the discount and an open edit page refer to.
 * Only a line without an id, or with one that is taken, gets the next free one.
 */
export function withUniqueLineIds(lines: (NewBagLine & { lineItemId?: number })[], unavailable: BagLine[]): BagLine[] {
  const result: BagLine[] = [];
  const taken = new Set(unavailable.map((line) => line.lineItemId));
  for (const line of lines) {
    const asNew = getItemWithNextLineIds([...lines, ...unavailable, ...result], line);
    const lineItemId = line.lineItemId && !taken.has(line.lineItemId) ? line.lineItemId : asNew.lineItemId;
    taken.add(lineItemId);
    result.push(getChildItemsWithLineIds({ ...asNew, lineItemId }));
  }
  return result;
}
