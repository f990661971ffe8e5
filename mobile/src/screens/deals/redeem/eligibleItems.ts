import { type MenuCategory, type MenuProduct, type MenuProducts, type SizeGroups, sizeSorter } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS } from '../../../config/features/offers';
import { canBeMade } from '../../../utils/product/availability';

/** Returns a function that is true for products that are on sale and in stock. */
export const canBeChosenFrom = (products: MenuProducts) => (product?: Partial<MenuProduct>) =>
  product?.isSaleable !== false && canBeMade(product?.id, products);

function isProductAvailableInCategory({ id, categoryIds }: MenuProduct, category: MenuCategory): boolean {
  const lists = [category, ...(category.subcategories ?? [])];
  return (
    !!categoryIds?.includes(category.categoryId) ||
    lists.some(({ products }) => products?.some((listed) => listed.id === id))
  );
}

/**
 * Returns the products with these ids that are in a category of the menu. Those that can be ordered come first, sorted
 * by price. If a category lists only one size of a product, the other sizes count as listed, too.
 */
export function getAvailableItems(products: MenuProducts, categories: readonly MenuCategory[], ids: readonly string[]) {
  const canBeChosen = canBeChosenFrom(products);
  const priceOf = ({ defaultPrice }: MenuProduct) => defaultPrice ?? Number.MAX_VALUE;
  return ids
    .flatMap((id) => products[id] ?? [])
    .filter((product) => {
      const sizes = [product, ...(product.relatedProducts ?? []).flatMap((id) => products[id] ?? [])];
      return categories.some((category) => sizes.some((size) => isProductAvailableInCategory(size, category)));
    })
    .sort((a, b) => Number(canBeChosen(b)) - Number(canBeChosen(a)) || priceOf(a) - priceOf(b));
}

/**
 * Combines the sizes of an item into one tile. The tile has the position of the first size, and shows a size that is
 * available.
 */
export function getCombinedRelatedEligibleItems(products: MenuProducts, items: readonly MenuProduct[]): MenuProduct[] {
  if (!isBrandIn(BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS)) return [...new Set(items)];
  const tiles = items.map((item) => {
    const sizes = items.filter(({ id }) => id === item.id || item.relatedProducts?.includes(id));
    const byId = sizes.sort((a, b) => (a.id < b.id ? -1 : 1));
    return byId.find(canBeChosenFrom(products)) ?? byId[0] ?? item;
  });
  return [...new Set(tiles)];
}

/**
 * Returns the product and its other sizes from `items`, from small to large. Returns an empty list if it has no other
 * sizes there.
 */
export function getProductGroupBySize(
  items: readonly MenuProduct[],
  productId: string | undefined,
  sizeGroups: SizeGroups,
) {
  const product = items.find(({ id }) => id === productId);
  const others = items.filter(({ id }) => id !== productId && product?.relatedProducts?.includes(id));
  return product && others.length > 0 ? sizeSorter([product, ...others], sizeGroups) : [];
}
