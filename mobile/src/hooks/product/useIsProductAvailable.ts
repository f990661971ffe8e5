import type { MenuProducts } from '@corvane/core';
import { canBeCompleted, canBeMade } from '../../utils/product/availability';

/** Tells whether a product can be made: judged by its required groups, or else by its entrée and ingredients. */
export const useIsProductAvailable =
  (products?: MenuProducts, judgesSelections = false) =>
  (productId: string): boolean =>
    judgesSelections ? canBeCompleted(products?.[productId], products) : canBeMade(productId, products);
