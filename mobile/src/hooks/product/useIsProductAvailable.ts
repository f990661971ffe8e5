import type { MenuProducts } from '@corvane/core';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_DEFAULT_MODIFIERS_FOR_COMBO_ITEMS } from '../../config/features/menu';
import {
  hasItemsToComplete,
  hasMainIngredient,
  hasMainIngredients,
  isMainEntreeAvailable,
  isSelectionsAvailable,
} from '../../utils/product/availability';

/** Tells whether a product can be made: judged by its required groups, or else by its entrée and ingredients. */
export function useIsProductAvailable(products?: MenuProducts, judgesSelections = false) {
  const judgesComboIngredients = useBrandFlag(BRANDS_WITH_DEFAULT_MODIFIERS_FOR_COMBO_ITEMS);

  return (productId: string): boolean => {
    const product = products?.[productId];
    if (!product?.isAvailable) return false;
    if (judgesSelections) {
      return isSelectionsAvailable(product.modifiers, products) && hasItemsToComplete(product, products);
    }
    if (!product.hasChildItems) return hasMainIngredient(productId, products);

    const firstChildId = product.childProducts?.[0]?.products[0]?.id ?? '';
    return (
      !!products?.[firstChildId] &&
      isMainEntreeAvailable(product, products) &&
      (!judgesComboIngredients || hasMainIngredients(product, products))
    );
  };
}
