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

/** What one unit of a line costs with all that was chosen for it. `basePrice` takes the place of the line's own. */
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

/** What lines cost: at their own prices, or at the menu's. */
export const priceOfLines = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive(
    [menu.products, unitPriceOf, bag.discountBagItems, remoteConfig.newOMSMigrationFlagEnabled],
    (allProducts, priceOf, discountLines, isNewOms) => {
      // A Nobix line holds its discounted price, and the discount is shown beside the subtotal.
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

/** What all lines that are not marked for removal cost, as a price text. */
export const subtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([validBagItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);

/** The same without what has sold out. Deals and their discounts start from it. */
export const orderableSubtotals = memoizeByArguments((atMenuPrices: boolean = false) =>
  derive([orderableItems, priceOfLines(atMenuPrices)], (lines, priceOf) => roundPriceToString(priceOf(lines))),
);
