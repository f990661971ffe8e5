import { type MenuCategory, type MenuProduct, type MenuProducts, type SizeGroups, sizeSorter } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS } from '../../../config/features/offers';
import { canBeMade } from '../../../utils/product/availability';

/** Gives the test whether a deal's item is on sale, and can be made. */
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
 * The products that the menu offers: those that can be chosen first, and among them the cheapest. A category may list one
 * size for all.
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

/** One tile for the sizes of an item. It stands where the first size stood, and shows one that can be chosen. */
export function getCombinedRelatedEligibleItems(products: MenuProducts, items: readonly MenuProduct[]): MenuProduct[] {
  if (!isBrandIn(BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS)) return [...new Set(items)];
  const tiles = items.map((item) => {
    const sizes = items.filter(({ id }) => id === item.id || item.relatedProducts?.includes(id));
    const byId = sizes.sort((a, b) => (a.id < b.id ? -1 : 1));
    return byId.find(canBeChosenFrom(products)) ?? byId[0] ?? item;
  });
  return [...new Set(tiles)];
}

/** The product with its other sizes among the items, from small to large. Empty when it has none there. */
export function getProductGroupBySize(
  items: readonly MenuProduct[],
  productId: string | undefined,
  sizeGroups: SizeGroups,
) {
  const product = items.find(({ id }) => id === productId);
  const others = items.filter(({ id }) => id !== productId && product?.relatedProducts?.includes(id));
  return product && others.length > 0 ? sizeSorter([product, ...others], sizeGroups) : [];
}
