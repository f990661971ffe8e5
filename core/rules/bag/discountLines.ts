import type { BagLine } from '../../domain/records/bagLine';
import type { DiscountChildLine, DiscountLine } from '../../domain/records/offer';
import { isDeepEqual } from '../values/isDeepEqual';
import { sumOf } from '../values/lists';
import { isItemEqual } from './lineEquality';
import { getChildItemsWithLineIds, getItemWithNextLineIds, LINE_ID_STEP } from './lineIds';

const isDiscounted = ({ offers, discountableQuantity = 0 }: DiscountChildLine) => !!offers && discountableQuantity >= 1;

const discountedUnits = (line: DiscountLine) =>
  [line, ...(line.childItems ?? [])].find(isDiscounted)?.discountableQuantity;

type Lines = readonly DiscountLine[] | undefined;

/** Returns the ids of all discounted lines, or `undefined` if the offer doesn't apply at the store. */
export function getPromoBagItemHelper(lines: Lines, appliesAtStore: boolean, all: true): number[] | undefined;
/** Returns the discounted line's id. `undefined` if several units are discounted, or `appliesAtStore` is false. */
export function getPromoBagItemHelper(lines: Lines, appliesAtStore: boolean, all?: false): number | undefined;
export function getPromoBagItemHelper(
  lines: Lines,
  appliesAtStore: boolean,
  all?: boolean,
): number | number[] | undefined;
export function getPromoBagItemHelper(lines: Lines, appliesAtStore: boolean, all = false) {
  if (!appliesAtStore) return undefined;
  const ids = (lines ?? []).filter(discountedUnits).map(({ lineItemId }) => lineItemId);
  if (all) return ids;
  return sumOf(lines, discountedUnits) <= 1 ? ids[0] : undefined;
}

/** Ignores prices, because a discount may have changed them. */
export const findLinesWithSameFood = (food: BagLine, lines: readonly BagLine[]): BagLine[] =>
  lines.filter((line) =>
    isItemEqual({ ...line, price: food.price, priceType: food.priceType }, food, {
      updateModifierPriceIfUndefined: true,
    }),
  );

/** The line with this id comes first. The others can have other prices, because a discount may have split the line. */
export function findMergeableLines(
  lineItemId: number,
  bagLines: readonly BagLine[],
  /** Must contain `lineItemId`. Otherwise, this line is returned twice. */
  excludedIds: readonly number[],
) {
  const first = bagLines.find((line) => line.lineItemId === lineItemId);
  const others = bagLines.filter((line) => !excludedIds.includes(line.lineItemId));
  return first ? [first, ...findLinesWithSameFood(first, others)] : [];
}

/** Splits `promoLine` into two lines: one for the discounted unit, and one for the other units. */
export function getSplitBagItemsHelper(
  /** All lines of the bag, to find an unused id for the new line. */
  allLines: readonly BagLine[],
  lines: readonly BagLine[],
  promoLine: BagLine,
  /** The id for the line with the undiscounted units. By default, a new id. */
  restId?: number,
): BagLine[] {
  const rest = { ...promoLine, quantity: promoLine.quantity - 1 };
  const split = [
    { ...promoLine, quantity: 1 },
    restId ? getChildItemsWithLineIds({ ...rest, lineItemId: restId }) : getItemWithNextLineIds(allLines, rest),
  ];
  // Keep the old line's position. If lines moved, the customer could press a button of another line.
  return lines.flatMap((line) => (line.lineItemId === promoLine.lineItemId ? split : [line]));
}

/** The back end splits a line if only some of its units are discounted. */
function findSplitParts(lines: readonly DiscountLine[]): DiscountLine[] {
  const ids = [...new Set(lines.map(({ lineItemId }) => lineItemId))].sort((a, b) => a - b);
  return ids.flatMap((id) => {
    const group = lines.filter(({ lineItemId }) => lineItemId === id);
    const offers = group.map((line) => JSON.stringify(line.offers));
    const firsts = group.filter((line, position) => offers.indexOf(JSON.stringify(line.offers)) === position);
    return firsts.length > 1 ? firsts : [];
  });
}

/** These checks find the bag's line for each part of a split line. The strictest one comes first. */
const PART_CHECKS: ((line: BagLine, part: DiscountLine) => boolean)[] = [
  (line, part) => line.quantity === part.quantity && line.price === Number(part.discountedPrice ?? part.price),
  (line, part) => line.price === Number(part.discountedPrice ?? part.price),
  () => true,
];

/** Omits parts that the bag doesn't contain yet. */
function findExistingIds(
  parts: readonly DiscountLine[],
  bagLines: readonly BagLine[],
  requestedIds: readonly number[],
) {
  const ids = new Map<DiscountLine, number>();
  for (const isSamePart of PART_CHECKS) {
    for (const part of parts.filter((each) => !ids.has(each))) {
      const originalLines = findMergeableLines(part.lineItemId, bagLines, requestedIds);
      const unusedLines = originalLines.filter(({ lineItemId }) => ![...ids.values()].includes(lineItemId));
      const line = unusedLines.find((each) => isSamePart(each, part));
      if (line) ids.set(part, line.lineItemId);
    }
  }
  return ids;
}

/** The back end gives all parts of a split line the same id. */
export function updateLineItemIdsForDiscountItems(
  lines: readonly DiscountLine[],
  reservedIds: readonly number[] = [],
  bagLines: readonly BagLine[] = [],
): DiscountLine[] {
  const requestedIds = lines.map(({ lineItemId }) => lineItemId);
  const highestId = Math.max(...reservedIds, ...requestedIds, ...bagLines.map(({ lineItemId }) => lineItemId));
  const parts = findSplitParts(lines);
  // Keep the ids that the bag already uses, because an open edit page finds its line by id.
  const existingIds = findExistingIds(parts, bagLines, requestedIds);
  const takenIds = [...existingIds.values()];
  const linesWithTakenId = lines.filter(({ lineItemId }) => takenIds.includes(lineItemId));
  const renumbered = [...parts, ...linesWithTakenId];
  return lines.map((line) => {
    const part = renumbered.find((other) => isDeepEqual(other, line));
    if (!part) return line;
    const lineItemId = existingIds.get(part) ?? highestId + (renumbered.indexOf(part) + 1) * LINE_ID_STEP;
    return getChildItemsWithLineIds({ ...line, lineItemId });
  });
}
