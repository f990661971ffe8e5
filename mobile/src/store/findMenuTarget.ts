import type { StoreState } from '@corvane/core';
import type { MenuItemReference } from '../config/navigation/params/menu';
import type { TabTarget } from '../config/navigation/routeParams';
import { getMenuNavObj } from '../utils/menu/getMenuNavObj';
import { categoryPage, productPage } from '../utils/menu/menuPages';
import { haveMenuLoadsEnded } from './haveMenuLoadsEnded';
import { select } from './select/select';

export function findMenuProduct(id: string, state: StoreState) {
  const products = select.menu.products(state);
  // The id may come from a deep link, and objects inherit names such as "constructor".
  return Object.hasOwn(products, id) ? products[id] : undefined;
}

function findInMenu(named: MenuItemReference, state: StoreState): TabTarget | undefined {
  if (named.menuSegments) {
    const place = getMenuNavObj(select.menu.products(state), select.menu.categories(state), named.menuSegments);
    return place.tab === 'MENU_STACK' ? place : undefined;
  }
  const listed = select.menu.menuList(state);
  // The menu doesn't show the subcategories of a hidden category either.
  const nested = select.menu
    .categoriesValid(state)
    .filter(({ parentCategoryId }) => listed.some(({ id }) => id === parentCategoryId));
  const category = [...listed, ...nested].find(({ categoryId }) => categoryId === named.categoryId);
  if (category) return { tab: 'MENU_STACK', pages: [categoryPage(category)] };
  const product = named.productId ? findMenuProduct(named.productId, state) : undefined;
  return product && { tab: 'MENU_STACK', pages: [productPage(product, { id: product.id })] };
}

/** If the menu lacks the category or product, returns a tab without a page. */
export function findMenuTarget(named: MenuItemReference, state: StoreState): TabTarget {
  const found = findInMenu(named, state);
  if (found) return found;
  // While the menu loads, pass `named` to the menu screen, which opens the category or product later.
  const mayCome = select.menu.categories(state).length === 0 || !haveMenuLoadsEnded(state);
  if (mayCome) return { tab: 'MENU_STACK', params: { productNavObj: named } };
  return { tab: named.menuSegments ? 'HOME_STACK' : 'MENU_STACK' };
}
