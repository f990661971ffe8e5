import type { MenuCategory, MenuProducts } from '@corvane/core';
import type { TabTarget } from '../../config/navigation/routeParams';
import { categoryPage, productPage } from './menuPages';

const named = <Entry extends { nameInUrl?: string }>(entries: readonly Entry[], segment: string) =>
  entries.find(({ nameInUrl }) => nameInUrl === segment);

function productNamed(products: MenuProducts, category: MenuCategory | undefined, segment: string) {
  const candidates = category?.products?.length
    ? category.products
    : (category?.subcategories ?? []).flatMap((subcategory) => subcategory.products ?? []);
  const entry = named(candidates, segment);
  const product = entry && products[entry.id];
  return product && productPage(product, { id: product.id });
}

/** The pages that a menu link opens. The home tab if the menu lacks one of the link's categories or products. */
export function getMenuNavObj(
  products: MenuProducts,
  categories: readonly MenuCategory[],
  /** The parts of the link's path after "menu", such as a category and a product. */
  menuSegments: readonly string[],
): TabTarget {
  const [first, second, third] = menuSegments;
  if (!first) return { tab: 'MENU_STACK' };

  const listNamed = (segment: string) => {
    const category = named(categories, segment);
    return category && categoryPage(category);
  };

  const list = listNamed(first);
  const pages: (ReturnType<typeof categoryPage | typeof productPage> | undefined)[] = [list];
  if (second && list?.name === 'NESTED_MENU') pages.push(listNamed(second));
  else if (second) pages.push(productNamed(products, named(categories, first), second));
  if (second && third) pages.push(productNamed(products, named(categories, second), third));

  return pages.every((page) => page !== undefined) ? { tab: 'MENU_STACK', pages } : { tab: 'HOME_STACK' };
}
