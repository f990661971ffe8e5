import { type MenuCategory, type MenuProduct, type MenuProducts, type SizeGroups, sizeSorter } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS } from '../../../config/features/offers';
import { canBeMade } from '../../../utils/product/availability';

/** Doesn't check whether the deal includes the product. */
export const canBeChosenFrom = (products: MenuProducts) => (product?: Partial<MenuProduct>) =>
  product?.isSaleable !== false && canBeMade(product?.id, products);

const isListedIn = (category: MenuCategory, { id }: MenuProduct) =>
  [category, ...(category.subcategories ?? [])].some(({ products }) => products?.some((listed) => listed.id === id));

const isProductAvailableInCategory = (product: MenuProduct, category: MenuCategory) =>
  !!product.categoryIds?.includes(category.categoryId) || isListedIn(category, product);

/** Unavailable products come last. Leaves out products that no menu category contains, not even in another size. */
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

/** At Mervos and Nobix, the sizes of a product (related items) share a tile. */
export function getCombinedRelatedEligibleItems(
  products: MenuProducts,
  categories: readonly MenuCategory[],
  items: readonly MenuProduct[],
): MenuProduct[] {
  if (!isBrandIn(BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS)) return [...new Set(items)];
  const canBeChosen = canBeChosenFrom(products);
  const tiles = items.map((item) => {
    const sizes = items.filter(({ id }) => id === item.id || item.relatedProducts?.includes(id));
    // Show the size that the menu lists or, if this size is sold out, the cheapest available size.
    return (
      sizes.find((size) => canBeChosen(size) && categories.some((each) => isListedIn(each, size))) ?? sizes[0] ?? item
    );
  });
  return [...new Set(tiles)];
}

/** The smallest size comes first. With only one size, returns an empty list, because there is nothing to choose. */
export function getSizesOfProduct(
  items: readonly MenuProduct[],
  productId: string | undefined,
  sizeGroups: SizeGroups,
) {
  const product = items.find(({ id }) => id === productId);
  const others = items.filter(({ id }) => id !== productId && product?.relatedProducts?.includes(id));
  return product && others.length > 0 ? sizeSorter([product, ...others], sizeGroups) : [];
}
