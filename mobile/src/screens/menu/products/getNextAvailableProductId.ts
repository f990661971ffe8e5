import { type MenuProducts, type SizeGroups, sizeSorter } from '@corvane/core';
import { canBeMade } from '../../../utils/product/availability';

/**
 * Returns the id of the product that a menu tile shows. If `productId` is sold out, this is the next larger size that
 * is available, or else the next smaller one. If all sizes are sold out, it is `productId`.
 */
export function getNextAvailableProductId(productId: string, products?: MenuProducts, sizeGroups?: SizeGroups): string {
  const product = products?.[productId];
  if (product?.isAvailable === undefined || canBeMade(productId, products)) return productId;

  const otherSizes = (product.relatedProducts ?? []).flatMap((id) => products?.[id] ?? []);
  const sizes = sizeSorter([...otherSizes, product], sizeGroups);
  const start = sizes.findIndex(({ size }) => size === product.size);
  const nearestFirst = [...sizes.slice(start), ...sizes.slice(0, start).reverse()];
  return nearestFirst.find(({ id }) => canBeMade(id, products))?.id ?? productId;
}
