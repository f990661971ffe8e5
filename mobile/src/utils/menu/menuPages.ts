/*
 * Turns a product or category into a route name with its params, which `getMenuNavObj` stacks as
 * the pages of a menu link.
 */
import { filterInvisibleItemsFromCategories, type MenuCategory } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { FILTER_INVISIBLE_PRODUCTS } from '../../config/features/menu';
import type { ProductDetailsParams } from '../../config/navigation/params/product';

export const productPage = ({ hasChildItems }: { hasChildItems?: boolean }, params: ProductDetailsParams) =>
  ({ name: hasChildItems ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', params }) as const;

export function categoryPage(opened: MenuCategory) {
  // Falls back to `opened` if the brand doesn't filter or the filter returns nothing.
  const [category = opened] = isBrandIn(FILTER_INVISIBLE_PRODUCTS) ? filterInvisibleItemsFromCategories([opened]) : [];
  return { name: category.hasNestedCategories ? 'NESTED_MENU' : 'PRODUCTS', params: { category } } as const;
}
