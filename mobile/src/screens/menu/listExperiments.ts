/*
 * Applies experiment decisions to product lists and nested categories, as new sort orders and
 * headings. Each hook reads the last decision of its flag, a lookup by category ID, and returns
 * functions that find the entry and apply it. A heading that the entry lacks or leaves blank falls
 * back to the name passed in.
 */
import { textAt } from '@corvane/core';
import {
  OPTIMIZELY_PLP_CUSTOMIZATION_FLAG,
  OPTIMIZELY_SUBMENU_CATEGORIES_FLAG,
} from '../../analytics/experiments/flags';
import { readEntries, readNonBlankText, sortByEntries } from '../../hooks/experiments/decisionFields';
import { useLastDecision } from '../../hooks/experiments/useGatedDecision';

/**
 * The entry may be undefined, as for a category that the experiment doesn't mention; `name` is
 * then kept.
 */
const headerOf = (entry: unknown, name: string) => readNonBlankText(entry, 'categoryHeaderName') ?? name;

const validateProducts = <Product extends { id?: string }>(entry: unknown, products: Product[]) =>
  sortByEntries(products, readEntries(entry, 'products'), 'id');

const validateCategories = <Category extends { categoryId?: string }>(entry: unknown, categories: Category[]) =>
  sortByEntries(categories, readEntries(entry, 'categories'), 'categoryId');

/**
 * Finds a subcategory by its default name, because the callers have no ID for it. Case and outer
 * spaces don't matter: " Boneless" matches "boneless". The first match wins, and without one the
 * result is undefined.
 */
function subcategoryOf(entry: unknown, name: string) {
  const wanted = name.trim().toLowerCase();
  return readEntries(entry, 'subcategories').find(
    (subcategory) => textAt(subcategory, 'defaultName')?.trim().toLowerCase() === wanted,
  );
}

/** An experiment can sort a category's products and rename its headings. */
export function useProductListCustomization() {
  const byCategory = useLastDecision(OPTIMIZELY_PLP_CUSTOMIZATION_FLAG);

  return {
    validateProducts,
    getCategoryHeader: (categoryId: string, name: string) => headerOf(byCategory[categoryId], name),
    // `name` has to be the original name from the menu. One already replaced by `optimizelyName`
    // would no longer match `defaultName`.
    getSubCategoryHeader: (categoryId: string, name: string) =>
      readNonBlankText(subcategoryOf(byCategory[categoryId], name), 'optimizelyName') ?? name,
    getCategoryProduct: <Product extends { id?: string }>(categoryId: string, products: Product[]) =>
      validateProducts(byCategory[categoryId], products),
    // Sorts by the subcategory's own `products`, not by those of the category around it.
    getSubCategoryProduct: <Product extends { id?: string }>(categoryId: string, name: string, products: Product[]) =>
      validateProducts(subcategoryOf(byCategory[categoryId], name), products),
  };
}

/** An experiment can sort nested categories and rename the heading above them. */
export function useNestedMenuCategories() {
  // The keys are the IDs of parent categories, so the functions below expect the parent's ID and
  // not that of a nested category.
  const byParent = useLastDecision(OPTIMIZELY_SUBMENU_CATEGORIES_FLAG);

  return {
    validateCategories,
    getCategoryHeader: (categoryId: string, name: string) => headerOf(byParent[categoryId], name),
    reorderNestedCategories: <Category extends { categoryId?: string }>(parentId: string, categories: Category[]) =>
      validateCategories(byParent[parentId], categories),
  };
}
