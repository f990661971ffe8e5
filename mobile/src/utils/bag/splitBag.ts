import { type BagLine, getItemWithNextLineIds, keyedBy, type MenuProducts, type NewBagLine } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import {
  CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS,
  HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE,
} from '../../config/features/bag';
import { isProductAvailable } from '../product/availability';
import { collectFilledChildGroups } from '../product/childSlots';
import { getUnavailableItems } from './lineAvailability';
import { isEqualLine } from './mergeEqualBagItems';

/** `unavailableBagItems` is empty at present, because every brand keeps unavailable lines in `bagItems`. */
export type BagSplit = { bagItems: BagLine[]; unavailableBagItems: BagLine[]; unavailableBagProducts: MenuProducts };

/** True if the line's product is available. Some brands also check the chosen modifiers and combo items. */
export function isValidItem(line: NewBagLine, products?: MenuProducts, unavailableProducts?: MenuProducts): boolean {
  if (!isProductAvailable(line.productId, products)) return false;
  if (!isBrandIn(CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS)) return !unavailableProducts?.[line.productId];
  const slots = collectFilledChildGroups(products?.[line.productId], products);
  return getUnavailableItems(products, line, slots).length === 0;
}

export function formatFilterBagItemsResult(
  unavailableProducts: MenuProducts | undefined,
  bagItems: BagLine[],
  unavailableBagItems: BagLine[],
): BagSplit {
  const productsOfLines = unavailableBagItems.flatMap(({ productId }) => unavailableProducts?.[productId] ?? []);
  return { bagItems, unavailableBagItems, unavailableBagProducts: keyedBy(productsOfLines, ({ id }) => id) };
}

function splitBag(
  lines: readonly BagLine[],
  unavailableProducts: MenuProducts | undefined,
  isOrderAheadAvailable: boolean | undefined,
  isValid: (line: BagLine) => boolean,
): BagSplit {
  // True for every brand at present: the bag shows unavailable lines among the others, not in a section of their own.
  const keepsEveryLine = isBrandIn(HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE);
  const kept = lines.filter((line) => keepsEveryLine || (isOrderAheadAvailable && isValid(line)));
  const others = lines.filter((line) => !kept.includes(line));
  return formatFilterBagItemsResult(unavailableProducts, kept, others);
}

export const filterBagItems = (
  lines: readonly BagLine[] = [],
  products?: MenuProducts,
  unavailableProducts?: MenuProducts,
  isOrderAheadAvailable?: boolean,
): BagSplit =>
  splitBag(lines, unavailableProducts, isOrderAheadAvailable, (line) =>
    isValidItem(line, products, unavailableProducts),
  );

export const filterNobixBagItems: typeof filterBagItems = (lines = [], products, unavailableProducts, isOrderAhead) =>
  // At Nobix, `unavailableProducts` can be the whole menu, so don't pass this argument to `isValidItem`.
  splitBag(lines, unavailableProducts, isOrderAhead, (line) => isValidItem(line, products));

/** If there is already an equal line, only increases its quantity. */
export function generateUnavailableItems(
  unavailableLines: readonly BagLine[],
  validLines: readonly BagLine[],
  newLine: NewBagLine,
): BagLine[] {
  const equal = unavailableLines.find((line) => isEqualLine(line, newLine));
  if (!equal) return [...unavailableLines, getItemWithNextLineIds([...validLines, ...unavailableLines], newLine)];
  return unavailableLines.map((line) =>
    line === equal ? { ...line, quantity: line.quantity + newLine.quantity } : line,
  );
}
