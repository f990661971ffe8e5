import {
  type BagLine,
  coreSelect,
  derive,
  fillModifiers,
  memoizeByArguments,
  type NewBagLine,
  PriceType,
  roundPriceToString,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { isAppliedAsPartOfOffer } from '../../utils/offers/appliedDiscounts';
import { collectFilledChildGroups } from '../../utils/product/childSlots';
import { getItemSingleAndComboPrice } from '../../utils/product/getItemSingleAndComboPrice';
import { orderableItems, validBagItems } from './bagLines';

const { menu, bag, remoteConfig } = coreSelect;

/**
 * Returns a function that calculates the price of one unit of a line, including all choices. `basePrice` replaces the
 * line's own price.
 */
export const unitPriceOf = derive(
  [menu.products, menu.productGroups, menu.sizeGroups, menu.itemGroups],
  (allProducts, productGroups, sizeGroups, itemGroups) =>
    (line: NewBagLine, basePrice = line.price): number => {
      const product = allProducts[line.productId];
      const choices = line.childItems?.length
        ? {
            sizeGroups,
            childProducts: collectFilledChildGroups(product, allProducts, productGroups, itemGroups),
            selectedChildProducts: line.childItems,
          }
        : {
            modifiers: fillModifiers(product, allProducts, productGroups),
            selectedModifiers: line.modifierGroups ?? [],
          };
      return getItemSingleAndComboPrice({ basePrice, currentProduct: product, allProducts, itemGroups, ...choices });
    },
);

/**
 * Calculates the total price of bag lines: `priceOfLines(atMenuPrices)(state)(lines)`. With `atMenuPrices`, ignores
 * reduced prices, such as happy-hour prices. Even without `atMenuPrices`, Nobix ignores them in the cases that
 * `usesMenuPrice` lists.
 */
export const priceOfLines = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive(
    [menu.products, unitPriceOf, bag.discountBagItems, remoteConfig.newOMSMigrationFlagEnabled],
    (allProducts, priceOf, discountLines, isNewOms) => {
      function usesMenuPrice({ lineItemId, priceType, childItems }: BagLine): boolean {
        if (atMenuPrices) return true;
        if (!isBrandIn(BRAND_IDS.Nobix)) return false;
        const discounted = discountLines.find((line) => line.lineItemId === lineItemId);
        // In these cases, ignore discounts that the line's price includes. They could lower the subtotal below a deal's
        // minimum amount.
        return (
          isNewOms || !!childItems?.length || isAppliedAsPartOfOffer(priceType === PriceType.HAPPY_HOUR, discounted)
        );
      }

      const basePriceOf = (line: BagLine) =>
        usesMenuPrice(line) ? allProducts[line.productId]?.defaultPrice : undefined;

      return (lines: readonly BagLine[]) => sumOf(lines, (line) => priceOf(line, basePriceOf(line)) * line.quantity);
    },
  ),
);

/**
 * The bag's subtotal, such as "15.00". `atMenuPrices` has the same effect as in `priceOfLines`. Removed lines don't
 * count, even if they can be restored.
 */
export const subtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([validBagItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);

/** Like `subtotals`, but without unavailable dishes. */
export const orderableSubtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([orderableItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);
