import type { BagLine, ChildLine, NewBagLine } from '../../domain/records/bagLine';

const FIRST_LINE_ID = 101;

/**
 * The difference between the ids of two successive new lines, such as 101 and 201. The ids in between are for a combo's
 * items.
 */
export const LINE_ID_STEP = 100;

type Numbered = { lineItemId?: number };

/** Returns an id for a new line, which is higher than the ids of all `lines`. */
export const getNextLineId = (lines: readonly Numbered[]): number =>
  lines.reduce((next, { lineItemId = 0 }) => (lineItemId >= next ? lineItemId + LINE_ID_STEP : next), FIRST_LINE_ID);

/**
 * Returns the whole line, not only its child items. These items get new ids: if the line's id is 101, the ids 102 and
 * 103.
 */
export function getChildItemsWithLineIds<Line extends { lineItemId: number; childItems?: ChildLine[] }>(
  line: Line,
): Line {
  if (!line.childItems?.length) return line;
  const childItems = line.childItems.map((child, slot) => ({ ...child, lineItemId: line.lineItemId + slot + 1 }));
  return { ...line, childItems };
}

/** Returns the new line with an id that is higher than all ids in the bag. */
export function getItemWithNextLineIds(linesInBag: readonly Numbered[], line: NewBagLine): BagLine {
  // The bag keeps only the fields listed here. To keep a new field of `NewBagLine`, add it.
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
    index: line.index,
  });
}

/**
 * Gives all lines new ids, which are higher than the ids of `others`, such as the lines that are already in the bag.
 */
export function recalculateItemsLineIds(lines: readonly NewBagLine[], others: readonly Numbered[] = []): BagLine[] {
  const renumbered: BagLine[] = [];
  for (const line of lines) {
    renumbered.push(getChildItemsWithLineIds({ ...line, lineItemId: getNextLineId([...renumbered, ...others]) }));
  }
  return renumbered;
}

/** Returns only the lines whose ids are in `lineItemIds`. */
export const getFilteredItems = <Line extends { lineItemId: number }>(
  lines: readonly Line[],
  lineItemIds: readonly number[],
): Line[] => lines.filter(({ lineItemId }) => lineItemIds.includes(lineItemId));
