import type { StoreState } from '@corvane/core';
import type { MenuItemReference } from '../config/navigation/params/menu';
import type { TabTarget } from '../config/navigation/routeParams';
import { getMenuNavObj } from '../utils/menu/getMenuNavObj';
import { categoryPage, productPage } from '../utils/menu/menuPages';
import { haveMenuLoadsEnded } from './haveMenuLoadsEnded';
import { select } from './select/select';

/**
 * Returns the product with this id. The id may come from a deep link, so check for an own property: every object also
 * inherits names such as "constructor".
 */
export function findMenuProduct(id: string, state: StoreState) {
  const products = select.menu.products(state);
  return Object.hasOwn(products, id) ? products[id] : undefined;
}

function findInMenu(named: MenuItemReference, state: StoreState): TabTarget | undefined {
  if (named.menuSegments) {
    const place = getMenuNavObj(select.menu.products(state), select.menu.categories(state), named.menuSegments);
    return place.tab === 'MENU_STACK' ? place : undefined;
  }
  const listed = select.menu.menuList(state);
  // Include a subcategory only if the menu shows its parent now. Otherwise, the customer couldn't open it from the menu
  // either.
  const nested = select.menu
    .categoriesValid(state)
    .filter(({ parentCategoryId }) => listed.some(({ id }) => id === parentCategoryId));
  const category = [...listed, ...nested].find(({ categoryId }) => categoryId === named.categoryId);
  if (category) return { tab: 'MENU_STACK', pages: [categoryPage(category)] };
  const product = named.productId ? findMenuProduct(named.productId, state) : undefined;
  return product && { tab: 'MENU_STACK', pages: [productPage(product, { id: product.id })] };
}

/**
 * Returns where to find a category or product in the app. If the menu doesn't contain it but may still be loading,
 * returns the menu tab with `named` as a parameter. The menu's screen then opens the page when the menu has loaded.
 * This happens with new products, for example, because the menu that is stored on the phone doesn't contain them yet.
 */
export function findMenuTarget(named: MenuItemReference, state: StoreState): TabTarget {
  const found = findInMenu(named, state);
  if (found) return found;
  const mayCome = select.menu.categories(state).length === 0 || !haveMenuLoadsEnded(state);
  if (mayCome) return { tab: 'MENU_STACK', params: { productNavObj: named } };
  return { tab: named.menuSegments ? 'HOME_STACK' : 'MENU_STACK' };
}
