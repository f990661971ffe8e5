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

/** For one unit, with all choices. `basePrice` replaces the line's own price. */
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

/** With `atMenuPrices`, ignores reduced prices, such as happy-hour prices. For Nobix, see `usesMenuPrice`. */
export const priceOfLines = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive(
    [menu.products, unitPriceOf, bag.discountBagItems, remoteConfig.newOMSMigrationFlagEnabled],
    (allProducts, priceOf, discountLines, isNewOms) => {
      function usesMenuPrice({ lineItemId, priceType, childItems }: BagLine): boolean {
        if (atMenuPrices) return true;
        if (!isBrandIn(BRAND_IDS.Nobix)) return false;
        const discounted = discountLines.find((line) => line.lineItemId === lineItemId);
        // Discounts in the line's price could lower the subtotal below a deal's minimum amount.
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

/** For example, "15.00". Removed lines don't count, even if the customer can bring them back. */
export const subtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([validBagItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);

/** Like `subtotals`, but without unavailable dishes. */
export const orderableSubtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([orderableItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);

/** The bag's dishes, with the prices that `orderableSubtotals(false)` counts for them, but without modifiers. */
export const dishPrices = derive(
  [orderableItems, priceOfLines(false)],
  (lines, priceOf): Record<string, number> =>
    Object.fromEntries(
      lines.map(({ childItems, ...line }) => {
        const plainItems = childItems?.map((item) => ({ ...item, modifierGroups: [] }));
        const price = priceOf([{ ...line, quantity: 1, modifierGroups: [], childItems: plainItems }]);
        return [line.productId, price];
      }),
    ),
);
