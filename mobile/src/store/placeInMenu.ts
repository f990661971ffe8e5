import type { RootState } from '@corvane/core';
import type { MenuItemName } from '../config/navigation/params/menu';
import type { TabTarget } from '../config/navigation/routeParams';
import { getMenuNavObj } from '../utils/menu/getMenuNavObj';
import { categoryPage, productPage } from '../utils/menu/menuPages';
import { select } from './select/select';

/** Where a category or a product is found. Without a menu, its screen waits for one with the name. */
export function placeInMenu(named: MenuItemName, state: RootState): TabTarget {
  const products = select.menu.products(state);
  const categories = select.menu.categories(state);
  if (categories.length === 0) return { tab: 'MENU_STACK', params: { productNavObj: named } };
  if (named.menuSegments) return getMenuNavObj(products, categories, named.menuSegments);

  const category = select.menu.shownCategories(state).find(({ categoryId }) => categoryId === named.categoryId);
  if (category) return { tab: 'MENU_STACK', pages: [categoryPage(category)] };
  const product = named.productId ? products[named.productId] : undefined;
  return { tab: 'MENU_STACK', pages: product ? [productPage(product, { id: product.id })] : [] };
}
