import type { MenuCategory } from '@corvane/core';
import type { ProductDetailsParams } from '../../config/navigation/params/product';

/** The page of a single product or of a combo. */
export const productPage = ({ hasChildItems }: { hasChildItems?: boolean }, params: ProductDetailsParams) =>
  ({ name: hasChildItems ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', params }) as const;

/** The list of a category's products, or of its nested categories. */
export const categoryPage = (category: MenuCategory) =>
  ({ name: category.hasNestedCategories ? 'NESTED_MENU' : 'PRODUCTS', params: { category } }) as const;
