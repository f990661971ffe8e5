import { fieldAt } from '@corvane/core';

type Route = { name: string; params?: object };

/** The parts of the new restaurant's menu that decide which pages can stay open. */
export type NewMenu = {
  products: Partial<Record<string, unknown>>;
  categoriesById: Partial<Record<string, { isAvailable?: boolean }>>;
};

const isProductPage = ({ name }: Route) => name === 'SINGLE_PRODUCT_DETAILS' || name === 'COMBO_PRODUCT_DETAILS';
const isProductList = ({ name }: Route) => name === 'PRODUCTS';

/**
 * After a change of the restaurant, only the first and the last screen of a tab stay open, with these exceptions:
 *
 * - If the last screen is a meal that the customer has opened from a dish's page, the dish's page stays, too.
 * - If the last screen is a product that the new menu lacks, the list of products behind it stays instead.
 * - If the new menu doesn't offer the category of a list of products, the list is closed.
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
