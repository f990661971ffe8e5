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
 * Returns the id of the discounted line if the deal discounts exactly one unit in the bag, and otherwise `undefined`.
 * With `all`, returns the ids of all discounted lines. If the offer doesn't apply at the store, the result is always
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
 * Finds the bag's lines that a discount request has combined into one, because they are equal. Returns the line with
 * this id first, and then the lines that were added to it. `requestedIds` are the ids of all lines in the request.
 */
export function findMergedLines(lineItemId: number, bagLines: readonly BagLine[], requestedIds: readonly number[]) {
  const first = bagLines.find((line) => line.lineItemId === lineItemId);
  const others = bagLines.filter((line) => !requestedIds.includes(line.lineItemId));
  return first ? [first, ...findLinesWithSameFood(first, others)] : [];
}

/**
 * Splits a line with several units, of which the deal discounts only one. The discounted unit keeps the line's id. The
 * other units form a second line with the id `restId` or, without it, a new one. Both lines take the old line's place,
 * so that no button moves while the customer is about to press it.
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
 * Finds the lines that the back end has split, because their units have different offers. The parts of such a line all
 * have its id. Of the parts with the same offers, returns only the first.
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
 * These checks find the line of the bag that belongs to a part, after the back end has split a line because its units
 * have different offers. The strictest check is tried first.
 */
const PART_CHECKS: ((line: BagLine, part: DiscountLine) => boolean)[] = [
  (line, part) => line.quantity === part.quantity && line.price === Number(part.discountedPrice ?? part.price),
  (line, part) => line.price === Number(part.discountedPrice ?? part.price),
  () => true,
];

/**
 * Finds the ids that the parts of split lines already have in the bag. If a line is split for the first time, one part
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
 * Gives each part of a split line an id of its own, because the back end returns all parts with the same id. A part
 * that is already in the bag keeps the id that it has there, because an open edit page finds its line by id.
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
  // If a part keeps an id that another line also has, this other line needs a new id.
  const renumbered = [...parts, ...lines.filter(({ lineItemId }) => [...existingIds.values()].includes(lineItemId))];
  return lines.map((line) => {
    const part = renumbered.find((other) => isDeepEqual(other, line));
    if (!part) return line;
    const lineItemId = existingIds.get(part) ?? highestId + (renumbered.indexOf(part) + 1) * LINE_ID_STEP;
    return getChildItemsWithLineIds({ ...line, lineItemId });
  });
}
