import type { MenuCategory } from '@corvane/core';

/** A category or a product, by its id or by the names in a link's path. */
export type MenuItemReference = { categoryId?: string; productId?: string; menuSegments?: readonly string[] };

export type MenuRouteParams = {
  /** What is named here opens once the menu has loaded. */
  MENU: { productNavObj?: MenuItemReference } | undefined;
  NESTED_MENU: { category: MenuCategory };
  /** The account's stack sets `isUserFavorites` as an initial parameter. */
  PRODUCTS: { category: MenuCategory; isUserFavorites?: boolean };
};
