import type { StoreState } from '@corvane/core';
import type { MenuItemReference } from '../config/navigation/params/menu';
import type { TabTarget } from '../config/navigation/routeParams';
import { getMenuNavObj } from '../utils/menu/getMenuNavObj';
import { categoryPage, productPage } from '../utils/menu/menuPages';
import { haveMenuLoadsEnded } from './haveMenuLoadsEnded';
import { select } from './select/select';

/** A link may name anything, such as "constructor", which every record has without being a menu's dish. */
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
  // One inside a category that the menu does not show now is out of reach there as well.
  const nested = select.menu
    .categoriesValid(state)
    .filter(({ parentCategoryId }) => listed.some(({ id }) => id === parentCategoryId));
  const category = [...listed, ...nested].find(({ categoryId }) => categoryId === named.categoryId);
  if (category) return { tab: 'MENU_STACK', pages: [categoryPage(category)] };
  const product = named.productId ? findMenuProduct(named.productId, state) : undefined;
  return product && { tab: 'MENU_STACK', pages: [productPage(product, { id: product.id })] };
}

/**
 * Where a category or a product is found. While a menu that has it may still come, the menu's screen gets the name: the
 * menu of the last visit lacks what is new.
 */
export function findMenuTarget(named: MenuItemReference, state: StoreState): TabTarget {
  const found = findInMenu(named, state);
  if (found) return found;
  const mayCome = select.menu.categories(state).length === 0 || !haveMenuLoadsEnded(state);
  if (mayCome) return { tab: 'MENU_STACK', params: { productNavObj: named } };
  return { tab: named.menuSegments ? 'HOME_STACK' : 'MENU_STACK' };
}
