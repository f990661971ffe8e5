import type { MenuProduct } from '@corvane/core';
import type { CondimentCounts } from '../../config/navigation/params/product';

/**
 * Returns what to add to the bag or change in it: the `product`, and the condiments whose wanted quantity differs from
 * that in the bag. Condiments that the customer no longer wants (quantity 0) are left out.
 */
export function getProductsWithOptionalCondiments<Line>(
  inBag: CondimentCounts,
  condiments: readonly Pick<MenuProduct, 'id' | 'displayName'>[],
  wanted: CondimentCounts,
  product?: Line,
) {
  const changed = condiments
    .filter(({ id }) => wanted[id] && wanted[id] !== inBag[id])
    .map(({ id, displayName }) => ({ productId: id, displayName, quantity: wanted[id], price: 0 }));

  return {
    productsWithOptionalCondiments: product ? [product, ...changed] : changed,
    isCondimentsAddedOrModified: changed.length > 0,
  };
}
