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

/**
 * Finds the lines that a deal discounts. Returns `undefined` if the deal doesn't apply at the selected restaurant.
 *
 * - `all` is true: returns the ids of all discounted lines.
 * - `all` is false: returns the id of the discounted line if the deal discounts exactly one unit, and otherwise
 * `undefined`.
 */
export function getPromoBagItemHelper(lines: Lines, appliesAtStore: boolean, all: true): number[] | undefined;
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

/** Finds the lines with the same product and choices as `food`. Their prices may differ. */
export const findLinesWithSameFood = (food: BagLine, lines: readonly BagLine[]): BagLine[] =>
  lines.filter((line) =>
    isItemEqual({ ...line, price: food.price, priceType: food.priceType }, food, {
      updateModifierPriceIfUndefined: true,
    }),
  );

/**
 * Finds the lines of the bag that were combined into one for a discount request, because they are equal. The first line
 * in the result has the id `lineItemId`. `requestedIds` are the ids of all lines in the request.
 */
export function findMergedLines(lineItemId: number, bagLines: readonly BagLine[], requestedIds: readonly number[]) {
  const first = bagLines.find((line) => line.lineItemId === lineItemId);
  const others = bagLines.filter((line) => !requestedIds.includes(line.lineItemId));
  return first ? [first, ...findLinesWithSameFood(first, others)] : [];
}

/**
 * Splits `promoLine` into two lines: the one unit that the deal discounts, and the other units. The discounted unit
 * keeps the line's id. The others get the id `restId` or, without it, a new one. Both lines stay at the old line's
 * place, so that the customer doesn't press the button of a wrong line.
 */
export function getSplitBagItemsHelper(
  allLines: readonly BagLine[],
  lines: readonly BagLine[],
  promoLine: BagLine,
  restId?: number,
): BagLine[] {
  const rest = { ...promoLine, quantity: promoLine.quantity - 1 };
  const split = [
    { ...promoLine, quantity: 1 },
    restId ? getChildItemsWithLineIds({ ...rest, lineItemId: restId }) : getItemWithNextLineIds(allLines, rest),
  ];
  return lines.flatMap((line) => (line.lineItemId === promoLine.lineItemId ? split : [line]));
}

/**
 * Returns the parts of the lines that the back end has split. It splits a line if its units have different offers, and
 * gives all parts the line's id. If several parts have the same offers, returns only the first of them.
 */
function findSplitParts(lines: readonly DiscountLine[]): DiscountLine[] {
  const ids = [...new Set(lines.map(({ lineItemId }) => lineItemId))].sort((a, b) => a - b);
  return ids.flatMap((id) => {
    const group = lines.filter(({ lineItemId }) => lineItemId === id);
    const offers = group.map((line) => JSON.stringify(line.offers));
    const firsts = group.filter((line, position) => offers.indexOf(JSON.stringify(line.offers)) === position);
    return firsts.length > 1 ? firsts : [];
  });
}

/**
 * Each check compares a line of the bag with a part of a line that the back end has split. The strictest check is tried
 * first. The last one accepts any line.
 */
const PART_CHECKS: ((line: BagLine, part: DiscountLine) => boolean)[] = [
  (line, part) => line.quantity === part.quantity && line.price === Number(part.discountedPrice ?? part.price),
  (line, part) => line.price === Number(part.discountedPrice ?? part.price),
  () => true,
];

/**
 * Finds the ids that the bag already uses for the parts of split lines. If a line is split for the first time, one part
 * keeps the line's id.
 */
function findExistingIds(
  parts: readonly DiscountLine[],
  bagLines: readonly BagLine[],
  requestedIds: readonly number[],
) {
  const ids = new Map<DiscountLine, number>();
  for (const isSamePart of PART_CHECKS) {
    for (const part of parts.filter((each) => !ids.has(each))) {
      const originalLines = findMergedLines(part.lineItemId, bagLines, requestedIds);
      const unusedLines = originalLines.filter(({ lineItemId }) => ![...ids.values()].includes(lineItemId));
      const line = unusedLines.find((each) => isSamePart(each, part));
      if (line) ids.set(part, line.lineItemId);
    }
  }
  return ids;
}

/**
 * Gives the parts of a split line different ids. The back end splits a line if its units have different offers, but all
 * parts have the same id. If the bag already has a line for a part, the part gets this line's id, because an open edit
 * page finds its line by id.
 */
export function updateLineItemIdsForDiscountItems(
  lines: readonly DiscountLine[],
  reservedIds: readonly number[] = [],
  bagLines: readonly BagLine[] = [],
): DiscountLine[] {
  const requestedIds = lines.map(({ lineItemId }) => lineItemId);
  const highestId = Math.max(...reservedIds, ...requestedIds, ...bagLines.map(({ lineItemId }) => lineItemId));
  const parts = findSplitParts(lines);
  const existingIds = findExistingIds(parts, bagLines, requestedIds);
  // If a part gets an id that another line already has, give this other line a new id.
  const renumbered = [...parts, ...lines.filter(({ lineItemId }) => [...existingIds.values()].includes(lineItemId))];
  return lines.map((line) => {
    const part = renumbered.find((other) => isDeepEqual(other, line));
    if (!part) return line;
    const lineItemId = existingIds.get(part) ?? highestId + (renumbered.indexOf(part) + 1) * LINE_ID_STEP;
    return getChildItemsWithLineIds({ ...line, lineItemId });
  });
}
