import { filterInvisibleItemsFromCategories, type MenuCategory } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { FILTER_INVISIBLE_PRODUCTS } from '../../config/features/menu';
import type { ProductDetailsParams } from '../../config/navigation/params/product';

/** The page of a single product or of a combo. */
export const productPage = ({ hasChildItems }: { hasChildItems?: boolean }, params: ProductDetailsParams) =>
  ({ name: hasChildItems ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', params }) as const;

/** The list of a category's products, without those that this brand hides, or of its nested categories. */
export function categoryPage(opened: MenuCategory) {
  const [category = opened] = isBrandIn(FILTER_INVISIBLE_PRODUCTS) ? filterInvisibleItemsFromCategories([opened]) : [];
  return { name: category.hasNestedCategories ? 'NESTED_MENU' : 'PRODUCTS', params: { category } } as const;
}
