import {
  type BagLine,
  coreSelect,
  derive,
  fillModifiers,
  PriceType,
  perArgument,
  roundPriceToString,
  sumOf,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { isAppliedAsPartOfOffer } from '../../utils/offers/appliedDiscounts';
import { collectFilledChildGroups } from '../../utils/product/childSlots';
import { getItemSingleAndComboPrice } from '../../utils/product/getItemSingleAndComboPrice';
import { validBagItems } from './bagLines';

const { menu, bag, remoteConfig } = coreSelect;

/** What the lines that are not marked for removal cost, as a price text: at their own prices, or at the menu's. */
export const subtotals = perArgument((atMenuPrices: boolean = false) =>
  derive(
    [
      validBagItems,
      menu.products,
      menu.productGroups,
      menu.sizeGroups,
      menu.itemGroups,
      bag.discountBagItems,
      remoteConfig.newOMSMigrationFlagEnabled,
    ],
    (lines, allProducts, productGroups, sizeGroups, itemGroups, discountLines, isNewOms) => {
      // A Nobix line holds its discounted price, and the discount is shown beside the subtotal.
      function startsFromMenuPrice({ lineItemId, priceType, childItems }: BagLine): boolean {
        if (atMenuPrices) return true;
        if (!isBrandIn(BRAND_IDS.Nobix)) return false;
        const discounted = discountLines.find((line) => line.lineItemId === lineItemId);
        return (
          isNewOms || !!childItems?.length || isAppliedAsPartOfOffer(priceType === PriceType.HAPPY_HOUR, discounted)
        );
      }

      function unitPriceOf(line: BagLine): number {
        const product = allProducts[line.productId];
        const basePrice = (startsFromMenuPrice(line) ? product?.defaultPrice : undefined) ?? line.price;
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
      }

      return roundPriceToString(sumOf(lines, (line) => unitPriceOf(line) * line.quantity));
    },
  ),
);
