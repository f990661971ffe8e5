import { fieldAt } from '@corvane/core';

type Route = { name: string; params?: object };

export type NewMenu = {
  products: Partial<Record<string, unknown>>;
  categoriesById: Partial<Record<string, { isAvailable?: boolean }>>;
};

const isProductPage = ({ name }: Route) => name === 'SINGLE_PRODUCT_DETAILS' || name === 'COMBO_PRODUCT_DETAILS';
const isProductList = ({ name }: Route) => name === 'PRODUCTS';

/** Returns the pages that can stay open after a change of restaurant. The other pages may show the old menu. */
export function trimStack<SomeRoute extends Route>(routes: SomeRoute[], menu: NewMenu): SomeRoute[] {
  const [first, ...above] = routes;
  const last = above.at(-1);
  if (!first || !last) return routes;

  const isGone = isProductPage(last) && !menu.products[String(fieldAt(last.params, 'id'))];
  if (!isGone && !isProductList(last)) {
    const isComboOverItsDish = !!fieldAt(last.params, 'isOverDish');
    return isComboOverItsDish ? [first, ...above.slice(-2)] : [first, last];
  }

  // Keep the topmost product list if the new menu offers its category. Otherwise, only the tab's first page stays.
  const list = above.findLast(isProductList);
  const categoryId = fieldAt(fieldAt(list?.params, 'category'), 'categoryId');
  return list && menu.categoriesById[String(categoryId)]?.isAvailable ? [first, list] : [first];
}
