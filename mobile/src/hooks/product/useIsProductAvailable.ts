import type { MenuProducts } from '@corvane/core';
import { canBeMade, hasItemsToComplete, isSelectionsAvailable } from '../../utils/product/availability';

/** Tells whether a product can be made: judged by its required groups, or else by its entrée and ingredients. */
export const useIsProductAvailable =
  (products?: MenuProducts, judgesSelections = false) =>
  (productId: string): boolean => {
    if (!judgesSelections) return canBeMade(productId, products);
    const product = products?.[productId];
    return (
      !!product?.isAvailable &&
      isSelectionsAvailable(product.modifiers, products) &&
      hasItemsToComplete(product, products)
    );
  };
