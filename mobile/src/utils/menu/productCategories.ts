import {
  type BagLine,
  getProductCategories,
  isValidAtTime,
  type MenuCategory,
  type MenuProducts,
  type TimeInput,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_CHILD_PRODUCT_CATEGORIES } from '../../config/features/menu';
import { groupByKey } from '../product/grouping';

type OrderItem = { productId?: string; id?: string; childItems?: readonly OrderItem[] };

export const isCategoryEqual = (first?: string, second?: string): boolean =>
  first !== undefined && first.toUpperCase() === second?.toUpperCase();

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

export type Menu = { products: MenuProducts; categories: readonly MenuCategory[] };
export type ServedDish = Partial<Pick<BagLine, 'productId' | 'categoryValidity'>>;

/**
 * Whether a dish is served at that time: by its own hours, and by those of the list that it was chosen from or of any other of
 * its categories. A dessert that was chosen from the breakfast list can be had all day.
 */
export function isServedAt(
  { productId = '', categoryValidity }: ServedDish,
  { products, categories }: Menu,
  time: TimeInput,
  timeZone?: string,
): boolean {
  const product = products[productId];
  if (!isValidAtTime(product, time, timeZone)) return false;
  if (!categoryValidity?.length) return isSelectedItemValidAtDate(categories, time, timeZone, product?.categoryIds);

  // A parent has no list of its own, and so no hours.
  const otherLists = categories.filter(
    ({ categoryId, hasNestedCategories }) => !hasNestedCategories && product?.categoryIds?.includes(categoryId),
  );
  return [{ validityIntervals: categoryValidity }, ...otherLists].some((list) => isValidAtTime(list, time, timeZone));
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
