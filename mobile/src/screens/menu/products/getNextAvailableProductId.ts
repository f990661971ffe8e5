import { type MenuProducts, type SizeGroups, sizeSorter } from '@corvane/core';
import { canBeMade } from '../../../utils/product/availability';

/** If the product is sold out, returns another size. If no size is available, returns `productId`. */
export function getNextAvailableProductId(productId: string, products?: MenuProducts, sizeGroups?: SizeGroups): string {
  const product = products?.[productId];
  if (product?.isAvailable === undefined || canBeMade(productId, products)) return productId;

  const otherSizes = (product.relatedProducts ?? []).flatMap((id) => products?.[id] ?? []);
  const sizes = sizeSorter([...otherSizes, product], sizeGroups);
  const start = sizes.findIndex(({ size }) => size === product.size);
  // Prefer the next larger size to a smaller one.
  const nearestFirst = [...sizes.slice(start), ...sizes.slice(0, start).reverse()];
  return nearestFirst.find(({ id }) => canBeMade(id, products))?.id ?? productId;
}
