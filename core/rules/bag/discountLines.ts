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
 * Returns the id of the discounted line. Returns `undefined` if no line or more than one unit is discounted, or if the
 * offer doesn't apply at the store. With `all`, returns the ids of all discounted lines.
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
 * Returns the bag's lines that a discount request has sent as one line: the line with this id, and then the equal lines
 * that were merged into it.
 */
export function findMergedLines(lineItemId: number, bagLines: readonly BagLine[], requestedIds: readonly number[]) {
  const first = bagLines.find((line) => line.lineItemId === lineItemId);
  const others = bagLines.filter((line) => !requestedIds.includes(line.lineItemId));
  return first ? [first, ...findLinesWithSameFood(first, others)] : [];
}

/**
 * Splits the promo line in two, so that exactly one unit has the promotion. The other units get the id `restId` or,
 * without it, a new one. Both lines stay in the place of the old one, because the customer may be about to press a
 * button there.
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

/** Finds lines with the same id, but different offers. Returns only the first line with each set of offers. */
function findSplitParts(lines: readonly DiscountLine[]): DiscountLine[] {
  const ids = [...new Set(lines.map(({ lineItemId }) => lineItemId))].sort((a, b) => a - b);
  return ids.flatMap((id) => {
    const group = lines.filter(({ lineItemId }) => lineItemId === id);
    const offers = group.map((line) => JSON.stringify(line.offers));
    const firsts = group.filter((line, position) => offers.indexOf(JSON.stringify(line.offers)) === position);
    return firsts.length > 1 ? firsts : [];
  });
}

/** Checks whether a line of the bag is this part of a split line, from the strictest to the loosest. */
const PART_CHECKS: ((line: BagLine, part: DiscountLine) => boolean)[] = [
  (line, part) => line.quantity === part.quantity && line.price === Number(part.discountedPrice ?? part.price),
  (line, part) => line.price === Number(part.discountedPrice ?? part.price),
  () => true,
];

/** Finds the ids that the parts of a split line have in the bag. If the split is new, one part keeps the line's id. */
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
 * Gives the parts of a split line ids of their own. The back end splits a bag line by returning several lines with the
 * same id and different offers. Parts that are in the bag already keep their ids, because an open edit page finds its
 * line by id.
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
