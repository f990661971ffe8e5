import type { BagLine, ChildLine, NewBagLine } from '../../domain/records/bagLine';

const FIRST_LINE_ID = 101;

/** The ids between two lines belong to the first one's children. */
export const LINE_ID_STEP = 100;

type Numbered = { lineItemId?: number };

export const getNextLineId = (lines: readonly Numbered[]): number =>
  lines.reduce((next, { lineItemId = 0 }) => (lineItemId >= next ? lineItemId + LINE_ID_STEP : next), FIRST_LINE_ID);

/** The line with its children numbered on from its own id. */
export function getChildItemsWithLineIds<Line extends { lineItemId: number; childItems?: ChildLine[] }>(
  line: Line,
): Line {
  if (!line.childItems?.length) return line;
  const childItems = line.childItems.map((child, slot) => ({ ...child, lineItemId: line.lineItemId + slot + 1 }));
  return { ...line, childItems };
}

/** Makes a bag line of it, leaving behind whatever else the adding screen knew. */
export function getItemWithNextLineIds(linesInBag: readonly Numbered[], line: NewBagLine): BagLine {
  return getChildItemsWithLineIds({
    lineItemId: getNextLineId(linesInBag),
    productId: line.productId,
    price: line.price,
    priceType: line.priceType,
    refusedPrice: line.refusedPrice,
    namedPrice: line.namedPrice,
    quantity: line.quantity,
    modifierGroups: line.modifierGroups,
    childItems: line.childItems,
    categoryValidity: line.categoryValidity,
    listName: line.listName,
    displayName: line.displayName,
    index: line.index,
  });
}

export function recalculateItemsLineIds(lines: readonly NewBagLine[], others: readonly Numbered[] = []): BagLine[] {
  const renumbered: BagLine[] = [];
  for (const line of lines) {
    renumbered.push(getChildItemsWithLineIds({ ...line, lineItemId: getNextLineId([...renumbered, ...others]) }));
  }
  return renumbered;
}

export const getFilteredItems = <Line extends { lineItemId: number }>(
  lines: readonly Line[],
  lineItemIds: readonly number[],
): Line[] => lines.filter(({ lineItemId }) => lineItemIds.includes(lineItemId));
