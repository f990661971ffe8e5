import type { BagLine } from '../../domain/records/bagLine';
import type { DiscountChildLine, DiscountLine } from '../../domain/records/offer';
import { isDeepEqual } from '../values/isDeepEqual';
import { sumOf } from '../values/lists';
import { getChildItemsWithLineIds, getItemWithNextLineIds, LINE_ID_STEP } from './lineIds';

const isDiscounted = ({ offers, discountableQuantity = 0 }: DiscountChildLine) => !!offers && discountableQuantity >= 1;

const discountedUnits = (line: DiscountLine) =>
  [line, ...(line.childItems ?? [])].find(isDiscounted)?.discountableQuantity;

type Lines = readonly DiscountLine[] | undefined;

/** The line that carries the promotion, if it covers a single unit; with `all`, every line that it touches. */
export function getPromoBagItemHelper(lines: Lines, holdsAtStore: boolean, all: true): number[] | undefined;
export function getPromoBagItemHelper(lines: Lines, holdsAtStore: boolean, all?: false): number | undefined;
export function getPromoBagItemHelper(
  lines: Lines,
  holdsAtStore: boolean,
  all?: boolean,
): number | number[] | undefined;
export function getPromoBagItemHelper(lines: Lines, holdsAtStore: boolean, all = false) {
  if (!holdsAtStore) return undefined;
  const ids = (lines ?? []).filter(discountedUnits).map(({ lineItemId }) => lineItemId);
  if (all) return ids;
  return sumOf(lines, discountedUnits) <= 1 ? ids[0] : undefined;
}

/** Splits the promo line so that exactly one unit carries the promotion. */
export function getSplitBagItemsHelper(
  allLines: readonly BagLine[],
  lines: readonly BagLine[],
  promoLine: BagLine,
): BagLine[] {
  return [
    { ...promoLine, quantity: 1 },
    getItemWithNextLineIds(allLines, { ...promoLine, quantity: promoLine.quantity - 1 }),
    ...lines.filter(({ lineItemId }) => lineItemId !== promoLine.lineItemId),
  ];
}

/** Of lines that share an id but not their offers, the first with each set of offers. */
function linesNeedingAnId(lines: readonly DiscountLine[]): DiscountLine[] {
  const ids = [...new Set(lines.map(({ lineItemId }) => lineItemId))].sort((a, b) => a - b);
  return ids.flatMap((id) => {
    const group = lines.filter(({ lineItemId }) => lineItemId === id);
    const offers = group.map((line) => JSON.stringify(line.offers));
    const firsts = group.filter((line, position) => offers.indexOf(JSON.stringify(line.offers)) === position);
    return firsts.length > 1 ? firsts : [];
  });
}

/** The back end may price one bag line as several, each with other offers. They get ids of their own. */
export function updateLineItemIdsForDiscountItems(
  lines: readonly DiscountLine[],
  reservedIds: readonly number[] = [],
): DiscountLine[] {
  const highestId = Math.max(...reservedIds, ...lines.map(({ lineItemId }) => lineItemId));
  const renumbered = linesNeedingAnId(lines);
  return lines.map((line) => {
    const position = renumbered.findIndex((other) => isDeepEqual(other, line));
    if (position < 0) return line;
    return getChildItemsWithLineIds({ ...line, lineItemId: highestId + (position + 1) * LINE_ID_STEP });
  });
}
