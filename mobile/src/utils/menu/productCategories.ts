import {
  getProductCategories,
  isValidAtTime,
  type MenuCategory,
  type MenuProduct,
  type MenuProducts,
  type TimeInput,
  type ValidityInterval,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_CHILD_PRODUCT_CATEGORIES } from '../../config/features/menu';
import { groupByKey } from '../product/grouping';

type OrderItem = { productId?: string; id?: string; childItems?: readonly OrderItem[] };

/** The times at which the product's categories are offered, as a bag line keeps them. */
export const getCategoryValidityForItems = (
  categories: readonly MenuCategory[] | undefined,
  product?: Pick<MenuProduct, 'categoryIds'>,
): ValidityInterval[] | undefined =>
  categories
    ?.filter(({ categoryId }) => product?.categoryIds?.includes(categoryId))
    .flatMap(({ validityIntervals }) => validityIntervals ?? []);

/** False only when every one of the product's categories is known not to be offered at that time. */
export function isSelectedItemValidAtDate(
  categories: readonly MenuCategory[] | undefined,
  time: TimeInput,
  timeZone?: string,
  categoryIds?: readonly string[],
): boolean {
  if (!categories || !categoryIds?.length || !timeZone) return true;
  const isOutOfHours = (id: string) =>
    categories.some((category) => category.categoryId === id && !isValidAtTime(category, time, timeZone));
  return !categoryIds.every(isOutOfHours);
}

/** Those of `categories` that hold the items' products, each once. `allCategories` supplies the nested ones. @public */
export function getOrderItemsCategories(
  categories: readonly MenuCategory[] = [],
  allCategories: readonly MenuCategory[] = [],
  products?: MenuProducts,
  items: readonly OrderItem[] = [],
): MenuCategory[] {
  const categoriesOf = ({ productId, id = '', childItems = [] }: OrderItem): MenuCategory[] => {
    const product = products?.[productId ?? id];
    if (!product) return [];
    const children = isBrandIn(BRANDS_WITH_CHILD_PRODUCT_CATEGORIES) ? childItems : [];
    return [...getProductCategories(categories, allCategories, products, product), ...children.flatMap(categoriesOf)];
  };
  return groupByKey(items.flatMap(categoriesOf), ({ categoryId }) => categoryId).map(([first]) => first);
}
