import type { MenuProducts } from '@corvane/core';

/** Whether the product's first required group holds an item that has run out. */
export function isRequiredGroupBlocked(productId: string | undefined, products: MenuProducts): boolean {
  const required = products[productId ?? '']?.modifiers?.find(({ minQuantity = 0 }) => minQuantity > 0);
  return !!required?.modifierItems?.some(({ modifierProductId }) => products[modifierProductId]?.isAvailable === false);
}
