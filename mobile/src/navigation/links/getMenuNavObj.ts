import { filterInvisibleItemsFromCategories, type MenuCategory, type MenuProducts } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { FILTER_INVISIBLE_PRODUCTS } from '../../config/features/menu';
import { EAppTabsRoutes, EHomeTabScreens, EMenuTabScreens } from '../../config/navigation/routes';

export type ScreenRoute = { name: EMenuTabScreens | EHomeTabScreens; params?: object };

/** A tab, and the screens to lay on its stack. */
export type MenuNavObj = { name: EAppTabsRoutes; routes?: ScreenRoute[] };

const { MENU, NESTED_MENU, PRODUCTS, SINGLE_PRODUCT_DETAILS, COMBO_PRODUCT_DETAILS } = EMenuTabScreens;

const HOME_FALLBACK: MenuNavObj = { name: EAppTabsRoutes.HOME_STACK, routes: [{ name: EHomeTabScreens.HOME }] };

const named = <Entry extends { nameInUrl?: string }>(entries: readonly Entry[], segment: string) =>
  entries.find(({ nameInUrl }) => nameInUrl === segment);

function productRoute(products: MenuProducts, category: MenuCategory | undefined, segment: string) {
  const candidates = category?.products?.length
    ? category.products
    : (category?.subcategories ?? []).flatMap((subcategory) => subcategory.products ?? []);
  const entry = named(candidates, segment);
  const product = entry && products[entry.id];
  if (!product) return undefined;
  return { name: product.hasChildItems ? COMBO_PRODUCT_DETAILS : SINGLE_PRODUCT_DETAILS, params: { id: product.id } };
}

/** Where the segments after "menu" lead; home, when the menu lacks one of them. */
export function getMenuNavObj(
  products: MenuProducts,
  categories: readonly MenuCategory[],
  [first, second, third]: readonly string[],
): MenuNavObj {
  if (!first) return { name: EAppTabsRoutes.MENU_STACK, routes: [{ name: MENU }] };

  // Lists show only the visible products, but a link may open a hidden one.
  const listed = isBrandIn(FILTER_INVISIBLE_PRODUCTS) ? filterInvisibleItemsFromCategories(categories) : categories;
  const category = named(listed, first);
  if (!category) return HOME_FALLBACK;

  const routes: (ScreenRoute | undefined)[] = [
    { name: category.hasNestedCategories ? NESTED_MENU : PRODUCTS, params: { category } },
  ];
  if (second && category.hasNestedCategories) {
    const nested = named(listed, second);
    routes.push(nested && { name: PRODUCTS, params: { category: nested } });
  } else if (second) {
    routes.push(productRoute(products, named(categories, first), second));
  }
  if (second && third) routes.push(productRoute(products, named(categories, second), third));

  return routes.every((route) => route !== undefined) ? { name: EAppTabsRoutes.MENU_STACK, routes } : HOME_FALLBACK;
}
