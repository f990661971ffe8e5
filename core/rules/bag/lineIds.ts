import type { BagLine, ChildLine, NewBagLine } from '../../domain/records/bagLine';

const FIRST_LINE_ID = 101;

/** New lines get ids such as 101 and 201. The ids in between are for a combo's items. */
export const LINE_ID_STEP = 100;

type Numbered = { lineItemId?: number };

export const getNextLineId = (lines: readonly Numbered[]): number =>
  lines.reduce((next, { lineItemId = 0 }) => (lineItemId >= next ? lineItemId + LINE_ID_STEP : next), FIRST_LINE_ID);

/** Returns the whole line. If its id is 101, its child items get the ids 102 and 103. */
export function getChildItemsWithLineIds<Line extends { lineItemId: number; childItems?: ChildLine[] }>(
  line: Line,
): Line {
  if (!line.childItems?.length) return line;
  const childItems = line.childItems.map((child, slot) => ({ ...child, lineItemId: line.lineItemId + slot + 1 }));
  return { ...line, childItems };
}

export function getItemWithNextLineIds(linesInBag: readonly Numbered[], line: NewBagLine): BagLine {
  // The bag keeps only the fields listed here, so add new fields of `NewBagLine`.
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
    usualIngredients: line.usualIngredients,
    copyOf: line.copyOf,
    index: line.index,
  });
}

/** The new ids are higher than those of `others`, such as the lines that are already in the bag. */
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
