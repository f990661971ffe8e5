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

/**
 * The bag's lines. Brands can list unavailable lines separately (`unavailableBagItems`), but none does at present.
 * `unavailableBagProducts` contains the products of these lines, by product id.
 */
export type BagSplit = { bagItems: BagLine[]; unavailableBagItems: BagLine[]; unavailableBagProducts: MenuProducts };

/** True if the line's product is available. Some brands also check the chosen modifiers and combo items. */
export function isValidItem(line: NewBagLine, products?: MenuProducts, unavailableProducts?: MenuProducts): boolean {
  if (!isProductAvailable(line.productId, products)) return false;
  // Some brands don't check modifiers and combo items. Their lines are valid unless `unavailableProducts` contains the
  // product.
  if (!isBrandIn(CHECK_BAG_ITEM_VALIDITY_RELY_ON_FILLED_CHILD_GROUPS)) return !unavailableProducts?.[line.productId];
  const slots = collectFilledChildGroups(products?.[line.productId], products);
  return getUnavailableItems(products, line, slots).length === 0;
}

/** Returns the two lists of bag lines, and the products of the lines in `unavailableBagItems`. */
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
  // True if the brand's bag lists unavailable items among the others. At present, every brand's bag does.
  const keepsEveryLine = isBrandIn(HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE);
  // If `keepsEveryLine` is false, keep only available lines. Without `isOrderAheadAvailable`, there are none, because
  // the restaurant takes no orders from the app.
  const kept = lines.filter((line) => keepsEveryLine || (isOrderAheadAvailable && isValid(line)));
  const others = lines.filter((line) => !kept.includes(line));
  return formatFilterBagItemsResult(unavailableProducts, kept, others);
}

/**
 * Splits the bag's lines into `bagItems` and `unavailableBagItems`. At present, the second list is always empty,
 * because every brand keeps unavailable lines in `bagItems`.
 */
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
  // Don't let `isValidItem` use `unavailableProducts`. At Nobix, this can be the whole menu, so even available products
  // would seem unavailable.
  splitBag(lines, unavailableProducts, isOrderAhead, (line) => isValidItem(line, products));

/**
 * Returns a copy of the unavailable lines, with `newLine` added. If they already contain an equal line, increases its
 * quantity instead.
 */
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
