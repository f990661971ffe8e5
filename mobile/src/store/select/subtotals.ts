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
 * Returns a function that calculates the price of several bag lines together. A line's own price may be reduced, for
 * example during a happy hour. With `atMenuPrices`, the function uses the menu's regular prices instead.
 */
export const priceOfLines = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive(
    [menu.products, unitPriceOf, bag.discountBagItems, remoteConfig.newOMSMigrationFlagEnabled],
    (allProducts, priceOf, discountLines, isNewOms) => {
      // The prices of Nobix's lines may already be reduced by a discount. Use the menu's price then, because the app
      // shows the discount separately, and the subtotal must not contain it.
      function startsFromMenuPrice({ lineItemId, priceType, childItems }: BagLine): boolean {
        if (atMenuPrices) return true;
        if (!isBrandIn(BRAND_IDS.Nobix)) return false;
        const discounted = discountLines.find((line) => line.lineItemId === lineItemId);
        return (
          isNewOms || !!childItems?.length || isAppliedAsPartOfOffer(priceType === PriceType.HAPPY_HOUR, discounted)
        );
      }

      const basePriceOf = (line: BagLine) =>
        startsFromMenuPrice(line) ? allProducts[line.productId]?.defaultPrice : undefined;

      return (lines: readonly BagLine[]) => sumOf(lines, (line) => priceOf(line, basePriceOf(line)) * line.quantity);
    },
  ),
);

/**
 * The price of the bag's lines, as a string. Leaves out lines that are marked for removal: the customer has removed
 * them, but can still undo that. With `atMenuPrices`, it is calculated from the menu's regular prices.
 */
export const subtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([validBagItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);

/** The price of all lines that can be ordered, as a string. Deals and discounts are calculated from this subtotal. */
export const orderableSubtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([orderableItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);
