import type { MenuProducts } from '@corvane/core';
import { hasMainIngredient, hasMainIngredients, isMainEntreeAvailable } from '../../../../utils/product/availability';

/** Whether a product, or a combo's entrée, is there with all that it cannot do without. */
export function canBeMade(productId: string | undefined, products: MenuProducts): boolean {
  const product = products[productId ?? ''];
  if (!product?.isAvailable) return false;
  return product.hasChildItems
    ? isMainEntreeAvailable(product, products) && hasMainIngredients(product, products)
    : hasMainIngredient(product.id, products);
}

/** Whether the product's first required group holds an item that has run out. */
export function isRequiredGroupBlocked(productId: string | undefined, products: MenuProducts): boolean {
  const required = products[productId ?? '']?.modifiers?.find(({ minQuantity = 0 }) => minQuantity > 0);
  return !!required?.modifierItems?.some(({ modifierProductId }) => products[modifierProductId]?.isAvailable === false);
}
