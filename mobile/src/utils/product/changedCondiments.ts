/*
 * Lists the condiments whose wanted count differs from the count in the bag, after the product
 * itself if there is one.
 */
import type { MenuProduct } from '@corvane/core';
import type { CondimentCounts } from '../../config/navigation/params/product';

/** For analytics. Leaves out condiments that the customer has removed. */
export function getProductsWithOptionalCondiments<Line>(
  inBag: CondimentCounts,
  condiments: readonly Pick<MenuProduct, 'id' | 'displayName'>[],
  wanted: CondimentCounts,
  product?: Line,
) {
  // Going from 1 to 3 reports a quantity of 3, not the 2 that were added.
  const changed = condiments
    .filter(({ id }) => wanted[id] && wanted[id] !== inBag[id])
    .map(({ id, displayName }) => ({ productId: id, displayName, quantity: wanted[id], price: 0 }));

  return {
    productsWithOptionalCondiments: product ? [product, ...changed] : changed,
    isCondimentsAddedOrModified: changed.length > 0,
  };
}
