import { type MenuProduct, type MenuProducts, type SizeGroups, sizeSorter } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { isMainEntreeAvailableWithIngredients, isSelectionsAvailable } from '../../../utils/product/availability';

function canBeOrdered(product: MenuProduct, products?: MenuProducts): boolean {
  if (!product.isAvailable) return false;
  const isSizedCombo = !!product.relatedProducts && !!product.hasChildItems;
  if (isBrandIn(BRAND_IDS.Nobix) && isSizedCombo) return isMainEntreeAvailableWithIngredients(product, products);
  return isSelectionsAvailable(product.modifiers, products);
}

/** The product that a menu tile shows for this one: itself, else its next larger size on sale, else the next smaller. */
export function getNextAvailableProductId(productId: string, products?: MenuProducts, sizeGroups?: SizeGroups): string {
  const product = products?.[productId];
  if (product?.isAvailable === undefined || canBeOrdered(product, products)) return productId;

  const otherSizes = (product.relatedProducts ?? []).flatMap((id) => products?.[id] ?? []);
  const sizes = sizeSorter([...otherSizes, product], sizeGroups);
  const start = sizes.findIndex(({ size }) => size === product.size);
  const nearestFirst = [...sizes.slice(start), ...sizes.slice(0, start).reverse()];
  return nearestFirst.find((size) => canBeOrdered(size, products))?.id ?? productId;
}
