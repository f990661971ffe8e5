import { fieldAt } from '@corvane/core';

type Route = { name: string; params?: object };

export type NewMenu = {
  products: Partial<Record<string, unknown>>;
  categoriesById: Partial<Record<string, { isAvailable?: boolean }>>;
};

const isProductPage = ({ name }: Route) => name === 'SINGLE_PRODUCT_DETAILS' || name === 'COMBO_PRODUCT_DETAILS';
const isProductList = ({ name }: Route) => name === 'PRODUCTS';

/**
 * Removes routes from a tab's stack. Keeps the first screen, and the last one if the new menu can show it. If that is a
 * meal, also keeps the dish that it was made of.
 */
export function trimStack<SomeRoute extends Route>(routes: SomeRoute[], menu: NewMenu): SomeRoute[] {
  const [first, ...above] = routes;
  const last = above.at(-1);
  if (!first || !last) return routes;

  const isGone = isProductPage(last) && !menu.products[String(fieldAt(last.params, 'id'))];
  if (!isGone && !isProductList(last)) return [first, ...above.slice(fieldAt(last.params, 'isOverDish') ? -2 : -1)];

  const list = above.findLast(isProductList);
  const categoryId = fieldAt(fieldAt(list?.params, 'category'), 'categoryId');
  return list && menu.categoriesById[String(categoryId)]?.isAvailable ? [first, list] : [first];
}
