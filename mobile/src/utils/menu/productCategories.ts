import { type BagLine, isValidAtTime, type MenuCategory, type MenuProducts, type TimeInput } from '@corvane/core';

export type OrderItem = { productId?: string; id?: string; childItems?: readonly OrderItem[] };

/** True if two category names or ids are the same, ignoring upper and lower case. False if both are `undefined`. */
export const isCategoryEqual = (first?: string, second?: string): boolean =>
  first !== undefined && first.toUpperCase() === second?.toUpperCase();

/**
 * True if at least one of the product's categories is served at this date and time. Also true if the app can't tell,
 * for example without a `timeZone`.
 */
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

/** The products and categories of the restaurant's food menu. */
export type Menu = { products: MenuProducts; categories: readonly MenuCategory[] };
/** A dish, and the serving hours of the category in which the customer found it (`categoryValidity`). */
export type ServedDish = Partial<Pick<BagLine, 'productId' | 'categoryValidity'>>;

/**
 * True if the dish and at least one of its categories are served at this time. Doesn't check whether the dish is sold
 * out.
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

  // Leave out parent categories. They have no hours, so they would count as always available.
  const otherLists = categories.filter(
    ({ categoryId, hasNestedCategories }) => !hasNestedCategories && product?.categoryIds?.includes(categoryId),
  );
  // Return true if at least one category of the dish is served at this time. For example, pancakes may be breakfast and
  // dessert.
  return [{ validityIntervals: categoryValidity }, ...otherLists].some((list) => isValidAtTime(list, time, timeZone));
}
