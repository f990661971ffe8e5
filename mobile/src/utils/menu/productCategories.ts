import { type BagLine, isValidAtTime, type MenuCategory, type MenuProducts, type TimeInput } from '@corvane/core';

export type OrderItem = { productId?: string; id?: string; childItems?: readonly OrderItem[] };

/** False if both are `undefined`. */
export const isCategoryEqual = (first?: string, second?: string): boolean =>
  first !== undefined && first.toUpperCase() === second?.toUpperCase();

/** One served category is enough. Also true if the app can't tell, for example without a `timeZone`. */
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
/** `categoryValidity`: the serving hours of the category in which the customer found the dish. */
export type ServedDish = Partial<Pick<BagLine, 'productId' | 'categoryValidity'>>;

/** Doesn't check whether the dish is sold out. */
export function isServedAt(
  { productId = '', categoryValidity }: ServedDish,
  { products, categories }: Menu,
  time: TimeInput,
  timeZone?: string,
): boolean {
  const product = products[productId];
  if (!isValidAtTime(product, time, timeZone)) return false;
  if (!categoryValidity?.length) return isSelectedItemValidAtDate(categories, time, timeZone, product?.categoryIds);

  // Parent categories have no hours, so they would count as always available.
  const otherLists = categories.filter(
    ({ categoryId, hasNestedCategories }) => !hasNestedCategories && product?.categoryIds?.includes(categoryId),
  );
  // One category that is served at this time is enough. For example, pancakes may be breakfast and dessert.
  return [{ validityIntervals: categoryValidity }, ...otherLists].some((list) => isValidAtTime(list, time, timeZone));
}
